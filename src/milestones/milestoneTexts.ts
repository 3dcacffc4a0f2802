/** What the checklist and its cards say. */
export const milestoneTexts = {
  noneAtThisAge: 'There are no milestones for this age.',
  noBracket: 'There are no milestones for your child’s age. Choose another age above to see its milestones.',
  overdueHeading: 'Overdue: Past age brackets',
  achieved: 'Achieved',
  pastCompleted: {
    title: 'Past milestones default to completed status',
    message:
      'All past milestones are automatically marked as complete. However, if your child has not yet completed these, you are able to uncheck them as “Not Yet“ for those in the immediate prior bracket.',
  },
  newBrackets:
    "We've updated milestones since you've joined, with new age brackets. Past brackets may appear empty, as they didn't exist when your child was that age. Your child may have already completed those milestones. Future brackets will reflect all updates.",
} as const;
