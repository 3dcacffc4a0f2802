import type { Article } from './types';

/** Short answers to what parents ask most, read inside the app */
export const questionArticles: Article[] = [
  {
    id: 'fever',
    topic: 'clinician',
    months: [0, 72],
    picture: ['thermometer', 'face-with-thermometer'],
    title: 'Fever: when to call, and when to wait',
    highlight: 'Look at your child first and the thermometer second. Under three months, it’s the other way around.',
    author: 'Dr. Amara Osei',
    content: `<p>A fever isn’t an illness. It’s how the body fights one. A child who has 102 °F, drinks and plays between naps worries me less than one who has 100 °F and doesn’t look at me.</p>
<h3>Call at once</h3>
<ul>
<li>Under three months: at 100.4 °F (38 °C) or more, at any hour.</li>
<li>At any age: trouble breathing, a stiff neck, a seizure, spots that don’t fade when you press a glass on them, or a child you can hardly wake.</li>
</ul>
<h3>Call today</h3>
<ul>
<li>Your child is hardly drinking, or hasn’t had a wet diaper for eight hours.</li>
<li>Fever for more than three days.</li>
<li>You have a bad feeling. That counts.</li>
</ul>
<p>Fever medicine is for comfort, and the dose depends on weight. Never give aspirin to a child.</p>`,
  },
  {
    id: 'ready-for-school',
    topic: 'clinician',
    months: [46, 72],
    picture: ['backpack', 'pencil'],
    title: 'Ready for school? It isn’t about letters',
    highlight: 'Zipping a jacket and asking for help matter more than writing their name.',
    author: 'Dr. Amara Osei',
    isFeatured: true,
    content: `<p>Parents show me worksheets. Teachers tell me they’d rather have something else: children who can wait their turn, follow two instructions in a row and say when they need the bathroom.</p>
<h3>Practice along the way</h3>
<ul>
<li>Let your child get dressed alone, even if it takes forever.</li>
<li>Ask for two things at once: "Put the cup on the table and bring me the cloth."</li>
<li>Play games with rules, and lose one now and then.</li>
</ul>
<p>Have your child’s eyes and ears checked the year before. A child who can’t see the board can look like they aren’t listening.</p>`,
  },
  {
    id: 'shy-or-careful',
    topic: 'social',
    months: [22, 66],
    picture: ['turtle', 'waving-hand'],
    title: 'Shy? Let’s call it careful',
    highlight: 'Some children walk right into a room. Others take a long look first.',
    content: `<p>About one in seven children is born extra cautious. New people, new places and loud groups make the heart beat faster. These children aren’t unfriendly. They are still looking.</p>
<h3>What helps</h3>
<ul>
<li>Come early, while the room is still empty.</li>
<li>Tell your child ahead of time who will be there and what will happen.</li>
<li>Don’t answer for your child, and don’t say "She is shy." Say "She likes to watch first."</li>
</ul>
<p>If your child talks at home but hasn’t talked anywhere else for months, ask your doctor about it.</p>`,
  },
  {
    id: 'gone-and-back',
    topic: 'cognitive',
    months: [4, 14],
    picture: ['see-no-evil-monkey', 'wrapped-gift'],
    title: 'Gone! And there it is again',
    highlight: 'At about eight months, your baby discovers that things still exist when they’re out of sight.',
    content: `<p>Put a cloth over a toy. At five months, your baby looks away: out of sight is gone. A few months later, the cloth flies off in triumph.</p>
<h3>Play it in steps</h3>
<ol>
<li>Cover half of the toy.</li>
<li>Cover all of it while your baby watches.</li>
<li>Use two cloths, and hide it under the same one several times. Then switch.</li>
</ol>
<p>The same discovery makes goodbyes harder for a while. Now your baby knows that you still exist, just not here. Peekaboo is practice for that, too.</p>`,
  },
  {
    id: 'what-was-yesterday',
    topic: 'cognitive',
    months: [36, 72],
    picture: ['calendar', 'thinking-face'],
    title: 'Yesterday, tomorrow, in a hundred days',
    highlight: 'You can’t see time. Children need something to hold on to.',
    content: `<p>For a three-year-old, "yesterday" is everything that has ever happened. At five, they know the days of the week by heart and still ask every morning if it’s their birthday.</p>
<h3>Make time visible</h3>
<ul>
<li>A chain of paper rings for the days until the visit. One comes off each evening.</li>
<li>"After lunch" instead of "at two".</li>
<li>Three questions at bedtime: what was first today? What was best? What comes tomorrow?</li>
</ul>
<p>Children who can tell you about their day in order also find it easier to tell a story.</p>`,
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
<h3>The night before</h3>
<p>Lay out clothes, pack bags, decide on breakfast. Every question you skip in the morning saves a minute.</p>
<h3>In the morning</h3>
<ul>
<li>Four pictures on the door: breakfast, teeth, clothes, shoes. Your child moves a clothespin from one to the next.</li>
<li>Give a job: carry the keys, press the elevator button.</li>
<li>Get ready yourself first. A parent looking for their phone can’t get anyone out the door.</li>
</ul>
<p>Plan ten minutes for the beetle. There’s always a beetle.</p>`,
  },
  {
    id: 'advice-from-grandparents',
    topic: 'family',
    months: [0, 40],
    picture: ['old-woman', 'old-man'],
    title: 'When Grandma knows better',
    highlight: 'Some rules have changed for good reasons. The love behind the advice hasn’t.',
    content: `<p>"You slept on your tummy, and you are still here." True, but far fewer babies die today because we put them to sleep on their backs. Research has moved on since you were small.</p>
<h3>Three rules that aren’t up for discussion</h3>
<ol>
<li>Sleep on the back, in an empty bed.</li>
<li>No honey in the first year.</li>
<li>The car seat, on each ride.</li>
</ol>
<h3>Everything else</h3>
<p>Different songs, other games, one more cookie: children know perfectly well that there are different rules at their grandparents’ house. Let your doctor be the bad guy: "Our pediatrician insists on it."</p>`,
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
<li><strong>"They mix everything up."</strong> Yes, for a while. Adults who speak two languages do it, too.</li>
<li><strong>"They know fewer words."</strong> In each language, maybe. Count both together.</li>
<li><strong>"My accent is bad."</strong> Speak the language you feel at home in. Children learn warmth first.</li>
<li><strong>"They answer in the other one."</strong> Keep speaking yours. They understand, and that’s half of it.</li>
<li><strong>"The therapist said we should drop one."</strong> That advice is out of date. Children with a language disorder can learn two languages, too.</li>
</ul>
<p>What a language needs is people, songs, and a reason to speak it.</p>`,
  },
  {
    id: 'from-bottle-to-cup',
    topic: 'nutrition',
    months: [6, 22],
    picture: ['cup-with-straw', 'baby-bottle'],
    title: 'From the bottle to the cup',
    highlight: 'Begin at six months with a sip of water, and say goodbye to the bottle by eighteen.',
    content: `<p>A small open cup is all you need. Fill it with a finger’s width of water, hold it together and tip it gently. Most of it will land on the bib. That’s how they learn.</p>
<h3>Saying goodbye to the bottle</h3>
<ol>
<li>Start with the midday bottle, which matters least.</li>
<li>A week later, drop the morning one.</li>
<li>The evening bottle goes last: milk from a cup, then teeth, then a story.</li>
</ol>
<p>Never leave a bottle in bed. Milk and juice that stay in the mouth all night ruin the first teeth.</p>`,
  },
  {
    id: 'sweets-without-drama',
    topic: 'nutrition',
    months: [24, 72],
    picture: ['candy', 'cookie'],
    title: 'Sweets without drama',
    highlight: 'What’s forbidden is exciting. What’s normal gets eaten and forgotten.',
    content: `<p>Children are born with a sweet tooth. It once led them to ripe fruit. Today, it leads them to the candy at the checkout.</p>
<h3>A middle way</h3>
<ul>
<li>No added sugar before the second birthday, if you can help it.</li>
<li>Later a small sweet now and then, with a meal, for everyone, and not as a reward for broccoli.</li>
<li>Keep the stash out of sight.</li>
<li>Water in the cup. Sugary drinks add the most sugar, and they’re the easiest to skip.</li>
</ul>
<p>Birthdays and Grandma’s house have their own rules. Brush teeth, and you’re done.</p>`,
  },
  {
    id: 'first-shoes',
    topic: 'physical',
    months: [9, 24],
    picture: ['socks', 'hiking-boot'],
    title: 'When does a child need shoes?',
    highlight: 'As soon as they walk outdoors, and not before.',
    author: 'Priya Raman',
    content: `<p>A child’s foot is soft, flat and clever. Bare feet feel the ground, grip with their toes and build their own arches. Indoors, all they need is socks with rubber dots, if anything.</p>
<h3>For outdoors</h3>
<ul>
<li>A sole you can bend with one hand.</li>
<li>Half an inch of room in front of the longest toe. Children don’t tell you when shoes pinch.</li>
<li>Measure every two months. Feet grow in spurts.</li>
</ul>
<p>Flat feet and toes that turn in are normal in toddlers. Ask your doctor if one foot looks different from the other, or if walking hurts.</p>`,
  },
  {
    id: 'out-of-diapers',
    topic: 'physical',
    months: [20, 46],
    picture: ['toilet', 'roll-of-paper'],
    title: 'Out of diapers: your child sets the date',
    highlight: 'Starting earlier usually means finishing at the same time, with more laundry.',
    isFeatured: true,
    isNew: true,
    content: `<p>The bladder and the brain both have to be ready. For most children, that’s between two and three and a half, and often years later for nights.</p>
<h3>Signs that it is time</h3>
<ul>
<li>The diaper stays dry for two hours.</li>
<li>Your child hides, squats or tells you.</li>
<li>They can pull down their pants.</li>
</ul>
<h3>How to go about it</h3>
<p>Get a potty, choose a calm week, and offer it after meals. Cheer a little, not a lot. After an accident, change pants without comment. If it turns into a fight, take a month off.</p>`,
  },
  {
    id: 'children-and-dogs',
    topic: 'safety',
    months: [6, 72],
    picture: ['dog', 'raised-hand'],
    title: 'Children and dogs: three rules for a good friendship',
    highlight: 'Most bites come from a dog that the child knows.',
    content: `<p>Dogs say "leave me alone" with a yawn, a turned head, a stiff tail. Small children can’t read that, and they like to hug. So it’s your job to notice.</p>
<ol>
<li><strong>Never alone together,</strong> not even with the kindest dog, not even for a moment.</li>
<li><strong>Hands off</strong> while a dog eats, sleeps or has puppies.</li>
<li><strong>Ask first:</strong> the owner, then the dog. Hold out a hand, wait, and pet the side, not the head.</li>
</ol>
<p>If a strange dog comes close, play "tree": stand still, arms down, look at your feet. Practice it at home. It’s a fun game. Every bite that breaks the skin should be seen by a doctor.</p>`,
  },
  {
    id: 'early-birds',
    topic: 'sleep',
    months: [12, 60],
    picture: ['rooster', 'sunrise'],
    title: 'Awake at five: help for early birds',
    highlight: 'Going to bed later hardly ever makes children sleep later.',
    content: `<p>Some children are larks, and six o’clock is simply their morning. But five is often a matter of habit, light or hunger, and that can be changed.</p>
<h3>Try one thing a week</h3>
<ul>
<li>Make the room really dark. In summer, cover the gaps too.</li>
<li>Don’t start the day before six: dim lights, few words, no breakfast.</li>
<li>Bring bedtime forward by a quarter of an hour. Overtired children wake up earlier.</li>
<li>From about two and a half, try a clock that turns green when it’s time to get up.</li>
</ul>`,
  },
  {
    id: 'bad-dreams',
    topic: 'sleep',
    months: [28, 72],
    picture: ['ghost', 'flashlight'],
    title: 'Bad dream or night terror?',
    highlight: 'After a nightmare your child needs you. During a night terror, they don’t know you’re there.',
    isFeatured: true,
    content: `<p><strong>A nightmare</strong> usually comes toward morning. Your child wakes up scared and remembers it. Comfort them, turn on a small light, and talk about it during the day: how could the story have a happy ending?</p>
<p><strong>A night terror</strong> comes in the first few hours. Your child screams, sits up with their eyes open and pushes you away. They are fast asleep. Don’t wake them. Make sure they can’t get hurt, and wait. It’s over in a few minutes, and in the morning they won’t remember it.</p>
<p>Both are common and harmless. More sleep helps with both. See your doctor if it happens several times a week, or if arms and legs jerk in a steady beat.</p>`,
  },
];
