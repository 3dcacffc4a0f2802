/** For `useNativeDriver`: phones move things by themselves, however busy the app is. */
export const movesNatively = true as boolean;
