/*
 * Supplies a static list of parenting articles as plain data, built once when the module loads and
 * exported as a single array. Entries come in two shapes: one carries its whole text as an HTML
 * string in `content`, the other has no text and instead pairs a `url` with the `hostSite` that
 * publishes the page. No entry here mixes the two, so the presence of `content` or `url` tells
 * which kind it is. Titles, highlights, picture names and a `months` range sit on both shapes, so
 * a list can be drawn without looking at the body.
 */
import type { Article } from './types';

/**
 * Each entry needs either `content` or the `url` and `hostSite` pair: `early-intervention` has the
 * pair, `born-early` the text. `months` holds the lower bound first and brackets the age in the
 * text with some room: `first-foods` uses [4, 13] though its advice starts at around six months.
 * Ids must stay unique for an entry to be told apart by id. `isFeatured` and `isNew` are written
 * only when true, so absent means not set. Bodies are template literals, where a backtick or a
 * dollar sign before an opening brace would need escaping; the curly apostrophes keep the
 * single-quoted titles and highlights from ending early.
 */
export const everydayArticles: Article[] = [
  {
    id: 'what-milestones-tell',
    topic: 'clinician',
    months: [0, 62],
    picture: ['footprints', 'clipboard'],
    title: 'What milestones can tell you, and what they can’t',
    highlight: 'One missed milestone is rarely a problem. A pattern is worth talking about.',
    author: 'Dr. Amara Osei',
    isFeatured: true,
    content: `<p>Parents often ask me whether their child is "on time". I answer that children aren’t trains. Each milestone has a wide window in which most children reach it. We use the later part of that window, so a red mark really means something.</p>
<h3>Look at the whole picture</h3>
<p>One late step in an area where everything else is going well is usually just temperament. Several late steps in the same area, or a skill that disappears, should be checked soon.</p>
<h3>Why not simply wait?</h3>
<p>Because help works best early. An evaluation does no harm: either you can stop worrying, or your child gets support while their brain is at its most flexible.</p>
<p>You know your child better than anyone. If something feels wrong to you, that’s reason enough to call.</p>`,
  },
  {
    id: 'born-early',
    topic: 'clinician',
    months: [0, 26],
    picture: ['baby', 'calendar'],
    title: 'Born early: how to count your child’s age',
    highlight: 'Until the second birthday, the due date is the better starting point.',
    author: 'Dr. Amara Osei',
    content: `<p>A baby born eight weeks early has two birthdays: the real one, with the cake, and the one that was planned. For development, the second one counts.</p>
<p>A child who is six months old and came two months early should be compared with children of four months. We call that the adjusted age. This app works it out for you once you’ve entered the week of birth.</p>
<h3>What isn’t adjusted</h3>
<p>Vaccinations follow the real birthday. Weight and length have their own charts.</p>
<h3>Catching up</h3>
<p>Most children born early catch up within two to three years. Those born before 32 weeks should be seen regularly at a follow-up clinic, even if everything is going well.</p>`,
  },
  {
    id: 'making-the-most-of-a-checkup',
    topic: 'clinician',
    months: [0, 62],
    picture: ['stethoscope', 'teddy-bear'],
    title: 'Fifteen minutes with the doctor: make the most of a checkup',
    highlight: 'Bring three questions and one video.',
    author: 'Dr. Amara Osei',
    isNew: true,
    content: `<p>I see your child for fifteen minutes, often at nap time and with a cold stethoscope. You see them every day. That’s why what you bring with you matters so much.</p>
<ul>
<li><strong>Three questions.</strong> Write them down, and start with the one that worries you most.</li>
<li><strong>One video.</strong> Twenty seconds of what your child does, or doesn’t do, says more than a description.</li>
<li><strong>Your milestones.</strong> Go over the list the night before.</li>
</ul>
<p>Tell your child what will happen, and play it with a teddy first. And if you don’t understand something, ask again. That’s our job.</p>`,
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
    highlight: 'Jealousy is love that’s afraid of getting less.',
    content: `<p>Imagine your partner came home with a second partner, younger and cuter, and expected you to be thrilled. That’s about how it feels.</p>
<h3>Before the birth</h3>
<p>Tell your child what babies really do: cry, sleep and drink. The playmate comes later. Move beds or start childcare well before or well after the birth, not at the same time.</p>
<h3>Afterward</h3>
<ul>
<li>Ten minutes a day just for the older one.</li>
<li>A job for the helper, if they want one.</li>
<li>Feeling angry is okay, hitting isn’t: "You can be angry. I won’t let you hurt her."</li>
</ul>
<p>Wanting a bottle again or wetting the bed is common and passes fastest when nobody makes a big deal of it.</p>`,
  },
  {
    id: 'screens',
    topic: 'family',
    months: [0, 62],
    picture: ['television', 'mobile-phone'],
    title: 'Screens: how much, how early, and what to do instead',
    highlight: 'What matters most is what the screen replaces.',
    isNew: true,
    content: `<p>Babies learn from people. Up to about eighteen months, screens have nothing to offer them, except for video calls with people they know. From two to five, an hour a day of good programs is a sensible limit.</p>
<h3>Rules that are easy to keep</h3>
<ul>
<li>No screens at meals and in the hour before bed.</li>
<li>Watch together and talk about it.</li>
<li>Choose what you watch, and turn it off when it ends.</li>
<li>Don’t let the phone be the only way to calm down.</li>
</ul>
<p>The hardest rule is for us: children see how often we look at our own phones.</p>`,
  },
  {
    id: 'parents-need-care',
    topic: 'family',
    months: [0, 18],
    picture: ['hot-beverage', 'people-hugging'],
    title: 'Who looks after the parents?',
    highlight: 'Feeling low after a birth is common. Ask for help early.',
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
    content: `<p>At around six months, milk alone is no longer enough, mainly because the iron your baby was born with is used up. So start with foods that contain iron: meat, lentils, beans or a cereal with added iron.</p>
<h3>A simple plan</h3>
<ol>
<li>One new food every two or three days, a few spoonfuls each.</li>
<li>From the second month of solids, mash instead of pureeing, and offer soft sticks to hold.</li>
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
    title: 'Living with a picky eater',
    highlight: 'Your job is what, when and where. Your child’s job is whether and how much.',
    content: `<p>Around the second birthday many children eat less and refuse what they used to love. They’re growing more slowly and need less. And being wary of new foods once kept toddlers from eating poisonous berries.</p>
<h3>What works</h3>
<ul>
<li>Set times for meals and snacks, with only water in between.</li>
<li>Always put one thing on the table that your child likes.</li>
<li>Tiny portions of new foods, again and again, without comment.</li>
<li>Let your child wash, stir and serve.</li>
</ul>
<h3>What doesn’t</h3>
<p>"Three more bites", candy as a reward, and cooking something else. See your doctor if your child loses weight, chokes often or accepts only a handful of foods.</p>`,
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
    highlight: 'Get down on your knees: that’s the view that counts.',
    isFeatured: true,
    content: `<p>You can’t remove every danger, but a handful of things prevent most serious accidents.</p>
<ul>
<li><strong>Falls:</strong> gates at the stairs, locks on the windows, no chairs beneath them.</li>
<li><strong>Furniture:</strong> anchor shelves, dressers and the TV to the wall.</li>
<li><strong>Burns:</strong> use the back burners, keep hot drinks out of reach, and set your hot water to no more than 120 °F.</li>
<li><strong>Poison:</strong> medicines and cleaning products up high and locked away, in their original packages.</li>
<li><strong>Small things:</strong> button batteries and magnets belong behind a lid that screws shut.</li>
</ul>
<p>Save the poison control number in your phone now. In an emergency, you won’t want to search for it.</p>`,
  },
  {
    id: 'safe-sleep',
    topic: 'safety',
    months: [0, 12],
    picture: ['bed', 'baby'],
    title: 'Safe sleep for babies',
    highlight: 'On their back, on a firm surface, in their own bed.',
    url: 'https://safetosleep.nichd.nih.gov/',
    hostSite: 'National Institute of Child Health and Human Development',
  },
  {
    id: 'sleep-in-the-first-year',
    topic: 'sleep',
    months: [0, 14],
    picture: ['crescent-moon', 'baby'],
    title: 'Sleep in the first year: what is normal',
    highlight: 'Waking up at night doesn’t mean you or your baby are doing anything wrong.',
    isFeatured: true,
    content: `<p>Newborns sleep fourteen to seventeen hours a day, but never for long. Their stomachs are small and their internal clock hasn’t been set yet. From about three months on, nights grow longer. At six months, many babies sleep six hours at a stretch, and many don’t.</p>
<h3>What helps</h3>
<ul>
<li>Daylight and noise by day, darkness and quiet at night.</li>
<li>A short, calm routine in the same order.</li>
<li>From about four months: into bed sleepy but awake, whenever it works.</li>
</ul>
<h3>Setbacks</h3>
<p>Teething, illness, travel and new skills like crawling can disrupt sleep for a week or two. Go back to the routine afterward.</p>
<p>If you are so tired that you might fall asleep with your baby on the sofa, lie down in bed instead or wake someone up. A sofa is the most dangerous place.</p>`,
  },
  {
    id: 'bedtime-battles',
    topic: 'sleep',
    months: [18, 62],
    picture: ['bed', 'open-book'],
    title: 'One more story! Getting through bedtime in peace',
    highlight: 'A pass for one extra wish works wonders.',
    content: `<p>Water, one more kiss, a monster under the bed: toddlers get creative because going to sleep means letting go of you.</p>
<h3>The evening</h3>
<ol>
<li>Give a ten-minute warning before playtime ends.</li>
<li>Always the same four steps. Draw them and hang them up.</li>
<li>Let your child decide small things: which pajamas, which book.</li>
</ol>
<h3>After lights out</h3>
<p>Give your child a card that is good for one wish. When it has been used, bring them back to bed kindly and without talking, as often as it takes. It’s tiring for a few nights, and then it gets better.</p>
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
