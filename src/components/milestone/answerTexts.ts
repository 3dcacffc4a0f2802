/** What is said of an answer on a milestone, wherever it is given. */
export const answerTexts = {
  // No full stop follows the quoted milestone, so its text has to bring its own.
  notSaved: (milestone: string) =>
    `We couldn’t connect, so this answer may not have been saved: “${milestone}” Please check your connection and try again.`,
  gone: 'This milestone is no longer available.',
  // `onDay` passes the label of the answer that stands now, when a day is changed but the
  // milestone is no longer shown. The comma is added inside the quotes, so the label comes without
  // punctuation.
  takenBack: (answer: string) => `This milestone was changed back to “${answer},” so it no longer has a date.`,
  videosNotSent: 'We couldn’t connect. Your videos are still here, so you can try again.',
  uncheck: {
    title: 'Are you sure?',
    byMistake: 'Yes, clicked by mistake',
    leaveNote: 'Or leave a note',
    whoReadsIt: 'Reasons will be viewable to your physician if you have added them as a caregiver.',
    placeholder: 'e.g. cannot recreate behavior',
    submit: 'Submit',
    notSent: 'We couldn’t connect. Please check your connection and try again.',
  },
} as const;
