/** What the checklist and its cards say. */
export const milestoneTexts = {
  notSaved: (milestone: string) =>
    `We couldn’t connect, so this answer may not have been saved: “${milestone}” Please check your connection and try again.`,
  noneAtThisAge: 'There are no milestones for this age.',
  noBracket: 'There are no milestones for your child’s age. Choose another age above to see its milestones.',
  uncheck: {
    title: 'Are you sure?',
    byMistake: 'Yes, clicked by mistake',
    leaveNote: 'Or leave a note',
    whoReadsIt: 'Reasons will be viewable to your physician if you have added them as a caregiver.',
    placeholder: 'e.g. cannot recreate behavior',
    submit: 'Submit',
    processing: 'Processing',
    notSent: 'We couldn’t connect. Please check your connection and try again.',
  },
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
