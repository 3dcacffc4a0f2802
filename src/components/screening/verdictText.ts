/**
 * Maps a yes-or-no result to one of two fixed sentences.
 */
export const verdictText = (isWell: boolean) => (isWell ? 'Appears to meet expectation' : 'Discuss with pediatrician');
