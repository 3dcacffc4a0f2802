export const savingTexts = {
  kept: 'Your entry is kept on this phone and is sent as soon as there is a connection.',
  givenBack: 'Your words are kept: they are there again when you add the next entry.',
  filesGivenBack: 'Your photos and videos are kept: they are there again when you add the next entry.',
  gone: 'This entry can’t be opened. Perhaps somebody has deleted it.',
  giveUp: {
    title: 'Discard this entry?',
    message: 'It hasn’t been saved. To keep it as a draft, tap Back instead.',
    no: 'Keep it',
    yes: 'Discard',
    isDestructive: true,
  },
  filesOnWay: 'New photos and videos are being sent…',
  filesWait: {
    title: 'Not all photos and videos are sent yet',
    message: 'They wait in the entry. Choose “Edit Post” and press “Update Journal” to send them again.',
  },
  filesLost: {
    title: 'Your entry is sent without its photos and videos',
    message: 'The app was closed before they could be sent. Choose “Edit Post” to add them again.',
  },
  draftFilesLost: {
    title: 'Please add your photos and videos again',
    message: 'Your words are still here, but what you had added to them is no longer on this phone.',
  },
  closedChild: {
    title: (name: string) => `${name}’s record is no longer open to you.`,
    keeps: 'What you wrote stays on this phone, for the day on which it is open again.',
    question: (name: string) => `Is this entry about ${name}?`,
    yes: (name: string) => `Write it for ${name}`,
  },
  fileOnWay: {
    title: 'This is still being sent',
    message: 'You can remove it once it has arrived.',
  },
} as const;
