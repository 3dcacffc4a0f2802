/** As in the app's `FaqTypeChoice` */
export const FaqType = { general: 1, development: 2, autism: 3 } as const;

interface Faq {
  type: number;
  question: string;
  answer: string;
}

export const faqs: Faq[] = [
  {
    type: FaqType.general,
    question: 'Who can see what I record about my child?',
    answer:
      'You, and the people whom you have invited to your child’s care circle. Each of them sees what you allow, and you can take it back at any time.',
  },
  {
    type: FaqType.general,
    question: 'My child was born early. Which age counts?',
    answer:
      'The app counts from the day on which your child was due. Milestones, activities and screenings come a little later, so that they fit.',
  },
  {
    type: FaqType.general,
    question: 'What happens when I answer a milestone by mistake?',
    answer: 'Open the milestone and choose another answer. The app asks whether the first one was a mistake.',
  },
  {
    type: FaqType.general,
    question: '<p>Can I use the app for several children?</p>',
    answer:
      '<p>Yes. Tap the name at the top to change between them, or to add one.</p><ul><li>Each child has a journal of its own.</li><li>You choose for each child who may see it.</li></ul>',
  },
  {
    type: FaqType.general,
    question: 'Does the app replace a visit to the doctor?',
    answer: 'No. It helps you to notice and to remember. What it means for your child is for the doctor to say.',
  },
  {
    type: FaqType.general,
    question: 'I have no connection. Is my note lost?',
    answer: 'No. It stays on your phone and is sent as soon as you are connected again.',
  },
  {
    type: FaqType.development,
    question: 'How long does the screening take?',
    answer: 'About ten minutes. You can stop at any time and go on later where you were.',
  },
  {
    type: FaqType.development,
    question: 'A section reads “Discuss with pediatrician”. Is something wrong?',
    answer:
      'Not necessarily. The thresholds are set so that few children who need help are missed. Many who are flagged turn out to be fine.',
  },
  {
    type: FaqType.development,
    question: 'May somebody else answer the questions?',
    answer: 'Yes: the other parent, a grandparent, a nanny or the daycare. What they see may differ, and that helps.',
  },
  {
    type: FaqType.development,
    question: 'Why are there questions about our family?',
    answer: 'Children grow up in a family. What weighs on you weighs on them too, and for much of it there is help.',
  },
  {
    type: FaqType.autism,
    question: 'Does a high score mean that my child has autism?',
    answer: 'No. It means that somebody should take a closer look. Please talk with your child’s doctor soon.',
  },
  {
    type: FaqType.autism,
    question: 'Why is there a second part?',
    answer:
      'With a score of 3 to 7 the follow-up questions sort out what was only a misunderstanding. They take a few minutes.',
  },
  {
    type: FaqType.autism,
    question: 'At what age does the screening make sense?',
    answer: 'Between 16 and 30 months. It is recommended at 18 and at 24 months.',
  },
  {
    type: FaqType.autism,
    question: 'I was not sure about some answers. What should I do?',
    answer:
      'Answer as your child usually is. If you have seen something only once or twice, answer that it doesn’t happen.',
  },
];
