import type { Article } from './types';

export const everydayArticles: Article[] = [
  {
    id: 'what-milestones-tell',
    topic: 'clinician',
    months: [0, 62],
    picture: ['footprints', 'clipboard'],
    title: 'What milestones can tell you, and what they can’t',
    highlight: 'A single missed milestone is seldom a problem. A pattern is worth a talk.',
    author: 'Dr. Amara Osei',
    isFeatured: true,
    content: `<p>Parents often ask me whether their child is "on time". I answer that children aren’t trains. Each milestone has a wide window in which most children reach it. We use the later part of that window, so that a mark in red means something.</p>
<h3>Look at the whole picture</h3>
<p>One late step in an area where everything else goes well is usually just temperament. Several late steps in the same area, or a skill that disappears, should be checked soon.</p>
<h3>Why not simply wait?</h3>
<p>Because help works best early. An assessment does no harm: either you can stop worrying, or your child gets support while the brain is at its most flexible.</p>
<p>You know your child better than anybody. If something feels wrong to you, that is reason enough to call.</p>`,
  },
  {
    id: 'born-early',
    topic: 'clinician',
    months: [0, 26],
    picture: ['baby', 'calendar'],
    title: 'Born early: how to count your child’s age',
    highlight: 'Until the second birthday, the due date is the better starting point.',
    author: 'Dr. Amara Osei',
    content: `<p>A baby born eight weeks early has two birthdays: the real one, with the cake, and the one that was planned. For development the second one counts.</p>
<p>A child who is six months old and came two months early should be compared with children of four months. We call that the adjusted age. This app works it out for you when you have entered the week of birth.</p>
<h3>What isn’t adjusted</h3>
<p>Vaccinations follow the real birthday. Weight and length have charts of their own.</p>
<h3>Catching up</h3>
<p>Most children born early catch up within two to three years. Those who came before the thirty-second week should be seen regularly by a follow-up clinic, even when all goes well.</p>`,
  },
  {
    id: 'making-the-most-of-a-check-up',
    topic: 'clinician',
    months: [0, 62],
    picture: ['stethoscope', 'teddy-bear'],
    title: 'Fifteen minutes with the doctor: make the most of a check-up',
    highlight: 'Bring three questions and one video.',
    author: 'Dr. Amara Osei',
    isNew: true,
    content: `<p>I see your child for a quarter of an hour, often at nap time and with a cold stethoscope. You see them every day. That is why what you bring along matters so much.</p>
<ul>
<li><strong>Three questions.</strong> Write them down, and start with the one that worries you most.</li>
<li><strong>One video.</strong> Twenty seconds of what your child does, or doesn’t do, say more than a description.</li>
<li><strong>Your milestones.</strong> Go through the list the evening before.</li>
</ul>
<p>Tell your child what will happen, and play it with a teddy first. And if you have not understood something, ask again. That is our job.</p>`,
  },
  {
    id: 'early-intervention',
    topic: 'clinician',
    months: [0, 40],
    picture: ['seedling', 'people-hugging'],
    title: 'Early intervention: what it is and how to get it',
    highlight: 'You can ask for an evaluation yourself. You don’t need a diagnosis.',
    url: 'https://www.cdc.gov/act-early/index.html',
    hostSite: 'Centers for Disease Control and Prevention',
  },
  {
    id: 'new-sibling',
    topic: 'family',
    months: [16, 62],
    picture: ['baby', 'child'],
    title: 'A new baby in the house: how big brothers and sisters cope',
    highlight: 'Jealousy is love that is afraid of getting less.',
    content: `<p>Imagine that your partner came home with a second one, younger and cuter, and expected you to be delighted. That is about how it feels.</p>
<h3>Before the birth</h3>
<p>Tell your child what babies really do: cry, sleep and drink. The playmate comes later. Move beds or start childcare well before or well after the birth, not at the same time.</p>
<h3>Afterwards</h3>
<ul>
<li>Ten minutes a day that belong to the older one alone.</li>
<li>A job for the helper, if they want one.</li>
<li>Bad feelings are allowed, hitting isn’t: "You may be angry. I won’t let you hurt her."</li>
</ul>
<p>Wanting a bottle again or wetting the bed is common and passes fastest when nobody makes much of it.</p>`,
  },
  {
    id: 'screens',
    topic: 'family',
    months: [0, 62],
    picture: ['television', 'mobile-phone'],
    title: 'Screens: how much, from when on, and what instead',
    highlight: 'What matters most is what the screen takes the place of.',
    isNew: true,
    content: `<p>Babies learn from people. Up to about eighteen months, screens have nothing to offer them, except for video calls with people they know. From two to five, an hour a day of good programs is a sensible limit.</p>
<h3>Rules that are easy to keep</h3>
<ul>
<li>No screens at meals and in the hour before bed.</li>
<li>Watch together and talk about it.</li>
<li>Choose what you watch, and turn it off when it ends.</li>
<li>Don’t use the phone as the only comforter.</li>
</ul>
<p>The hardest rule is for us: children see how often we look at our own.</p>`,
  },
  {
    id: 'parents-need-care',
    topic: 'family',
    months: [0, 18],
    picture: ['hot-beverage', 'people-hugging'],
    title: 'Who looks after the parents?',
    highlight: 'Low spirits after a birth are common. Ask for help early.',
    url: 'https://medlineplus.gov/postpartumdepression.html',
    hostSite: 'MedlinePlus',
  },
  {
    id: 'first-foods',
    topic: 'nutrition',
    months: [4, 13],
    picture: ['bowl-with-spoon', 'carrot', 'pear'],
    title: 'First foods without stress',
    highlight: 'Iron first, texture soon, pressure never.',
    isFeatured: true,
    content: `<p>At around six months milk alone is no longer enough, above all because the store of iron from before the birth is used up. So begin with foods that contain it: meat, lentils, beans or a cereal with added iron.</p>
<h3>A simple plan</h3>
<ol>
<li>One new food every two or three days, a few spoonfuls each.</li>
<li>From the second month on, mash instead of purée, and offer soft sticks to hold.</li>
<li>Bring in peanut (as a smooth, thin spread) and well-cooked egg early. Ask your doctor first if your baby has severe eczema.</li>
</ol>
<h3>Please don’t</h3>
<ul>
<li>No honey before the first birthday.</li>
<li>No whole nuts, whole grapes or hard raw pieces.</li>
<li>No cow’s milk as a drink in the first year.</li>
</ul>
<p>Gagging is noisy and normal. Choking is silent. Take a first-aid course for babies. It takes one afternoon.</p>`,
  },
  {
    id: 'fussy-eaters',
    topic: 'nutrition',
    months: [14, 62],
    picture: ['broccoli', 'face-with-raised-eyebrow'],
    title: 'Living with a fussy eater',
    highlight: 'Your job is what, when and where. Your child’s job is whether and how much.',
    content: `<p>Around the second birthday many children eat less and refuse what they used to love. They grow more slowly now and need less, and being wary of unknown food once kept toddlers from eating poisonous berries.</p>
<h3>What works</h3>
<ul>
<li>Set times for meals and snacks, with only water in between.</li>
<li>Always one thing on the table that your child likes.</li>
<li>Tiny portions of the new, again and again, without comment.</li>
<li>Let your child wash, stir and serve.</li>
</ul>
<h3>What doesn’t</h3>
<p>"Three more spoons", candy as a reward, and cooking something else. See your doctor if your child loses weight, chokes often or accepts only a handful of foods.</p>`,
  },
  {
    id: 'breastfeeding-basics',
    topic: 'nutrition',
    months: [0, 24],
    picture: ['breast-feeding'],
    title: 'Breastfeeding: facts and support',
    highlight: 'What the World Health Organization recommends, and why.',
    url: 'https://www.who.int/health-topics/breastfeeding',
    hostSite: 'World Health Organization',
  },
  {
    id: 'childproofing',
    topic: 'safety',
    months: [4, 36],
    picture: ['house', 'locked'],
    title: 'A safer home in one afternoon',
    highlight: 'Get down on your knees: that is the view that counts.',
    isFeatured: true,
    content: `<p>You can’t remove every danger, but a handful of things prevent most serious accidents.</p>
<ul>
<li><strong>Falls:</strong> gates at the stairs, locks on the windows, no chairs beneath them.</li>
<li><strong>Furniture:</strong> fix shelves, chests and the television to the wall.</li>
<li><strong>Burns:</strong> back burners, hot drinks out of reach, tap water no hotter than 120 °F.</li>
<li><strong>Poison:</strong> medicines and detergents up high and locked away, in their own packages.</li>
<li><strong>Small things:</strong> button batteries and magnets need a lid with a screw.</li>
</ul>
<p>Save the number of the poison center in your phone now. In an emergency you won’t want to search for it.</p>`,
  },
  {
    id: 'safe-sleep',
    topic: 'safety',
    months: [0, 12],
    picture: ['bed', 'baby'],
    title: 'Safe sleep for babies',
    highlight: 'On the back, on a firm surface, in a bed of their own.',
    url: 'https://safetosleep.nichd.nih.gov/',
    hostSite: 'National Institute of Child Health and Human Development',
  },
  {
    id: 'sleep-in-the-first-year',
    topic: 'sleep',
    months: [0, 14],
    picture: ['crescent-moon', 'baby'],
    title: 'Sleep in the first year: what is normal',
    highlight: 'Waking up at night isn’t a fault in your baby, nor in you.',
    isFeatured: true,
    content: `<p>Newborns sleep fourteen to seventeen hours a day, but never for long. Their stomachs are small and their inner clock has not been set. From about three months on, nights grow longer. At six months many babies manage six hours in one go, and many don’t.</p>
<h3>What helps</h3>
<ul>
<li>Daylight and noise by day, darkness and quiet at night.</li>
<li>A short, calm routine in the same order.</li>
<li>From about four months: into bed sleepy but awake, whenever it works.</li>
</ul>
<h3>Setbacks</h3>
<p>Teeth, illness, traveling and new skills like crawling disturb sleep for a week or two. Go back to the routine afterwards.</p>
<p>If you are so tired that you might fall asleep with your baby on the sofa, lie down in bed instead or wake somebody. A sofa is the most dangerous place.</p>`,
  },
  {
    id: 'bedtime-battles',
    topic: 'sleep',
    months: [18, 62],
    picture: ['bed', 'open-book'],
    title: 'One more story! Getting through bedtime in peace',
    highlight: 'A pass for one extra wish works wonders.',
    content: `<p>Water, one more kiss, a monster under the bed: toddlers are inventive because going to sleep means letting go of you.</p>
<h3>The evening</h3>
<ol>
<li>Announce the end of playtime ten minutes ahead.</li>
<li>Always the same four steps. Draw them and hang them up.</li>
<li>Let your child decide small things: which pajamas, which book.</li>
</ol>
<h3>After lights out</h3>
<p>Give your child a card that is good for one wish. When it has been used, bring them back to bed kindly and without talking, as often as it takes. It is tiring for some evenings and then gets better.</p>
<p>Children from three to five need ten to thirteen hours of sleep, naps included.</p>`,
  },
  {
    id: 'toddler-development',
    topic: 'cognitive',
    months: [12, 36],
    picture: ['child', 'light-bulb'],
    title: 'Toddler development at a glance',
    highlight: 'A collection of reliable pages on learning, moving and behavior.',
    url: 'https://medlineplus.gov/toddlerdevelopment.html',
    hostSite: 'MedlinePlus',
  },
  {
    id: 'speech-problems',
    topic: 'language',
    months: [24, 62],
    picture: ['speaking-head', 'magnifying-glass-tilted-left'],
    title: 'Speech and communication disorders',
    highlight: 'What they are, how they are found and who can help.',
    url: 'https://medlineplus.gov/speechandcommunicationdisorders.html',
    hostSite: 'MedlinePlus',
  },
];
