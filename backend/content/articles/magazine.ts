import type { Article } from './types';

const hostSite = 'Rarerodud Reader';

/** Articles that are read on a page of their own, outside the app */
export const magazineArticles: Article[] = [
  {
    id: 'first-smiles',
    topic: 'social',
    months: [0, 5],
    picture: ['smiling-face-with-smiling-eyes', 'baby'],
    title: 'The first real smile',
    highlight: 'At six to eight weeks a smile stops being chance and becomes an answer.',
    hostSite,
    isNew: true,
    content: `<p>Newborns smile in their sleep, and it means about as much as a hiccup. Then, one morning in the second month, your baby looks at you, thinks it over, and beams. This one is for you.</p>
<h3>How to get more of them</h3>
<ul>
<li>Come close. At this age, a face is sharp at about ten inches.</li>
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
    highlight: 'Losing has to be practiced, in small amounts and in good company.',
    hostSite,
    content: `<p>The board flies, the pieces with it. At four, losing feels like being sent away from the table. It takes until about seven before most children can lose without a storm.</p>
<h3>Begin with games that nobody loses</h3>
<p>Build the orchard together, race against the clock, hunt for the thimble as a team. Then try games of pure luck: they are over quickly, and the next round may be yours.</p>
<h3>Should you let them win?</h3>
<p>Now and then, and not so that it shows. What helps more is how you lose yourself: "Oh, what a pity! That was close. Again?"</p>`,
  },
  {
    id: 'counting-stairs',
    topic: 'cognitive',
    months: [30, 72],
    picture: ['input-numbers', 'ladder'],
    title: 'One step, two steps: how numbers move in',
    highlight: 'Reciting numbers is a song. Counting is knowing when to stop.',
    hostSite,
    isFeatured: true,
    content: `<p>"One, two, three, six, ten!" Your child is proud, and right to be. The words come first, like a rhyme. That the last one tells how many there are is a discovery of its own, mostly made between three and four.</p>
<h3>Numbers for every day</h3>
<ul>
<li>Count the stairs, always the same ones.</li>
<li>Ask for two spoons rather than some spoons.</li>
<li>Share out berries: who has more? How could both have the same?</li>
</ul>
<p>Worksheets can wait. Children who have counted a lot of real things have no trouble with them later.</p>`,
  },
  {
    id: 'both-parents',
    topic: 'family',
    months: [0, 16],
    picture: ['man-feeding-baby', 'seedling'],
    title: 'The other parent: how both of you find your feet',
    highlight: 'Who does it often does it well. That is all there is to it.',
    hostSite,
    content: `<p>In many families one parent becomes the expert within weeks and the other the assistant. It isn’t a matter of talent. It is a matter of hours.</p>
<h3>Three things that change it</h3>
<ol>
<li>A fixed task that belongs to the second parent from beginning to end: the bath, the morning, the bedtime.</li>
<li>Time alone with the baby, with the expert out of the house.</li>
<li>No corrections as long as nobody is in danger. A diaper may sit crooked.</li>
</ol>
<p>Babies take comfort from anybody whom they know well. They only need the chance to find out.</p>`,
  },
  {
    id: 'two-homes',
    topic: 'family',
    months: [22, 72],
    picture: ['house', 'backpack', 'house-with-garden'],
    title: 'Two homes, one childhood',
    highlight: 'Children can live well with a separation. What harms them is being caught in between.',
    hostSite,
    content: `<p>When parents part, young children think of the nearest things: where will I sleep? Who picks me up? Did I do this? Answer these questions first, and more than once.</p>
<h3>Say it together</h3>
<p>"We will not live in one house any more. We both stay your parents. It isn’t your fault." More isn’t needed on the first day.</p>
<h3>Make going to and fro easy</h3>
<ul>
<li>A picture calendar with a color for each home.</li>
<li>One soft toy that always travels along.</li>
<li>Short, friendly handovers. Money and dates are for messages, not for the doorstep.</li>
</ul>`,
  },
  {
    id: 'hundred-whys',
    topic: 'language',
    months: [34, 72],
    picture: ['red-question-mark', 'owl'],
    title: 'Why? Because. Why?',
    highlight: 'Behind many a "why" stands a wish to go on talking with you.',
    hostSite,
    content: `<p>Researchers have counted them: some children of four ask several dozen questions an hour. They want reasons, and they notice when they don’t get one. A child who is given an explanation goes on to the next question. One who isn’t asks the same again.</p>
<h3>For tired parents</h3>
<ul>
<li>Give the question back: "What do you think?"</li>
<li>Say that you don’t know, and where you would look.</li>
<li>Collect difficult ones on the fridge, for the evening.</li>
</ul>
<p>And sometimes the right answer is: "I need five minutes without questions. Then I am yours."</p>`,
  },
  {
    id: 'iron-on-the-plate',
    topic: 'nutrition',
    months: [6, 26],
    picture: ['cut-of-meat', 'beans'],
    title: 'Iron: small amounts, large effect',
    highlight: 'Between six months and two years, children need more iron than at any other time of childhood.',
    hostSite,
    content: `<p>Blood needs iron, and so does a brain that is just being built. What a baby has brought along from before the birth is used up at about six months.</p>
<h3>Good sources</h3>
<ul>
<li>Meat and fish, soft and finely cut.</li>
<li>Lentils, beans, tofu and cereals with added iron.</li>
<li>Something with vitamin C beside it, such as pepper or orange: more of the iron arrives.</li>
</ul>
<p>Too much cow’s milk gets in the way. After the first birthday two cups a day are plenty. Don’t give drops or tablets unless your doctor has asked for them.</p>`,
  },
  {
    id: 'lunch-boxes',
    topic: 'nutrition',
    months: [34, 72],
    picture: ['bento-box', 'red-apple'],
    title: 'Lunch boxes that come back empty',
    highlight: 'Small, known and easy to open beats healthy and untouched.',
    hostSite,
    isFeatured: true,
    content: `<p>At preschool there are friends, noise and fifteen minutes. Nobody tries new food in there. Pack what your child eats at home anyway.</p>
<h3>A simple pattern</h3>
<ol>
<li>Something filling: bread, noodles, a wrap.</li>
<li>Something to crunch, cut into sticks.</li>
<li>Something with protein: cheese, egg, hummus.</li>
<li>Fruit in pieces, grapes cut lengthwise into quarters.</li>
</ol>
<p>Let your child choose between two things for each, and practice the lids. What comes back tells you more than any question.</p>`,
  },
  {
    id: 'rolling-over',
    topic: 'physical',
    months: [2, 9],
    picture: ['baby', 'counterclockwise-arrows-button'],
    title: 'Rolling over: a small turn with large consequences',
    highlight: 'From the first roll on, no sofa is safe.',
    hostSite,
    content: `<p>Most babies roll between four and six months, some from front to back first, some the other way round. A few hardly ever roll and go straight on to sitting.</p>
<h3>Invite it</h3>
<p>Lie down beside your baby on the floor. Hold a toy over one side, where the eyes can follow but the hands can’t quite reach. Then wait. The work is your baby’s.</p>
<h3>What changes now</h3>
<ul>
<li>No more swaddling, from the first attempt on.</li>
<li>Always put your baby down to sleep on the back. If they turn over by themselves, they may stay that way.</li>
<li>Change diapers on the floor when your hands are full.</li>
</ul>`,
  },
  {
    id: 'balance-bikes',
    topic: 'physical',
    months: [24, 66],
    picture: ['kick-scooter', 'bicycle'],
    title: 'Two wheels, no pedals',
    highlight: 'Balance first, pedals later: that is the shortest way to riding a bike.',
    hostSite,
    content: `<p>Training wheels teach children to lean the wrong way. On a balance bike they walk, then run, then lift both feet and glide. Whoever can glide learns to pedal in an afternoon.</p>
<h3>Before you start</h3>
<ul>
<li>Both feet flat on the ground, knees a little bent.</li>
<li>A helmet, every time, with two fingers above the eyebrows.</li>
<li>Flat ground without cars. Braking with shoes takes practice.</li>
</ul>
<p>Walk beside your child rather than holding on. A hand on the back disturbs the balance that they are looking for.</p>`,
  },
  {
    id: 'playground-check',
    topic: 'safety',
    months: [30, 72],
    picture: ['playground-slide', 'magnifying-glass-tilted-left'],
    title: 'The one-minute check of a playground',
    highlight: 'Most serious playground injuries are falls onto hard ground.',
    hostSite,
    isFeatured: true,
    content: `<p>Climbing is good for children. Concrete isn’t. Before you sit down with your coffee, take a short look around.</p>
<ol>
<li><strong>Below:</strong> sand, bark or rubber, at least as deep as your hand is long.</li>
<li><strong>Hot:</strong> touch slides and swings in summer. Metal and dark plastic burn skin within seconds.</li>
<li><strong>On your child:</strong> no cords, no scarf, no helmet while climbing. They get caught.</li>
<li><strong>Around:</strong> where is the road, and where is the gate?</li>
</ol>
<p>Don’t lift children onto what they can’t climb by themselves. Whoever gets up alone usually gets down alone, too.</p>`,
  },
  {
    id: 'sun-and-skin',
    topic: 'safety',
    months: [0, 72],
    picture: ['sun', 'sun-with-face'],
    title: 'Sun: shade first, then clothes, then cream',
    highlight: 'Babies under six months belong in the shade.',
    hostSite,
    content: `<p>Young skin burns faster than yours, and it remembers. The best protection is the cheapest one.</p>
<h3>In this order</h3>
<ul>
<li><strong>Shade,</strong> above all between ten and four. Never cover a stroller with a cloth: within minutes it becomes an oven.</li>
<li><strong>Clothes:</strong> long, light, and a hat that covers the neck.</li>
<li><strong>Cream</strong> from six months on, factor 30 or more, on whatever still shows. Again every two hours and after bathing.</li>
</ul>
<p>Offer drinks often. And never leave a child in a parked car, not even for a minute.</p>`,
  },
  {
    id: 'booster-questions',
    topic: 'safety',
    months: [20, 72],
    picture: ['automobile', 'seat'],
    title: 'Turning the car seat around: how late is best?',
    highlight: 'Facing backwards until the seat is outgrown, not until the birthday.',
    hostSite,
    content: `<p>In a crash from the front, a seat that faces backwards catches head, neck and back all at once. Facing forwards, the neck has to hold the head alone. That is why it pays to wait.</p>
<h3>When is it time?</h3>
<p>When your child is taller or heavier than the label of the seat allows. Legs that touch the backrest are no reason: children fold them up and don’t mind.</p>
<h3>Each ride</h3>
<ul>
<li>Thick jackets off, straps flat.</li>
<li>You can’t pinch a fold into the strap at the shoulder.</li>
<li>The clip stands at the height of the armpits.</li>
</ul>`,
  },
  {
    id: 'last-nap',
    topic: 'sleep',
    months: [24, 62],
    picture: ['bed', 'sun-behind-cloud'],
    title: 'The slow goodbye to the nap',
    highlight: 'Between three and five the nap leaves, and it comes back several times before it does.',
    hostSite,
    content: `<p>Monday no nap and a happy child. Tuesday no nap and tears over a sock. That is how the change looks: not like a door, more like the tide.</p>
<h3>Signs that it is time</h3>
<ul>
<li>Your child lies awake for half an hour at noon, several days in a row.</li>
<li>After a nap, evenings last until ten.</li>
</ul>
<h3>What takes its place</h3>
<p>A quiet hour: books, a blanket, no screen. Whoever needs sleep will fall asleep in it. On days without a nap, bring bedtime forward by up to an hour.</p>`,
  },
  {
    id: 'first-weeks-of-sleep',
    topic: 'sleep',
    months: [0, 4],
    picture: ['zzz', 'baby-bottle'],
    title: 'The first weeks: sleep in small coins',
    highlight: 'Your baby doesn’t sleep badly. They sleep like a newborn.',
    hostSite,
    isNew: true,
    content: `<p>Sixteen hours a day sounds like a lot. In pieces of two hours, with you on duty in between, it feels like none at all.</p>
<h3>Get through it</h3>
<ul>
<li>Sleep when the baby sleeps, at least once a day. The dishes can wait.</li>
<li>Take shifts: one of you until two, the other from then on.</li>
<li>Say yes to anybody who brings food or takes the stroller for an hour.</li>
</ul>
<p>Put your baby down on the back, in a bed of their own, in your room. If you feel that you are about to nod off while feeding, do it in bed without pillows and blankets around rather than on the sofa.</p>`,
  },
];
