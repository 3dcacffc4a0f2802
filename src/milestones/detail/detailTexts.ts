/** What the page of one milestone says. */
export const detailTexts = {
  back: 'Back',
  gone: 'This milestone isn’t here any more.',
  retry: 'Try again',
  notNow: 'Not now',
  howOften: (firstName: string) => `How often does ${firstName} do this?`,
  date: {
    achieved: 'Achieved on ',
    partially: 'Partially achieved on ',
    achievedLate: 'Achieved late on ',
    partiallyLate: 'Partially achieved late on ',
    change: 'Change the date',
    notSaved: 'We couldn’t reach the service, so the date may not be saved.',
    takenBack: 'This milestone has been set back to “Not yet” meanwhile, so it has no date.',
  },
  note: {
    placeholder: 'Note will be saved automatically',
    saving: 'Saving…',
    saved: 'Saved',
    unsaved: 'Not saved yet.',
    notSent:
      'We couldn’t reach the service. Your note is kept on this device and is sent again when you come back to this milestone.',
  },
  tip: { next: 'Read on', previous: 'Back to the beginning' },
  activities: {
    title: 'Try these activities',
    purpose: (firstName: string) => `to help ${firstName} achieve this milestone`,
  },
  articles: 'Related articles',
  videos: {
    title: 'Videos',
    upload: 'Upload Video',
    sending: 'Sending…',
    unsent: 'Not sent yet',
    notSent: 'We couldn’t reach the service. Your videos are kept with this milestone, to be sent again.',
    notDeleted: 'We couldn’t reach the service, so this may not be deleted.',
    deleting: 'Deleting…',
  },
} as const;
