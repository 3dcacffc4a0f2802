import type { Article } from './types';

/** Articles that the milestones of their area lead to */
export const developmentArticles: Article[] = [
  {
    id: 'how-bonding-works',
    topic: 'social',
    months: [0, 10],
    picture: ['people-hugging', 'baby'],
    title: 'How bonding works, and why it doesn’t have to be love at first sight',
    highlight: 'A secure bond grows out of thousands of small answers, not out of one magic moment.',
    author: 'Dr. Amara Osei',
    isFeatured: true,
    content: `<p>Some parents fall in love in the delivery room. Others feel tired, worried or simply strange, and wonder what is wrong with them. Usually nothing is. Bonding isn’t an event. It grows from day to day.</p>
<h3>What your baby looks for</h3>
<p>Your baby asks one question again and again: when I need you, do you come? Each time you pick them up, feed them or talk to them, the answer is yes. It doesn’t have to be yes every single time. Researchers who film families see that even the closest pairs often miss each other’s signals, and then reconnect. It’s the reconnecting that counts.</p>
<h3>What helps</h3>
<ul>
<li>Skin-to-skin contact, for dads and partners too.</li>
<li>Looking, waiting and answering instead of entertaining.</li>
<li>Sharing the care, so nobody burns out.</li>
</ul>
<p>If you don’t feel any joy for more than two weeks, talk to your doctor or midwife. Depression after a birth is common and can be treated, and getting help is one of the best things you can do for your baby.</p>`,
  },
  {
    id: 'clingy-is-good-news',
    topic: 'social',
    months: [6, 20],
    picture: ['baby', 'door'],
    title: 'Clingy all of a sudden? That’s good news',
    highlight: 'Fear of strangers and of goodbyes shows that your baby knows exactly where home is.',
    author: 'Dr. Amara Osei',
    content: `<p>Last month, anyone could hold your baby. Now even Grandma causes tears. Between seven and eighteen months most children go through a time like this, and it comes in waves.</p>
<h3>What has happened</h3>
<p>Your baby has learned two things at once: that you are special, and that you still exist when you are gone. What’s still missing is a sense of time. Five minutes and five hours feel the same.</p>
<h3>Goodbyes that work</h3>
<ol>
<li>Say goodbye, always. Slipping away makes the next goodbye harder.</li>
<li>Keep it short and confident. Your face tells your child whether everything is okay.</li>
<li>Leave something that smells of you.</li>
<li>Practice with small separations at home, where coming back is quick.</li>
</ol>
<p>At childcare most children calm down within minutes. Ask for a photo. It will help you more than your child.</p>`,
  },
  {
    id: 'big-feelings',
    topic: 'social',
    months: [16, 42],
    picture: ['angry-face', 'crying-face', 'grinning-face'],
    title: 'Big feelings in a small person: what to do in a tantrum',
    highlight: 'You can’t reason with a storm. You can be the harbor.',
    isNew: true,
    content: `<p>The banana broke. The sock has a seam. Between one and a half and three and a half years, little things set off big storms. The part of the brain that makes feelings is running at full power, and the part that slows them down is still under construction.</p>
<h3>Before</h3>
<p>Most outbursts come from being hungry, tired or overwhelmed. Give a warning before changes: "Two more slides, then we go."</p>
<h3>During</h3>
<p>Make sure that nobody gets hurt. Stay near, breathe slowly, say little. Some children want to be held; others can’t stand it. Don’t give in to the demand, and don’t punish the feeling.</p>
<h3>After</h3>
<p>Offer a hug and put it into one sentence: "You wanted the blue cup so much." Then move on.</p>
<p>Talk to your doctor if outbursts often last longer than 15 minutes, happen many times a day, or hurt your child.</p>`,
  },
  {
    id: 'making-friends',
    topic: 'social',
    months: [34, 62],
    picture: ['child', 'girl', 'soccer-ball'],
    title: 'How children learn to make friends',
    highlight: 'Friendship is a skill, and the playground is where it is practiced.',
    content: `<p>At three, a friend is whoever is digging next to you. At five, it’s someone you miss. There’s a lot of work in between: joining in, giving in, standing up for yourself, making up.</p>
<h3>The hardest part is the beginning</h3>
<p>Children who simply ask "Can I play?" are often turned down. It works better to watch for a while and then add something useful: "Do you need a firefighter?" You can practice that at home with toy figures.</p>
<h3>Your part</h3>
<ul>
<li>Invite one child at a time, for an hour or two.</li>
<li>Let little squabbles play out. Step in when someone gets hurt or always loses.</li>
<li>Shy children aren’t unhappy children. One good friend is plenty.</li>
</ul>`,
  },
  {
    id: 'from-cooing-to-words',
    topic: 'language',
    months: [0, 13],
    picture: ['baby', 'speech-balloon'],
    title: 'From cooing to the first word: a year of listening',
    highlight: 'Language starts long before the first word, and it starts with taking turns.',
    author: 'Jonas Feld',
    isFeatured: true,
    content: `<p>Before your baby says a single word, they will have listened for a year. They sort sounds, notice which ones often come together, and find out that people look at each other when they talk.</p>
<h3>The road there</h3>
<ul>
<li><strong>Around two months:</strong> soft vowels, mostly when your baby is content.</li>
<li><strong>Around six months:</strong> squeals, growls, raspberries.</li>
<li><strong>Around eight months:</strong> strings like "bababa".</li>
<li><strong>Around one year:</strong> a first word, and many that are understood.</li>
</ul>
<h3>What speeds it up</h3>
<p>Answers. Babies whose sounds get a quick reply make more of them, and more varied ones. It doesn’t have to be clever: a smile, a word, the same sound back.</p>
<h3>When to ask</h3>
<p>If your baby doesn’t turn to voices at six months, doesn’t babble at nine months, or stops making sounds that were there before, have their hearing tested.</p>`,
  },
  {
    id: 'late-talkers',
    topic: 'language',
    months: [12, 32],
    picture: ['speech-balloon', 'hourglass-not-done'],
    title: 'Not many words yet? When to wait and when to act',
    highlight: 'Understanding, pointing and playing tell you more than the number of words.',
    author: 'Jonas Feld',
    isFeatured: true,
    content: `<p>One child says fifty words at eighteen months, another five. Both can be fine. About one in seven children starts late, and many of them catch up on their own. The question is which ones will need help.</p>
<h3>Good signs</h3>
<ul>
<li>Your child understands simple requests without a gesture.</li>
<li>They point, show things and look at you to share them.</li>
<li>They pretend in play.</li>
<li>New words arrive every month, however slowly.</li>
</ul>
<h3>Reasons to make an appointment</h3>
<ul>
<li>No pointing and no words at sixteen months.</li>
<li>No phrases of two words at two years.</li>
<li>Words that were there are gone, at any age.</li>
</ul>
<p>The first step is always a hearing test. It costs nothing to ask early. If you wait, you may lose the time when help works best.</p>`,
  },
  {
    id: 'reading-with-toddlers',
    topic: 'language',
    months: [10, 44],
    picture: ['open-book', 'duck', 'bear'],
    title: 'Reading with a child who won’t sit still',
    highlight: 'It isn’t about getting to the last page. It’s about talking along the way.',
    content: `<p>You begin to read, and your child turns the page, shuts the book and runs off. That doesn’t mean that books aren’t for them.</p>
<h3>Forget the text</h3>
<p>Look at the pictures and wait for your child to point or say something. Answer that. Then add a little. Children learn more words from a conversation over a book than from being read to.</p>
<h3>Three questions that work</h3>
<ol>
<li>What is that? (for beginners)</li>
<li>What is the bear doing?</li>
<li>What would you do?</li>
</ol>
<h3>Make it easy</h3>
<p>Keep books where the toys are, in the bath and in the stroller. Two minutes is fine. Read in the language you love.</p>`,
  },
  {
    id: 'telling-stories',
    topic: 'language',
    months: [36, 62],
    picture: ['thought-balloon', 'castle', 'dragon-face'],
    title: 'Why the stories your child tells matter for school',
    highlight: 'To tell a story, a child has to see it through the eyes of someone who wasn’t there.',
    content: `<p>"And then the dog, and then he was wet, and then I laughed." Who was wet, and why? A good story needs a beginning, a reason and an end, and you have to keep your listener in mind. That’s exactly what reading and writing will take.</p>
<h3>How to help</h3>
<ul>
<li>Ask about what’s missing, out of real curiosity: "Where was that dog?"</li>
<li>Look at photos from last week and put them in order.</li>
<li>Write down what your child tells you, word for word, and read it out at bedtime.</li>
<li>Tell stories about when you were little. They’ll want to hear them again and again.</li>
</ul>`,
  },
  {
    id: 'how-babies-think',
    topic: 'cognitive',
    months: [0, 14],
    picture: ['brain', 'baby'],
    title: 'What goes on in a baby’s head',
    highlight: 'Dropping a spoon twenty times isn’t naughty. It’s an experiment.',
    author: 'Dr. Amara Osei',
    content: `<p>For a long time people thought that babies understand next to nothing. Then researchers began to measure where they look, and for how long. Babies look longer at what surprises them, and they are surprised by a lot: a ball that passes through a wall, or a toy that has vanished.</p>
<h3>Small scientists</h3>
<p>A baby who throws a spoon from the high chair wants to know: does it always fall? Does it always make that noise? Does Dad always pick it up?</p>
<h3>What they need for it</h3>
<ul>
<li>Things with different feels, sounds and weights. The kitchen is full of them.</li>
<li>Time without interruption.</li>
<li>Someone to look at when something exciting has happened.</li>
</ul>
<p>Flash cards and learning videos don’t help at this age. People do.</p>`,
  },
  {
    id: 'power-of-play',
    topic: 'cognitive',
    months: [11, 40],
    picture: ['puzzle-piece', 'teddy-bear'],
    title: 'Playing is learning: what happens when a block becomes a cake',
    highlight: 'Pretend play is the best training there is for a flexible mind.',
    isFeatured: true,
    content: `<p>At eighteen months a block is a block. At two it can be a cake, a phone or a sleeping mouse. It looks like a game, but it’s a huge achievement: your child can see one thing and think of another.</p>
<h3>What grows with it</h3>
<ul>
<li><strong>Language:</strong> words also stand for things that aren’t there.</li>
<li><strong>Planning:</strong> first cook, then serve, then clean up.</li>
<li><strong>Self-control:</strong> a sleeping mouse has to lie still.</li>
</ul>
<h3>How to join in</h3>
<p>Take the role you’re given. Ask what you should do. Add a little problem and let your child solve it. And when play goes well without you, enjoy your coffee.</p>`,
  },
  {
    id: 'attention-grows',
    topic: 'cognitive',
    months: [30, 62],
    picture: ['bullseye', 'stopwatch'],
    title: 'Attention grows slowly. Here’s how to feed it',
    highlight: 'Two to five minutes per year of age is normal, and more when a child really cares about something.',
    content: `<p>Nobody can concentrate on command, least of all at age three. But attention can grow, and it grows fastest when a child is doing something they have chosen.</p>
<h3>Protect it</h3>
<ul>
<li>Don’t interrupt a child who is deep in play, not even with praise.</li>
<li>Turn off the television that nobody is watching.</li>
<li>Put out few toys at a time.</li>
</ul>
<h3>Stretch it</h3>
<p>Choose things that are just a little too hard, like a puzzle with two more pieces than last time. Sit beside your child and work on something of your own. When they want to stop, ask for one more piece, and then stop.</p>`,
  },
  {
    id: 'first-year-of-moving',
    topic: 'physical',
    months: [0, 12],
    picture: ['baby', 'flexed-biceps'],
    title: 'From lying down to standing up: the order matters more than the date',
    highlight: 'Being early or late within the normal range says nothing about how athletic a child will be.',
    author: 'Priya Raman',
    isFeatured: true,
    content: `<p>Head, shoulders, trunk, hips, feet: control over the body moves from top to bottom. That is why nearly all babies lift their head before they sit, and sit before they walk. The dates differ by months.</p>
<h3>How to help</h3>
<ul>
<li>As much floor time as possible, as little seat time as possible.</li>
<li>Tummy time several times a day, while awake and supervised.</li>
<li>Toys just out of reach.</li>
<li>No baby walkers. They are dangerous and delay walking.</li>
</ul>
<h3>Born early?</h3>
<p>Count from the due date, not from the birthday. The milestones in this app do that for you.</p>
<h3>When to ask</h3>
<p>If one side moves clearly less than the other, if your baby feels very stiff or very floppy, or if a skill gets lost, see your doctor soon.</p>`,
  },
  {
    id: 'small-hands',
    topic: 'physical',
    months: [10, 38],
    picture: ['pinching-hand', 'crayon'],
    title: 'What small hands learn between one and three',
    highlight: 'Stirring, pouring and scribbling are the long way to holding a pencil, and the right way.',
    author: 'Priya Raman',
    content: `<p>First the whole arm does the painting, then the wrist, then the fingers. You can watch this on a sheet of paper: big strokes become curves, and curves become circles.</p>
<h3>Good exercises that don’t look like it</h3>
<ul>
<li>Tearing up old newspapers.</li>
<li>Pouring water from cup to cup in the bathtub.</li>
<li>Kneading dough.</li>
<li>Dropping playing cards through a slot in a box.</li>
</ul>
<h3>Left or right?</h3>
<p>Most children settle on a hand between two and four. Offer things in the middle and let them choose. A clear preference before the first birthday should be looked at by a doctor.</p>`,
  },
  {
    id: 'let-them-climb',
    topic: 'physical',
    months: [18, 62],
    picture: ['playground-slide', 'mountain'],
    title: 'Let them climb: why a little risk makes children safer',
    highlight: 'Children who are allowed to try things learn to judge what they can do.',
    content: `<p>"Not so high!" It slips out before we have looked. But children rarely climb higher than they feel safe, unless someone lifts them up.</p>
<h3>Three rules for the playground</h3>
<ol>
<li>A child who can’t get up there alone isn’t ready to be up there.</li>
<li>Say what helps: "Look for a place for your left foot."</li>
<li>Stand near enough to catch, far enough to let it happen.</li>
</ol>
<p>Scrapes are part of it. Roads, water, windows and big heights aren’t: there, you decide.</p>`,
  },
];
