/**
 * Holds the words that the parent reads while an entry is saved, kept, discarded or opened again.
 * The questions go whole to askYesNo: giveUp for a new entry, giveUpChanges for one that exists.
 * After a failed save, kept is added below the failure's own message unless the service itself has
 * refused the entry. Several messages quote labels such as “Edit Post”, so they have to change
 * along with those buttons.
 */
export const savingTexts = {
  kept: 'Your entry is on this phone and will be sent as soon as you’re back online.',
  givenBack: 'We’ve kept what you wrote. You’ll find it the next time you add an entry.',
  filesGivenBack: 'We’ve kept your photos and videos. You’ll find them the next time you add an entry.',
  gone: 'This entry can’t be opened. It may have been deleted.',
  giveUp: {
    title: 'Discard this entry?',
    message: 'It hasn’t been saved. To keep it as a draft, tap Back instead.',
    no: 'Keep it',
    yes: 'Discard',
    isDestructive: true,
  },
  giveUpChanges: {
    title: 'Discard your changes?',
    message: 'They haven’t been saved. To keep them as a draft, tap Back instead.',
    no: 'Keep them',
    yes: 'Discard',
    isDestructive: true,
  },
  filesOnWay: 'New photos and videos are being sent…',
  filesWait: {
    title: 'Some photos and videos haven’t been sent yet',
    message: 'Choose “Edit Post” and tap “Update Journal” to try again.',
  },
  filesLost: {
    title: 'Your entry was sent without its photos and videos',
    message: 'The app was closed before they could be sent. Choose “Edit Post” to add them again.',
  },
  draftFilesLost: {
    title: 'Please add your photos and videos again',
    message: 'What you wrote is still here, but your photos and videos are no longer on this phone.',
  },
  closedChild: {
    // Takes the name when the text is shown: title('Mia') gives “You no longer have access to
    // Mia’s record.”
    title: (name: string) => `You no longer have access to ${name}’s record.`,
    keeps: 'What you wrote stays on this phone in case you get access again.',
    question: (name: string) => `Is this entry about ${name}?`,
    yes: (name: string) => `Save it for ${name}`,
  },
  fileOnWay: {
    title: 'This is still being sent',
    message: 'You can remove it once it has been sent.',
  },
} as const;
