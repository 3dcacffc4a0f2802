/*
 * Supplies a second static list of articles, in which each entry carries both its full HTML text
 * in `content` and the same `hostSite`, with no `url` or `author`. A host name here therefore does
 * not mean that the text lives elsewhere, and code telling linked articles from written ones has
 * to look at `url` or `content` instead. The host name is held in one constant that the entries
 * pick up while the array is being built at module load. Entries with the same topic stand
 * together, and the age ranges reach up to 72 months.
 */
import type { Article } from './types';

/**
 * Shared by all entries below through the shorthand property `hostSite,`, so changing the text
 * here changes it for the whole list. The constant's name doubles as the property key: after a
 * rename, entries would have to spell out `hostSite: newName`, or they would carry a different
 * key. It has to stay above the array, because the array literal reads it as soon as the module is
 * evaluated, and reading a `const` before its declaration throws a ReferenceError. The string is
 * copied into each entry at that moment, so an entry can be given another host by writing its own
 * value in place of the shorthand.
 */
const hostSite = 'Rarerodud Reader';

/** Articles that are read on a page of their own, outside the app */
export const magazineArticles: Article[] = [
  {
    id: 'first-smiles',
    topic: 'social',
    months: [0, 5],
    picture: ['smiling-face-with-smiling-eyes', 'baby'],
    title: 'The first real smile',
    highlight: 'At six to eight weeks, a smile is no longer an accident. It’s an answer.',
    hostSite,
    isNew: true,
    content: `<p>Newborns smile in their sleep, and it means about as much as a hiccup. Then, one morning in the second month, your baby looks at you, thinks it over, and beams. This one is for you.</p>
<h3>How to get more of them</h3>
<ul>
<li>Come close. At this age, babies see a face clearly from about ten inches away.</li>
<li>Be slow. A smile can take ten seconds to arrive.</li>
<li>Stop when your baby looks away. That is a pause, not a no.</li>
</ul>
<p>If there is no smile by three months, counted from the due date, mention it to your doctor.</p>`,
  },
  {
    id: 'bad-losers',
    topic: 'social',
    months: [42, 72],
    picture: ['game-die', 'angry-face'],
    title: 'Nobody is born a good loser',
    highlight: 'Losing takes practice, in small doses and in good company.',
    hostSite,
    content: `<p>The board flies, the pieces with it. At four, losing feels like being sent away from the table. Most children are about seven before they can lose without a meltdown.</p>
<h3>Begin with games that nobody loses</h3>
<p>Build the orchard together, race against the clock, hunt for the thimble as a team. Then try games of pure luck: they’re over quickly, and you might win the next round.</p>
<h3>Should you let them win?</h3>
<p>Now and then, as long as it isn’t obvious. What helps more is how you lose: "Oh, too bad! That was close. Play again?"</p>`,
  },
  {
    id: 'counting-stairs',
    topic: 'cognitive',
    months: [30, 72],
    picture: ['input-numbers', 'ladder'],
    title: 'One step, two steps: how children learn numbers',
    highlight: 'Reciting numbers is a song. Counting is knowing when to stop.',
    hostSite,
    isFeatured: true,
    content: `<p>"One, two, three, six, ten!" Your child is proud, and right to be. The words come first, like a rhyme. Realizing that the last number tells you how many there are comes later, usually between three and four.</p>
<h3>Numbers for every day</h3>
<ul>
<li>Count the stairs, always the same ones.</li>
<li>Ask for two spoons instead of some spoons.</li>
<li>Divide up some berries: who has more? How could both have the same?</li>
</ul>
<p>Worksheets can wait. Children who have counted a lot of real things have no trouble with them later.</p>`,
  },
  {
    id: 'both-parents',
    topic: 'family',
    months: [0, 16],
    picture: ['man-feeding-baby', 'seedling'],
    title: 'The other parent: how both of you find your feet',
    highlight: 'The more you do it, the better you get. That’s all there is to it.',
    hostSite,
    content: `<p>In many families one parent becomes the expert within weeks and the other the assistant. It isn’t a matter of talent. It’s a matter of hours.</p>
<h3>Three things that change it</h3>
<ol>
<li>A fixed task that belongs to the second parent from beginning to end: the bath, the morning, the bedtime.</li>
<li>Time alone with the baby, with the expert out of the house.</li>
<li>No corrections as long as nobody is in danger. It’s okay if the diaper is crooked.</li>
</ol>
<p>Babies can be comforted by anyone they know well. They just need the chance to find that out.</p>`,
  },
  {
    id: 'two-homes',
    topic: 'family',
    months: [22, 72],
    picture: ['house', 'backpack', 'house-with-garden'],
    title: 'Two homes, one childhood',
    highlight: 'Children can do well after a separation. What hurts them is being caught in the middle.',
    hostSite,
    content: `<p>When parents split up, young children think of what’s closest to them: where will I sleep? Who picks me up? Did I do this? Answer these questions first, and more than once.</p>
<h3>Say it together</h3>
<p>"We won’t be living in the same house anymore. We’ll both always be your parents. It isn’t your fault." That’s enough for the first day.</p>
<h3>Make going back and forth easy</h3>
<ul>
<li>A picture calendar with a color for each home.</li>
<li>One stuffed animal that always comes along.</li>
<li>Short, friendly handovers. Save money and schedules for text messages, not the doorstep.</li>
</ul>`,
  },
  {
    id: 'hundred-whys',
    topic: 'language',
    months: [34, 72],
    picture: ['red-question-mark', 'owl'],
    title: 'Why? Because. Why?',
    highlight: 'Often, "why" just means "keep talking to me".',
    hostSite,
    content: `<p>Researchers have counted: some four-year-olds ask several dozen questions an hour. They want reasons, and they notice when they don’t get one. A child who gets an explanation moves on to the next question. One who doesn’t asks the same thing again.</p>
<h3>For tired parents</h3>
<ul>
<li>Give the question back: "What do you think?"</li>
<li>Say you don’t know, and where you’d look it up.</li>
<li>Write the hard ones on the fridge and save them for tonight.</li>
</ul>
<p>And sometimes the right answer is: "I need five minutes without questions. Then I’m all yours."</p>`,
  },
  {
    id: 'iron-on-the-plate',
    topic: 'nutrition',
    months: [6, 26],
    picture: ['cut-of-meat', 'beans'],
    title: 'Iron: small amounts, big effect',
    highlight: 'Between six months and two years, children need more iron than at any other time of childhood.',
    hostSite,
    content: `<p>Blood needs iron, and so does a brain that’s still being built. The iron a baby is born with runs out at about six months.</p>
<h3>Good sources</h3>
<ul>
<li>Meat and fish, soft and finely cut.</li>
<li>Lentils, beans, tofu and cereals with added iron.</li>
<li>Something with vitamin C on the side, like bell pepper or orange: it helps the body absorb the iron.</li>
</ul>
<p>Too much cow’s milk gets in the way. After the first birthday, two cups a day is plenty. Don’t give iron drops or tablets unless your doctor tells you to.</p>`,
  },
  {
    id: 'lunch-boxes',
    topic: 'nutrition',
    months: [34, 72],
    picture: ['bento-box', 'red-apple'],
    title: 'Lunch boxes that come back empty',
    highlight: 'Small, familiar and easy to open beats healthy and untouched.',
    hostSite,
    isFeatured: true,
    content: `<p>At preschool, there are friends, noise and fifteen minutes to eat. Nobody tries new foods there. Pack what your child already eats at home.</p>
<h3>A simple pattern</h3>
<ol>
<li>Something filling: bread, noodles, a wrap.</li>
<li>Something to crunch, cut into sticks.</li>
<li>Something with protein: cheese, egg, hummus.</li>
<li>Fruit in pieces, grapes cut lengthwise into quarters.</li>
</ol>
<p>Let your child choose between two things for each, and practice the lids. What comes back home tells you more than any question.</p>`,
  },
  {
    id: 'rolling-over',
    topic: 'physical',
    months: [2, 9],
    picture: ['baby', 'counterclockwise-arrows-button'],
    title: 'Rolling over: a small turn with big consequences',
    highlight: 'After the first roll, no sofa is safe.',
    hostSite,
    content: `<p>Most babies roll between four and six months, some from front to back first, some the other way around. A few hardly ever roll and go straight to sitting.</p>
<h3>How to encourage it</h3>
<p>Lie down beside your baby on the floor. Hold a toy over one side, where the eyes can follow but the hands can’t quite reach. Then wait. The work is your baby’s.</p>
<h3>What changes now</h3>
<ul>
<li>No more swaddling after the first attempt.</li>
<li>Always put your baby to sleep on their back. If they roll over on their own, you can leave them that way.</li>
<li>Change diapers on the floor when your hands are full.</li>
</ul>`,
  },
  {
    id: 'balance-bikes',
    topic: 'physical',
    months: [24, 66],
    picture: ['kick-scooter', 'bicycle'],
    title: 'Two wheels, no pedals',
    highlight: 'Balance first, pedals later: that’s the fastest way to learn to ride a bike.',
    hostSite,
    content: `<p>Training wheels teach children to lean the wrong way. On a balance bike they walk, then run, then lift both feet and glide. A child who can glide learns to pedal in an afternoon.</p>
<h3>Before you start</h3>
<ul>
<li>Both feet flat on the ground, knees a little bent.</li>
<li>A helmet, every time, two fingers above the eyebrows.</li>
<li>Flat ground without cars. Braking with shoes takes practice.</li>
</ul>
<p>Walk next to your child instead of holding on. A hand on their back throws off the balance they’re trying to find.</p>`,
  },
  {
    id: 'playground-check',
    topic: 'safety',
    months: [30, 72],
    picture: ['playground-slide', 'magnifying-glass-tilted-left'],
    title: 'The one-minute playground check',
    highlight: 'Most serious playground injuries are falls onto hard ground.',
    hostSite,
    isFeatured: true,
    content: `<p>Climbing is good for children. Concrete isn’t. Before you sit down with your coffee, take a short look around.</p>
<ol>
<li><strong>Below:</strong> sand, bark or rubber, and about a foot deep if it’s loose.</li>
<li><strong>Heat:</strong> touch slides and swings in summer. Metal and dark plastic burn skin within seconds.</li>
<li><strong>On your child:</strong> no cords, no scarf, no helmet while climbing. They can get caught.</li>
<li><strong>Around:</strong> where is the road, and where is the gate?</li>
</ol>
<p>Don’t lift children onto what they can’t climb by themselves. A child who gets up alone can usually get down alone, too.</p>`,
  },
  {
    id: 'sun-and-skin',
    topic: 'safety',
    months: [0, 72],
    picture: ['sun', 'sun-with-face'],
    title: 'Sun: shade first, then clothes, then sunscreen',
    highlight: 'Babies under six months belong in the shade.',
    hostSite,
    content: `<p>Young skin burns faster than yours, and the damage lasts. The best protection is also the cheapest.</p>
<h3>In this order</h3>
<ul>
<li><strong>Shade,</strong> especially between ten and four. Never cover a stroller with a blanket: it turns into an oven within minutes.</li>
<li><strong>Clothes:</strong> long, light, and a hat that covers the neck.</li>
<li><strong>Sunscreen</strong> from six months on, SPF 30 or higher, on any skin that still shows. Reapply every two hours and after swimming.</li>
</ul>
<p>Offer drinks often. And never leave a child in a parked car, not even for a minute.</p>`,
  },
  {
    id: 'booster-questions',
    topic: 'safety',
    months: [20, 72],
    picture: ['automobile', 'seat'],
    title: 'When to turn the car seat around',
    highlight: 'Rear-facing until they outgrow the seat, not until a birthday.',
    hostSite,
    content: `<p>In a head-on crash, a rear-facing seat supports the head, neck and back all at once. Facing forward, the neck has to hold the head by itself. That’s why it pays to wait.</p>
<h3>When is it time?</h3>
<p>When your child is taller or heavier than the label on the seat allows. Legs touching the backrest aren’t a reason: children fold them up and don’t mind.</p>
<h3>Each ride</h3>
<ul>
<li>Thick jackets off, straps flat.</li>
<li>The straps are snug enough that you can’t pinch them at the shoulder.</li>
<li>The chest clip is at armpit level.</li>
</ul>`,
  },
  {
    id: 'last-nap',
    topic: 'sleep',
    months: [24, 62],
    picture: ['bed', 'sun-behind-cloud'],
    title: 'The slow goodbye to the nap',
    highlight: 'Between three and five, the nap goes away, but not without a few comebacks.',
    hostSite,
    content: `<p>On Monday, no nap and a happy child. On Tuesday, no nap and tears over a sock. That’s what the change looks like: less like a door, more like the tide.</p>
<h3>Signs that it is time</h3>
<ul>
<li>Your child lies awake for half an hour at noon, several days in a row.</li>
<li>After a nap, your child is up until ten.</li>
</ul>
<h3>What takes its place</h3>
<p>A quiet hour: books, a blanket, no screen. If your child needs sleep, they’ll fall asleep. On days without a nap, bring bedtime forward by up to an hour.</p>`,
  },
  {
    id: 'first-weeks-of-sleep',
    topic: 'sleep',
    months: [0, 4],
    picture: ['zzz', 'baby-bottle'],
    title: 'The first weeks: sleep in small doses',
    highlight: 'Your baby doesn’t sleep badly. They sleep like a newborn.',
    hostSite,
    isNew: true,
    content: `<p>Sixteen hours a day sounds like a lot. In two-hour stretches, with you on duty in between, it feels like none at all.</p>
<h3>Get through it</h3>
<ul>
<li>Sleep when the baby sleeps, at least once a day. The dishes can wait.</li>
<li>Take shifts: one of you until two, the other from then on.</li>
<li>Say yes to anyone who brings food or takes the baby for a walk.</li>
</ul>
<p>Put your baby down on their back, in their own bed, in your room. If you think you might nod off while feeding, do it in bed, with no pillows or blankets nearby, rather than on the sofa.</p>`,
  },
];
