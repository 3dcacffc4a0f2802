/** What the page of one milestone says. */
export const detailTexts = {
  back: 'Back',
  retry: 'Try again',
  notNow: 'Not now',
  // The name goes in exactly as passed: "Mia" gives "How often does Mia do this?", and an empty
  // one would leave two spaces in the middle.
  howOften: (firstName: string) => `How often does ${firstName} do this?`,
  date: {
    change: 'Change the date',
    notSaved: 'We couldn’t connect, so the date may not have been saved.',
  },
  note: {
    placeholder: 'Note will be saved automatically',
    saving: 'Saving…',
    saved: 'Saved',
    unsaved: 'Not saved yet.',
    notSent:
      'We couldn’t connect. Your note is saved on this phone and will be sent the next time you open this milestone.',
  },
  tip: { next: 'Read on', previous: 'Back to the beginning' },
  activities: {
    title: 'Try these activities',
    // Begins in lower case because it reads on from the title above: "Try these activities to help
    // Mia achieve this milestone".
    purpose: (firstName: string) => `to help ${firstName} achieve this milestone`,
  },
  articles: 'Related articles',
  videos: {
    title: 'Videos',
    upload: 'Upload Video',
    sending: 'Sending…',
    unsent: 'Not sent yet',
    notDeleted: 'We couldn’t connect, so this may not have been deleted.',
    deleting: 'Deleting…',
  },
} as const;
