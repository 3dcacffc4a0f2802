/** As in the app's `FaqTypeChoice` */
export const FaqType = { general: 1, development: 2, autism: 3 } as const;

/**
 * One question with its answer. It has no id, so an entry can be told from the others only by its
 * place or its wording.
 */
interface Faq {
  /**
   * One of the numbers in `FaqType`. The compiler takes any number here, so use the constant: a 4
   * would compile and belong to no group.
   */
  type: number;
  /**
   * Plain text, except that the one about more than one child is HTML, wrapped in a paragraph.
   * Whatever shows it has to cope with both.
   */
  question: string;
  /**
   * Plain text or HTML in the same way. The entry with an HTML question has an HTML answer too,
   * with a bulleted list after its paragraph.
   */
  answer: string;
}

/**
 * Grouped by type: six general entries, then four on development and four on autism; a new one
 * belongs inside its group. Figures in the answers, such as the score of 3 to 7 or the 16 to 30
 * months, are only words here, so they have to be edited by hand when the screening changes.
 */
export const faqs: Faq[] = [
  {
    type: FaqType.general,
    question: 'Who can see what I record about my child?',
    answer:
      'You and the people you’ve invited to your child’s care circle. They only see what you allow, and you can change that at any time.',
  },
  {
    type: FaqType.general,
    question: 'My child was born early. Which age counts?',
    answer:
      'The app counts from your child’s due date. Milestones, activities and screenings come a little later, so they fit your child.',
  },
  {
    type: FaqType.general,
    question: 'What if I answer a milestone by mistake?',
    answer: 'Open the milestone and choose another answer. The app asks whether the first one was a mistake.',
  },
  {
    type: FaqType.general,
    question: '<p>Can I use the app for more than one child?</p>',
    answer:
      '<p>Yes. Tap the name at the top to switch between them or add another.</p><ul><li>Each child has their own journal.</li><li>For each child, you choose who can see it.</li></ul>',
  },
  {
    type: FaqType.general,
    question: 'Does the app replace a visit to the doctor?',
    answer: 'No. It helps you notice and remember things. Your doctor can tell you what they mean for your child.',
  },
  {
    type: FaqType.general,
    question: 'I’m offline. Is my note lost?',
    answer: 'No. It stays on your phone and is sent as soon as you’re back online.',
  },
  {
    type: FaqType.development,
    question: 'How long does the screening take?',
    answer: 'About ten minutes. You can stop at any time and pick up where you left off.',
  },
  {
    type: FaqType.development,
    question: 'A section reads “Discuss with pediatrician”. Is something wrong?',
    answer:
      'Not necessarily. The thresholds are set so that few children who need help are missed. Many children who are flagged turn out to be fine.',
  },
  {
    type: FaqType.development,
    question: 'Can someone else answer the questions?',
    answer:
      'Yes: the other parent, a grandparent, a nanny or the daycare. They may see things differently, and that helps.',
  },
  {
    type: FaqType.development,
    question: 'Why are there questions about our family?',
    answer: 'Children grow up in a family. What weighs on you weighs on them too, and there’s help for a lot of it.',
  },
  {
    type: FaqType.autism,
    question: 'Does a high score mean that my child has autism?',
    answer: 'No. It means that someone should take a closer look. Please talk with your child’s doctor soon.',
  },
  {
    type: FaqType.autism,
    question: 'Why is there a second part?',
    answer: 'If the score is 3 to 7, follow-up questions clear up any misunderstandings. They only take a few minutes.',
  },
  {
    type: FaqType.autism,
    question: 'At what age should my child be screened?',
    answer: 'Between 16 and 30 months. It is recommended at 18 and at 24 months.',
  },
  {
    type: FaqType.autism,
    question: 'What if I’m not sure about an answer?',
    answer:
      'Think about how your child usually is. If you’ve only seen something once or twice, answer that it doesn’t happen.',
  },
];
