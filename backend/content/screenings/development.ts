/*
 * Builds the questions of a development form, which depend on the child's age in months.
 * `sectionsOf` names the sections of a form, and `questionsOf` gives the questions of one of them:
 * ready-made lists for most sections, a fresh choice from the milestones for the first.
 * `findFormQuestion` goes the other way, from a question's id back to the question and its
 * section, without knowing the age. Both ways build ids through `formQuestionId`, so an id handed
 * out with a form can be found again later.
 */
import { milestones } from '../milestones';

export const Section = {
  milestones: 1,
  babyBehaviour: 2,
  preschoolBehaviour: 3,
  social: 4,
  concerns: 5,
  family: 6,
  newBaby: 7,
} as const;

export interface FormQuestion {
  id: string;
  text: string;
  isMultipleAnswer: boolean;
  /** 0 for the sections that aren't divided */
  subSection: number;
  /**
   * Several options of a question can share a value, so an answer has to be kept by the option's
   * id; the value is for scoring.
   */
  options: { id: string; value: number; label: string }[];
}

type Options = [label: string, value: number][];

/**
 * Here a high value is the good answer, while in the lists below and in the fixed sections a high
 * value speaks for concern. Sums over both kinds would cancel each other out.
 */
const notYet: Options = [
  ['Not yet', 0],
  ['Somewhat', 1],
  ['Very Much', 2],
];
const notAtAll: Options = [
  ['Not at all', 0],
  ['Somewhat', 1],
  ['Very Much', 2],
];
const goodDays: Options = [
  ['Most of the time', 0],
  ['Now and then', 1],
  ['Rarely', 2],
  ['Not at all', 3],
];
/**
 * Turns the scale round for statements that are bad to agree with: "Most of the time" becomes 3 -
 * 0 = 3 and "Not at all" 3 - 3 = 0. Labels and their order stay the same, so a high value means a
 * hard time in both lists.
 */
const badDays: Options = goodDays.map(([label, value]) => [label, 3 - value]);

/**
 * Option ids come from the question's short id and the option's place: 'turns' yields
 * OptionType-turns-0 to OptionType-turns-2. Reordering options therefore gives existing ids
 * another meaning; a new option belongs at the end. Without settings a question takes a single
 * answer and has subsection 0.
 */
function question(
  id: string,
  text: string,
  options: Options,
  { isMultipleAnswer = false, subSection = 0 } = {},
): FormQuestion {
  return {
    id: formQuestionId(id),
    text,
    isMultipleAnswer,
    subSection,
    options: options.map(([label, value], i) => ({ id: `OptionType-${id}-${i}`, value, label })),
  };
}

function formQuestionId(id: string): string {
  return `QuestionType-development-${id}`;
}

const severalAnswers = { isMultipleAnswer: true };

/**
 * Short ids have to differ across all sections, because the search by id stops at the first match.
 * These objects are built once and handed out as they are, so a caller that changed one would
 * change it for later forms too. The milestones have no entry, since they depend on the age.
 */
const fixedSections: Record<number, FormQuestion[]> = {
  [Section.babyBehaviour]: [
    question('new-places', 'Does a new place upset your child?', notAtAll, { subSection: 1 }),
    question('new-people', 'Does your child mind being held by others?', notAtAll, { subSection: 1 }),
    question('long-crying', 'Does your child cry for a long time?', notAtAll, { subSection: 2 }),
    question('hard-to-calm', 'Is it hard to calm your child?', notAtAll, { subSection: 2 }),
    question('night', 'Is it hard to get your child to sleep?', notAtAll, { subSection: 3 }),
    question('meals', 'Are meals at a different time every day?', notAtAll, { subSection: 3 }),
  ],
  [Section.preschoolBehaviour]: [
    question('sits', 'Is it hard for your child to stick with one game?', notAtAll),
    question('angry', 'Does your child break things when angry?', notAtAll),
    question('worried', 'Does your child seem worried or afraid?', notAtAll),
    question('changes', 'Does a change of plans spoil the day?', notAtAll),
    question('rules', 'Is it hard for your child to follow a simple rule?', notAtAll),
    question('alone', 'Does your child keep away from other children?', notAtAll),
  ],
  [Section.social]: [
    question(
      'shows',
      'How does your child show you what is interesting?',
      [
        ['Points with one finger', 0],
        ['Says it in words', 0],
        ['Takes you there by the hand', 0],
        ['None of these yet', 1],
      ],
      severalAnswers,
    ),
    question('turns', 'When you call, how often does your child turn to you?', [
      ['Almost every time', 0],
      ['About half the time', 0],
      ['Hardly ever', 1],
    ]),
    question('plays', 'What does your child do next to other children?', [
      ['Plays with them', 0],
      ['Plays beside them', 0],
      ['Goes away', 1],
    ]),
  ],
  [Section.concerns]: [
    question('worry-learning', 'Does anything about how your child learns or moves worry you?', notAtAll),
    question('worry-behaviour', 'Does anything about how your child behaves worry you?', notAtAll),
  ],
  [Section.family]: [
    question(
      'books',
      'On how many days in the past week did someone look at a book with your child?',
      [0, 1, 2, 3, 4, 5, 6, 7].map(days => [`${days}`, days < 2 ? 1 : 0]),
    ),
    question(
      'changes-at-home',
      'What has changed at home in the past few months?',
      [
        ['Nothing much', 0],
        ['We moved', 0],
        ['Someone lost their job', 1],
        ['Someone is seriously ill', 1],
      ],
      severalAnswers,
    ),
    question('someone-to-call', 'Is there someone you can call when a day gets to be too much?', [
      ['Yes', 0],
      ['No', 1],
    ]),
  ],
  [Section.newBaby]: [
    question('looked-forward', 'I looked forward to part of the day', goodDays),
    question('rested', 'I got some rest', goodDays),
    question('told-someone', 'I could tell someone how I felt', goodDays),
    question('tears', 'Small things brought me to tears', badDays),
    question('awake', 'Worries kept me awake', badDays),
    question('not-enough', 'I felt that nothing I did was enough', badDays),
  ],
};

/**
 * The form for 18 months itself already counts as preschool; the one for 15 months is the last
 * with the baby sections.
 */
const PRESCHOOL_FROM = 18;

export function sectionsOf(months: number): number[] {
  return months < PRESCHOOL_FROM
    ? [Section.milestones, Section.babyBehaviour, Section.concerns, Section.family, Section.newBaby]
    : [Section.milestones, Section.preschoolBehaviour, Section.social, Section.concerns, Section.family];
}

const MILESTONES_ASKED = 10;

/** The form asks for the milestones that most children have just reached at its age */
function milestoneQuestions(months: number): FormQuestion[] {
  // Ranks milestones by how far the end of their typical range lies from the form's age, in either
  // direction: at 24 months, ends of 22, 25 and 30 are 2, 1 and 6 away. The nearest ten are then
  // put back in order of age. `map` makes a new array first, so sorting leaves the shared
  // `milestones` list alone.
  return milestones
    .map(milestone => ({ milestone, distance: Math.abs(milestone.typical[1] - months) }))
    .sort((a, b) => a.distance - b.distance)
    .slice(0, MILESTONES_ASKED)
    .sort((a, b) => a.milestone.typical[1] - b.milestone.typical[1])
    .map(({ milestone }) => question(milestone.id, milestone.text, notYet));
}

export function questionsOf(months: number, section: number): FormQuestion[] {
  // An unknown section gives an empty list instead of an error. Whether the section belongs to a
  // form of this age isn't checked here; that is what `sectionsOf` tells.
  return section === Section.milestones ? milestoneQuestions(months) : (fixedSections[section] ?? []);
}

/** A question by its id, with its section */
export function findFormQuestion(id: string): { question: FormQuestion; section: number } | undefined {
  for (const [section, questions] of Object.entries(fixedSections)) {
    const found = questions.find(question => question.id === id);
    // Object keys come back as strings, so the section has to be made a number again before it can
    // be compared with `Section`.
    if (found) return { question: found, section: Number(section) };
  }
  // Looks through all milestones, not just the ten of one form, so an id is found whatever age it
  // was asked at. The question is built anew with the same ids; an id that matches nothing ends as
  // undefined.
  const milestone = milestones.find(other => id === formQuestionId(other.id));
  return milestone && { question: question(milestone.id, milestone.text, notYet), section: Section.milestones };
}
