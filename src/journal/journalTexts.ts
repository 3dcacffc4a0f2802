export const savingTexts = {
  kept: 'Your entry is kept on this phone and is sent as soon as there is a connection.',
  givenBack: 'Your words are kept: they are there again when you add the next entry.',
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
} as const;
