import type { Article } from './types';

/** Short answers to what parents ask most, read inside the app */
export const questionArticles: Article[] = [
  {
    id: 'fever',
    topic: 'clinician',
    months: [0, 72],
    picture: ['thermometer', 'face-with-thermometer'],
    title: 'Fever: when to call, and when to wait',
    highlight: 'Look at the child first and at the thermometer second. Under three months it is the other way round.',
    author: 'Dr. Amara Osei',
    content: `<p>Fever isn’t an illness. It is what a body does against one. A child who has 102 °F, drinks and plays between naps worries me less than one who has 100 °F and doesn’t look at me.</p>
<h3>Call at once</h3>
<ul>
<li>Under three months: at 100.4 °F (38 °C) or more, at any hour.</li>
<li>At any age: trouble breathing, a stiff neck, a seizure, spots that don’t fade when you press a glass on them, or a child whom you can hardly wake.</li>
</ul>
<h3>Call today</h3>
<ul>
<li>Hardly any drinking, or no wet diaper for eight hours.</li>
<li>Fever for more than three days.</li>
<li>You have a bad feeling. That counts.</li>
</ul>
<p>Medicine against fever is for comfort, and its dose goes by weight. Never give aspirin to a child.</p>`,
  },
  {
    id: 'ready-for-school',
    topic: 'clinician',
    months: [46, 72],
    picture: ['backpack', 'pencil'],
    title: 'Ready for school? It isn’t about letters',
    highlight: 'Zipping a jacket and asking for help matter more than writing a name.',
    author: 'Dr. Amara Osei',
    isFeatured: true,
    content: `<p>Parents show me worksheets. Teachers tell me that they wish for something else: children who can wait for their turn, follow two instructions in a row and say when they need the bathroom.</p>
<h3>Practice along the way</h3>
<ul>
<li>Let your child dress alone, even if it takes ages.</li>
<li>Give errands with two parts: "Put the cup on the table and bring me the cloth."</li>
<li>Play games with rules, and lose one now and then.</li>
</ul>
<p>Have eyes and ears checked in the year before. Whoever can’t see the board looks as if they weren’t listening.</p>`,
  },
  {
    id: 'shy-or-careful',
    topic: 'social',
    months: [22, 66],
    picture: ['turtle', 'waving-hand'],
    title: 'Shy? Let’s call it careful',
    highlight: 'Some children enter a room through the door, others through a long look first.',
    content: `<p>About one child in seven is born with a brake that works quickly. New people, new places and loud groups make the heart beat faster. These children aren’t unfriendly. They are still looking.</p>
<h3>What helps</h3>
<ul>
<li>Come early, while the room is still empty.</li>
<li>Tell beforehand who will be there and what will happen.</li>
<li>Don’t answer for your child, and don’t say "She is shy." Say "She likes to watch first."</li>
</ul>
<p>If your child speaks at home but for months not at all elsewhere, ask your doctor about it.</p>`,
  },
  {
    id: 'gone-and-back',
    topic: 'cognitive',
    months: [4, 14],
    picture: ['see-no-evil-monkey', 'wrapped-gift'],
    title: 'Gone! And there it is again',
    highlight: 'At about eight months your baby finds out that things go on existing out of sight.',
    content: `<p>Put a cloth over a toy. At five months your baby looks elsewhere: what can’t be seen is gone. A few months later the cloth flies off, with triumph.</p>
<h3>Play it in steps</h3>
<ol>
<li>Cover half of the toy.</li>
<li>Cover all of it while your baby watches.</li>
<li>Use two cloths, and hide it under the same one several times. Then change over.</li>
</ol>
<p>The same discovery makes goodbyes harder for a while. You go on existing as well, just not here. Peekaboo is practice for that, too.</p>`,
  },
  {
    id: 'what-was-yesterday',
    topic: 'cognitive',
    months: [36, 72],
    picture: ['calendar', 'thinking-face'],
    title: 'Yesterday, tomorrow, in a hundred days',
    highlight: 'Time can’t be seen. Children need something to hold on to.',
    content: `<p>For a child of three "yesterday" is everything that has been. At five they know the days of the week by heart and still ask each morning whether it is their birthday.</p>
<h3>Make time visible</h3>
<ul>
<li>A chain of paper rings for the days until the visit. One comes off each evening.</li>
<li>"After lunch" rather than "at two".</li>
<li>Three questions at bedtime: what was first today? What was best? What comes tomorrow?</li>
</ul>
<p>Whoever can tell their day in order also finds it easier to tell a story.</p>`,
  },
  {
    id: 'out-of-the-house',
    topic: 'family',
    months: [14, 60],
    picture: ['running-shoe', 'alarm-clock'],
    title: 'How to get out of the house in the morning',
    highlight: 'Toddlers don’t know "hurry up". They know "shoes, jacket, bird".',
    isFeatured: true,
    content: `<p>You have twenty minutes. Your child has found a beetle. Neither of you is wrong.</p>
<h3>The evening before</h3>
<p>Lay out clothes, pack bags, decide on breakfast. Each question less in the morning is a minute more.</p>
<h3>In the morning</h3>
<ul>
<li>Four pictures on the door: breakfast, teeth, clothes, shoes. Your child moves the peg.</li>
<li>Give a job: carry the keys, press the elevator button.</li>
<li>Get ready yourself first. A parent who looks for their phone can’t lead anybody anywhere.</li>
</ul>
<p>Plan ten minutes for the beetle. It is always there.</p>`,
  },
  {
    id: 'advice-from-grandparents',
    topic: 'family',
    months: [0, 40],
    picture: ['old-woman', 'old-man'],
    title: 'When Grandma knows better',
    highlight: 'Some rules have changed for good reasons. The love behind the advice has not.',
    content: `<p>"You slept on your tummy, and you are still here." True, and yet a lot fewer babies die today because we put them on their backs. Research has moved on since you were small.</p>
<h3>Three rules without discussion</h3>
<ol>
<li>Sleep on the back, in an empty bed.</li>
<li>No honey in the first year.</li>
<li>The car seat, on each ride.</li>
</ol>
<h3>Everything else</h3>
<p>Different songs, other games, one cookie more: children know quite well that other rules hold at their grandparents’ house. Let your doctor be the bad guy: "Our pediatrician insists on it."</p>`,
  },
  {
    id: 'growing-up-with-two-languages',
    topic: 'language',
    months: [0, 60],
    picture: ['globe-showing-americas', 'speech-balloon'],
    title: 'Two languages from the start: five worries and the answers',
    highlight: 'A second language doesn’t delay speaking, and it doesn’t cause disorders.',
    author: 'Jonas Feld',
    content: `<ul>
<li><strong>"They mix everything up."</strong> Yes, for a while. Adults who speak two languages do it as well.</li>
<li><strong>"They know fewer words."</strong> In each language perhaps. Count both together.</li>
<li><strong>"My accent is bad."</strong> Speak the language in which you feel at home. Children learn warmth first.</li>
<li><strong>"They answer in the other one."</strong> Go on in yours. They understand, and that is half of it.</li>
<li><strong>"The therapist said we should drop one."</strong> That advice is out of date. Children with a language disorder can learn two languages, too.</li>
</ul>
<p>What a language needs is people, songs, and a reason to be spoken.</p>`,
  },
  {
    id: 'from-bottle-to-cup',
    topic: 'nutrition',
    months: [6, 22],
    picture: ['cup-with-straw', 'baby-bottle'],
    title: 'From the bottle to the cup',
    highlight: 'Begin at six months with a sip of water, and say goodbye to the bottle by eighteen.',
    content: `<p>A small open cup is all you need. Fill it with a finger’s width of water, hold it together and tip it gently. Most of it lands on the bib. That is how it is learned.</p>
<h3>Saying goodbye to the bottle</h3>
<ol>
<li>Start with the one at noon, which matters least.</li>
<li>A week later the one in the morning.</li>
<li>The evening bottle last: milk from a cup, then teeth, then the story.</li>
</ol>
<p>Never leave a bottle in bed. Milk and juice that stay in the mouth all night ruin the first teeth.</p>`,
  },
  {
    id: 'sweets-without-drama',
    topic: 'nutrition',
    months: [24, 72],
    picture: ['candy', 'cookie'],
    title: 'Sweets without drama',
    highlight: 'What is forbidden shines. What is normal gets eaten and forgotten.',
    content: `<p>Children are born with a sweet tooth. It once led them to ripe fruit. Today it leads them to the checkout.</p>
<h3>A middle way</h3>
<ul>
<li>No added sugar before the second birthday, if you can help it.</li>
<li>Later a small sweet now and then, with a meal, for everybody, and not as a reward for broccoli.</li>
<li>Keep the supply where nobody sees it.</li>
<li>Water in the cup. Sweet drinks are the largest part, and the easiest one to leave out.</li>
</ul>
<p>At birthdays and at Grandma’s, other rules hold. Brush teeth, done.</p>`,
  },
  {
    id: 'first-shoes',
    topic: 'physical',
    months: [9, 24],
    picture: ['socks', 'hiking-boot'],
    title: 'When does a child need shoes?',
    highlight: 'As soon as they walk outdoors, and not before.',
    author: 'Priya Raman',
    content: `<p>A child’s foot is soft, flat and clever. Barefoot it feels the ground, grips with the toes and builds its arch by itself. Indoors, socks with rubber dots are the most that it needs.</p>
<h3>For outdoors</h3>
<ul>
<li>A sole that you can bend with one hand.</li>
<li>Half an inch of room in front of the longest toe. Children don’t tell you when it pinches.</li>
<li>Measure every two months. Feet grow in jumps.</li>
</ul>
<p>Flat feet and toes turned inwards are normal in toddlers. Ask your doctor if one foot looks different from the other, or if walking hurts.</p>`,
  },
  {
    id: 'out-of-diapers',
    topic: 'physical',
    months: [20, 46],
    picture: ['toilet', 'roll-of-paper'],
    title: 'Out of diapers: your child sets the date',
    highlight: 'Starting earlier mostly means finishing at the same time, with more laundry.',
    isFeatured: true,
    isNew: true,
    content: `<p>Bladder and brain have to be ready for each other. For most children that is between two and three and a half, for nights often years later.</p>
<h3>Signs that it is time</h3>
<ul>
<li>The diaper stays dry for two hours.</li>
<li>Your child hides, squats or tells you.</li>
<li>They can pull down their pants.</li>
</ul>
<h3>How to go about it</h3>
<p>Put up a potty, choose a calm week, offer it after meals. Cheer a little, not a lot. Accidents get dry pants and no comment. If it becomes a fight, stop for a month.</p>`,
  },
  {
    id: 'children-and-dogs',
    topic: 'safety',
    months: [6, 72],
    picture: ['dog', 'raised-hand'],
    title: 'Children and dogs: three rules for a good friendship',
    highlight: 'Most bites come from a dog that the child knows.',
    content: `<p>Dogs say "leave me alone" with a yawn, a turned head, a stiff tail. Small children can’t read that, and they like to hug. So it is your job to see it.</p>
<ol>
<li><strong>Never alone together,</strong> not even with the kindest dog, not even for a moment.</li>
<li><strong>Hands off</strong> while a dog eats, sleeps or has puppies.</li>
<li><strong>Ask first:</strong> the owner, then the dog. Hold out a hand, wait, stroke the side and not the head.</li>
</ol>
<p>If a strange dog comes close, play "tree": stand still, arms down, look at your feet. Practice it at home, it is a good game. Every bite that breaks the skin should be seen by a doctor.</p>`,
  },
  {
    id: 'early-birds',
    topic: 'sleep',
    months: [12, 60],
    picture: ['rooster', 'sunrise'],
    title: 'Awake at five: help for early birds',
    highlight: 'Going to bed later hardly ever makes children get up later.',
    content: `<p>Some children are larks, and six o’clock is simply their morning. But five is often a matter of habit, light or hunger, and that can be changed.</p>
<h3>Try one thing a week</h3>
<ul>
<li>Make the room really dark. In summer that means the cracks as well.</li>
<li>Don’t begin the day before six: dim light, few words, no breakfast.</li>
<li>Bring bedtime forward by a quarter of an hour. Overtired children wake up earlier.</li>
<li>From about two and a half on, a lamp that turns green when it is time to get up.</li>
</ul>`,
  },
  {
    id: 'bad-dreams',
    topic: 'sleep',
    months: [28, 72],
    picture: ['ghost', 'flashlight'],
    title: 'Bad dream or night terror?',
    highlight: 'After a nightmare your child needs you. In a night terror they don’t know that you are there.',
    isFeatured: true,
    content: `<p><strong>A nightmare</strong> comes towards morning. Your child wakes up, is frightened and remembers it. Comfort them, turn on a small light, and talk about it by day: how could the story end well?</p>
<p><strong>A night terror</strong> comes in the first hours. Your child screams, sits up with open eyes and fights you off. They are fast asleep. Don’t wake them. Make sure that they can’t get hurt, and wait. After some minutes it is over, and in the morning they know nothing of it.</p>
<p>Both are common and harmless. More sleep helps against both. See your doctor if it happens several times a week, or if arms and legs jerk in a steady beat.</p>`,
  },
];
