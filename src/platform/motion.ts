/** For `Animated`: phones move things by themselves, however busy the app is. */
export const useNativeDriver = true as boolean;
