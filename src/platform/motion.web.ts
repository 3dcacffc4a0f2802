/**
 * Animations run in JavaScript here, as a browser has no native driver.
 */
export const movesNatively = false as boolean;
