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
