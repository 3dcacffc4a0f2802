/**
 * Holds the fixed wording for questions that fail to load.
 */
export const screeningTexts = {
  notLoaded: 'The questions could not be loaded. Please check your connection.',
} as const;
