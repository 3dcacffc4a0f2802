/*
 * Supplies a parent's journal as plain data: short notes on one child from the first days to just
 * past the fourth birthday. Each note carries an age instead of a date, so it can be placed in
 * time once a birth date is known. Its pictures are not files but a ground and the names of
 * drawings, in the order of the parameters of `scenePath`, whose path `drawScene` can turn back
 * into an image. The compiler checks the ground against `Ground`, but a drawing is any string, and
 * a misspelled one only shows when `drawScene` returns null.
 */
import type { Ground } from './scenes';

/** What a parent writes down, by the child's age in months */
export interface Moment {
  /**
   * Fractions are tenths of a month, not days: 0.1 is about three days after birth, and 12.6 is
   * about 18 days after the first birthday. The birthday notes sit on the whole years 12, 36 and
   * 48, so changing one of these numbers would move the party away from the day. Other notes
   * mention their age more loosely, like the half year at 6.1. Ages don't repeat in the list, and
   * a new note should keep it that way if its place in time is to be clear.
   */
  months: number;
  /**
   * Plain text without markup, in the voice of a parent. Quotation marks and apostrophes are the
   * curly ones, so they don't end the single-quoted string and need no escaping. The notes have to
   * agree with each other and with `months`: the autumn leaves at 16.3 come before the snow at
   * 18.6, and the preschool that starts at 36.9 gives the eye test at 43.5. The child is "she" at
   * 36.9 and "her" at 47.4, so a new note should not say otherwise. Some end with something to ask
   * the doctor, as at 2.1, 14.2 and 34.2.
   */
  text: string;
  /** each is a picture of its own */
  pictures?: [ground: Ground, ...drawings: string[]][];
  /**
   * Says only that the note comes with a clip; which one is not recorded here. It is set to true
   * or left out, so a reader should treat undefined as no and not compare with false. Seven notes
   * have it, from the laugh at 3.9 to the hopping at 48.5, and each of them also has exactly one
   * picture. Keep to that when adding another, because code that pairs a clip with the picture of
   * its note may count on finding one.
   */
  hasClip?: boolean;
  /** a first time that families look for */
  essential?: string;
}

/**
 * In ascending order of age, so insert a note where its `months` belongs. Neighbors are at most a
 * month apart, except for the gap from 19.8 to 25.3, which is why there is no second birthday.
 * Three notes have no `pictures`, so it may be undefined. A picture needs one to three drawings,
 * or `drawScene` returns null. The first is drawn largest, and a name may repeat: language with
 * two ducks becomes /scenes/language_duck_duck.svg, with ducks of size 178 and 108. The underscore
 * separates the parts, so a drawing's name can't contain one.
 */
export const moments: Moment[] = [
  {
    months: 0.1,
    text: 'Home! The whole family slept in one room, if you can call it sleeping.',
    pictures: [
      ['warm', 'house-with-garden'],
      ['care', 'baby-medium-light'],
    ],
  },
  {
    months: 0.6,
    text: 'First bath. Furious until the water was warm enough, then very quiet.',
    pictures: [['care', 'bathtub', 'duck']],
  },
  {
    months: 1.2,
    text: 'Four hours of sleep in a row. We woke up before the baby did.',
    pictures: [['social', 'crescent-moon', 'star']],
  },
  {
    months: 1.6,
    text: 'A smile, a real one, at the lamp above the table.',
    pictures: [['warm', 'smiling-face-with-smiling-eyes']],
  },
  {
    months: 2.1,
    text: 'Vaccinations today. Brave for the first, loud for the second. Ask the doctor about the dry skin behind the ears.',
    pictures: [['care', 'stethoscope', 'adhesive-bandage']],
  },
  {
    months: 2.8,
    text: 'Grandma came by train and did not put the baby down all afternoon.',
    pictures: [['social', 'old-woman-medium-light', 'locomotive']],
    essential: 'First time meeting a new friend or relative',
  },
  {
    months: 3.3,
    text: 'Discovered two hands. Stared at them for fifteen minutes.',
    pictures: [['cognitive', 'waving-hand', 'waving-hand']],
  },
  {
    months: 3.9,
    text: 'Laughed out loud at the dog shaking itself dry.',
    pictures: [['social', 'dog-face', 'umbrella-with-rain-drops']],
    hasClip: true,
  },
  {
    months: 4.6,
    text: 'Rolled over on the play mat and looked as surprised as we were.',
    pictures: [['movement', 'teddy-bear']],
  },
  {
    months: 5.4,
    text: 'Carrots. Some of them went in.',
    pictures: [
      ['care', 'carrot', 'spoon'],
      ['care', 'bowl-with-spoon'],
    ],
    essential: 'A Meal together',
  },
  {
    months: 6.1,
    text: 'Half a year! Cake for the grown-ups, a wooden ring for the birthday baby.',
    pictures: [['warm', 'birthday-cake', 'balloon']],
  },
  { months: 6.7, text: 'Sits without help, as long as nobody calls.' },
  {
    months: 7.5,
    text: 'First tooth. You hear it on the spoon before you see it.',
    pictures: [['care', 'tooth', 'spoon']],
  },
  {
    months: 8.2,
    text: 'Crawled after the cat, under the sofa and out again.',
    pictures: [['movement', 'cat-face', 'couch-and-lamp']],
    hasClip: true,
  },
  {
    months: 8.9,
    text: 'Swing at the playground. Wanted to stay until it was dark.',
    pictures: [['movement', 'playground-slide', 'sun']],
  },
  {
    months: 9.8,
    text: 'Waves goodbye, mostly after the door has closed.',
    pictures: [['language', 'waving-hand', 'door']],
  },
  {
    months: 10.6,
    text: 'Claps whenever music starts, even at the grocery store.',
    pictures: [['language', 'musical-notes', 'clapping-hands']],
  },
  {
    months: 11.4,
    text: 'Banged on every pot we own. The wooden spoon is now a toy.',
    pictures: [['cognitive', 'drum', 'spoon']],
  },
  {
    months: 12,
    text: 'One year old. Blew at the candle, missed it, and ate the strawberry instead.',
    pictures: [
      ['warm', 'birthday-cake', 'wrapped-gift', 'strawberry'],
      ['warm', 'balloon', 'balloon'],
    ],
    essential: 'The first Birthday',
  },
  {
    months: 12.6,
    text: 'Three steps from the chair to Dad!',
    pictures: [['movement', 'footprints', 'chair']],
    hasClip: true,
  },
  {
    months: 13.4,
    text: 'Says “duck” to ducks, geese and one surprised swan.',
    pictures: [['language', 'duck', 'duck']],
  },
  {
    months: 14.2,
    text: 'Fever last night, 102, gone by noon. Ask whether we should come in if it happens again.',
    pictures: [['care', 'thermometer', 'teddy-bear']],
  },
  { months: 14.9, text: 'New shoes, red ones. Slept with them.', pictures: [['movement', 'running-shoe', 'socks']] },
  {
    months: 15.6,
    text: 'Tower of two blocks, then three, then none.',
    pictures: [['cognitive', 'puzzle-piece', 'building-construction']],
  },
  {
    months: 16.3,
    text: 'First autumn leaves. Brought every single one home.',
    pictures: [
      ['movement', 'fallen-leaf', 'evergreen-tree'],
      ['movement', 'fallen-leaf', 'backpack'],
    ],
  },
  {
    months: 17.1,
    text: 'Played next to Mia from next door for an hour. They shared a bucket, nearly.',
    pictures: [['social', 'bucket', 'spiral-shell']],
    essential: 'A Play date',
  },
  {
    months: 17.9,
    text: 'Scribbled on paper. And on the table. And on the cat’s cushion.',
    pictures: [['cognitive', 'crayon', 'cat-face']],
  },
  {
    months: 18.6,
    text: 'Snow! Touched it, thought about it, asked for more.',
    pictures: [['movement', 'snowflake', 'snowman']],
  },
  { months: 19.3, text: '“More milk.” Two words, one after the other.', pictures: [['language', 'baby-bottle']] },
  {
    months: 19.8,
    text: 'Feeds the teddy before every meal. The teddy has good manners.',
    pictures: [['social', 'teddy-bear', 'bowl-with-spoon']],
    hasClip: true,
  },
  {
    months: 25.3,
    text: 'Saw the ocean for the first time. Ran toward it and then, much faster, away from it.',
    pictures: [
      ['movement', 'beach-with-umbrella', 'spiral-shell'],
      ['social', 'sailboat'],
    ],
  },
  {
    months: 26.1,
    text: 'Sings the whole song about the bus. The wheels go round and round for a very long time.',
    pictures: [['language', 'bus', 'musical-notes']],
  },
  { months: 26.8, text: 'Picked out clothes alone: two hats, no pants.', pictures: [['social', 'top-hat', 'socks']] },
  {
    months: 27.5,
    text: 'Picked tomatoes on the balcony, even the green ones.',
    pictures: [['care', 'tomato', 'seedling']],
  },
  {
    months: 28.4,
    text: 'Asked why the moon follows our car.',
    pictures: [['language', 'crescent-moon', 'automobile']],
  },
  {
    months: 29.2,
    text: 'Jumped off the bottom step with both feet. Eleven times.',
    pictures: [['movement', 'footprints']],
    hasClip: true,
  },
  {
    months: 30,
    text: 'Pancakes for dinner, because someone asked so nicely.',
    pictures: [['care', 'pancakes', 'strawberry']],
  },
  { months: 30.9, text: 'A nightmare about the vacuum cleaner. It now sleeps in the hallway.' },
  {
    months: 31.7,
    text: 'Zoo. The penguins were fine, the pigeons were the best.',
    pictures: [
      ['social', 'penguin', 'elephant'],
      ['social', 'lion'],
      ['social', 'monkey-face'],
    ],
  },
  {
    months: 32.5,
    text: 'Checked the teddy’s heart, then mine. We are both healthy.',
    pictures: [['care', 'stethoscope', 'teddy-bear']],
  },
  {
    months: 33.4,
    text: 'Did a twelve-piece puzzle alone, tongue sticking out.',
    pictures: [['cognitive', 'puzzle-piece', 'puzzle-piece']],
  },
  { months: 34.2, text: 'Stutters a little when excited. Ask at the next visit whether that passes.' },
  { months: 35, text: 'Baked cookies. There was flour on the ceiling lamp.', pictures: [['warm', 'cookie', 'cookie']] },
  {
    months: 36,
    text: 'Three years old! Wanted a dinosaur cake and got a green one with teeth.',
    pictures: [
      ['warm', 'birthday-cake', 't-rex'],
      ['warm', 'wrapped-gift', 'balloon'],
    ],
    essential: 'The third Birthday',
  },
  {
    months: 36.9,
    text: 'First day of preschool. I cried, she didn’t look back.',
    pictures: [['social', 'backpack', 'school']],
  },
  { months: 37.6, text: 'New friend: Jonas. He also likes snails.', pictures: [['social', 'snail', 'seedling']] },
  {
    months: 38.5,
    text: 'Cut paper with scissors for the first time. And a little bit of bangs.',
    pictures: [['cognitive', 'scissors', 'artist-palette']],
  },
  {
    months: 39.3,
    text: 'Rode the balance bike to the bakery and back.',
    pictures: [['movement', 'bicycle', 'bread']],
    hasClip: true,
  },
  {
    months: 40.1,
    text: 'Told Grandpa the whole story of the three pigs on the phone. There were five of them.',
    pictures: [['language', 'pig-face', 'telephone-receiver']],
  },
  {
    months: 41,
    text: 'Went sledding until the mittens were frozen stiff.',
    pictures: [
      ['movement', 'sled', 'snowflake'],
      ['movement', 'snowman'],
    ],
  },
  { months: 41.8, text: 'Counts to ten, leaving out the seven on principle.', pictures: [['cognitive', 'open-book']] },
  {
    months: 42.6,
    text: 'Lost the blue rabbit at the station. Found it again at the lost and found. What a day.',
    pictures: [['social', 'rabbit-face', 'locomotive']],
  },
  {
    months: 43.5,
    text: 'Eye test at preschool: the left one should be checked again.',
    pictures: [['care', 'magnifying-glass-tilted-left']],
  },
  {
    months: 44.3,
    text: 'Planted sunflowers. Checked every hour to see if they had come up.',
    pictures: [
      ['movement', 'sunflower', 'seedling'],
      ['movement', 'lady-beetle'],
    ],
  },
  {
    months: 45.1,
    text: 'Drew us all: four heads with legs and a cat with a crown.',
    pictures: [['cognitive', 'crayon', 'artist-palette']],
  },
  {
    months: 46,
    text: 'Slept in the tent in the backyard, from eight until ten.',
    pictures: [['social', 'camping', 'star']],
  },
  {
    months: 46.9,
    text: 'Ice cream in three colors, and a T-shirt in the same three.',
    pictures: [['warm', 'soft-ice-cream', 'ice-cream']],
  },
  {
    months: 47.4,
    text: 'Comforted a little boy who had fallen down. Gave him her best stone.',
    pictures: [['social', 'hugging-face']],
  },
  {
    months: 48,
    text: 'Four! Eight children, one rain shower and a treasure hunt in the hallway.',
    pictures: [
      ['warm', 'birthday-cake', 'balloon', 'wrapped-gift'],
      ['warm', 'umbrella-with-rain-drops'],
    ],
    essential: 'The fourth Birthday',
  },
  {
    months: 48.5,
    text: 'Hopped on one leg all the way to the mailbox.',
    pictures: [['movement', 'footprints', 'house-with-garden']],
    hasClip: true,
  },
  { months: 48.9, text: 'Wrote an L. It’s facing the wrong way, but it’s an L.', pictures: [['language', 'pencil']] },
  {
    months: 49.2,
    text: 'Feeds the chickens next door every evening and reports who laid an egg.',
    pictures: [['care', 'baby-chick', 'egg']],
  },
];
