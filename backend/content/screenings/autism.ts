/*
 * Supplies the twenty yes-or-no questions of the autism screening, ready for use once the module
 * has loaded. The questions are written without ids, and the last step numbers them by their place
 * in the list. Each one carries the answer that counts as a risk and three signs for the
 * follow-up, so scoring and interview can both work from the same entry. With one point for each
 * question, a score lies between 0 and 20.
 */
import { YesNo } from '../../records/screenings';

/** One question of the invented autism screening */
export interface AutismItem {
  /**
   * Made from the position, counting from 0: the first question is QuestionType-autism-0 and the
   * last QuestionType-autism-19.
   */
  id: string;
  /**
   * Has to be answerable with yes or no, because `risk` names one of the two. Turning a question
   * around means turning its `risk` around as well.
   */
  text: string;
  /**
   * Usually an example, sometimes a limit, as with the book or toy that is brought just for joy.
   * The field is required, so an entry without a hint still has to set it.
   */
  subText: string;
  /** the answer that counts one point */
  risk: number;
  /** what the follow-up interview asks about: each speaks against a risk */
  signs: string[];
}

/**
 * Short names keep the list readable, while the numbers stay those of `YesNo`, the same as in the
 * records of screenings.
 */
const { yes, no } = YesNo;

/**
 * For most questions "no" is the risk. The second, fifth and twelfth ask about something worrying,
 * so there it is "yes": a child who often misses quiet sounds scores a point, and one who feeds a
 * doll doesn't. Counting every "no" would therefore give a wrong score. The type leaves out `id`,
 * so the compiler rejects an entry that brings its own.
 */
const items: Omit<AutismItem, 'id'>[] = [
  {
    text: 'When you look up at something far away, does your child look there, too?',
    subText: 'For example, at a plane or a bird on a roof',
    risk: no,
    signs: [
      'Follows your eyes to a bird or a plane',
      'Looks up when you call "Look!"',
      'Turns to see what surprised you',
    ],
  },
  {
    text: 'Does your child often miss quiet sounds from another room?',
    subText: '',
    risk: yes,
    signs: [
      'Comes when you open a snack in the next room',
      'Turns around when music starts softly',
      'Copies sounds without seeing who makes them',
    ],
  },
  {
    text: 'Does your child feed, cover up or comfort a doll or a soft toy?',
    subText: 'For example, with an empty spoon or a towel',
    risk: no,
    signs: ['Gives a toy something to drink', 'Puts a toy to bed', 'Talks for a toy or lets it walk'],
  },
  {
    text: 'Does your child bring you a book or a toy just to enjoy it with you?',
    subText: 'Not because it needs to be opened or fixed',
    risk: no,
    signs: ['Puts things in your lap and waits', 'Holds up a find for you to see', 'Looks at pictures with you'],
  },
  {
    text: 'Does your child watch spinning or flickering things for many minutes at a time?',
    subText: 'For example, a fan, a wheel or light between leaves',
    risk: yes,
    signs: ['Looks up when you speak', 'Shows you what is spinning', 'Soon goes on to another game'],
  },
  {
    text: 'When something is out of reach, does your child ask for it with a hand and a look at you?',
    subText: '',
    risk: no,
    signs: ['Stretches out an arm and looks back at you', 'Points with one finger', 'Says a word for it'],
  },
  {
    text: 'Does your child come to get you when something exciting happens?',
    subText: 'For example, when a truck stops outside',
    risk: no,
    signs: ['Takes your hand and pulls', 'Calls you', 'Looks from the window to you and back'],
  },
  {
    text: 'On a playground, does your child like to be near other children?',
    subText: '',
    risk: no,
    signs: ['Watches what they do', 'Walks over to them', 'Offers them a toy or takes one'],
  },
  {
    text: 'Does your child wave or blow a kiss when someone leaves?',
    subText: '',
    risk: no,
    signs: ['Waves back', 'Goes to the door with them', 'Says a word of goodbye'],
  },
  {
    text: 'When you say his/her name, does your child stop and turn to you?',
    subText: '',
    risk: no,
    signs: ['Looks up from a toy', 'Answers with a sound or a word', 'Comes to you'],
  },
  {
    text: 'Does a friendly face across the table make your child smile?',
    subText: '',
    risk: no,
    signs: ['Smiles at family', 'Smiles at friendly strangers', 'Smiles when you come home'],
  },
  {
    text: 'Does an everyday sound upset your child for a long time?',
    subText: 'For example, a blender or a hair dryer',
    risk: yes,
    signs: ['Calms down when you explain it', 'Covers both ears and plays on', 'Only minds it when tired'],
  },
  {
    text: 'Does your child walk on soft or uneven ground?',
    subText: 'For example, on grass or sand',
    risk: no,
    signs: ['Walks a few steps alone', 'Walks along the furniture', 'Walks holding one hand'],
  },
  {
    text: 'While you dress your child, does he/she look into your eyes now and then?',
    subText: '',
    risk: no,
    signs: ['Looks at you when you sing', 'Looks at you while you play', 'Looks at you to ask for help'],
  },
  {
    text: 'When you clap, drum or make a funny face, does your child join in?',
    subText: '',
    risk: no,
    signs: ['Claps along', 'Sticks out the tongue when you do', 'Copies you sweeping or wiping'],
  },
  {
    text: 'When a toy disappears under a cup, does your child look at you as well?',
    subText: '',
    risk: no,
    signs: ['Looks at you and laughs', 'Lifts the cup and looks at you', 'Hands you the cup'],
  },
  {
    text: 'Does your child check whether you have seen what he/she has just done?',
    subText: 'For example, after building a tower',
    risk: no,
    signs: ['Looks around at you', 'Calls or laughs until you look', 'Does it again when you clap'],
  },
  {
    text: 'Without any gesture from you, does your child do a simple thing you ask for?',
    subText: 'For example, "Bring me your shoes"',
    risk: no,
    signs: ['Gets something that you name', 'Shows you nose or ears', 'Closes the door when asked'],
  },
  {
    text: 'When someone new comes in, does your child look at you to see what you think?',
    subText: '',
    risk: no,
    signs: ['Looks from them to you', 'Comes closer to you first', 'Relaxes when you smile'],
  },
  {
    text: 'When you stop swinging or bouncing your child, does he/she ask for more?',
    subText: '',
    risk: no,
    signs: ['Looks at you and waits', 'Starts to bounce again', 'Says or signs "more"'],
  },
];

/**
 * Add new questions at the end. One inserted at the top would turn QuestionType-autism-0 into
 * QuestionType-autism-1 and shift all the others, and answers kept under the old ids would then
 * belong to different questions. Reordering does the same.
 */
export const autismItems: AutismItem[] = items.map((item, i) => ({ id: `QuestionType-autism-${i}`, ...item }));
