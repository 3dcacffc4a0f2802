import { JourneyState } from '@/milestones/journey/JourneyState';

/** What the journey says. */
export const journeyTexts = {
  loading: 'Your Journey Map will finish loading momentarily...',
  none: 'There are no milestones here yet.',
  tooOld: 'Rarerodud stops tracking milestones at 5 years of age, but you can still use the app for journaling.',
  addEntry: 'Add a journal entry',
  backToLine: 'Back to your child’s age',
  newBracket: 'New age bracket',
  window: 'Developmental Screening Window',
  swyc: 'SWYC',
  mchat: 'MCHAT',
  overdue: 'Overdue Milestones',
} as const;

/** What the colours of the map say. */
export const stateTexts: Readonly<Record<number, string>> = {
  [JourneyState.NOTYET]: 'Not yet',
  [JourneyState.SOMETIMES]: 'Sometimes',
  [JourneyState.FREQUENTLY]: 'Frequently',
  [JourneyState.OVERDUE_SOMETIMES]: 'Overdue, sometimes',
  [JourneyState.OVERDUE_UNCHECKED]: 'Overdue',
  [JourneyState.OVERDUE_FREQUENTLY]: 'Frequently, reached late',
  [JourneyState.PAST_CHECKED]: 'Reached',
};
