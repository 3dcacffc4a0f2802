export const useNativeDriver = false as boolean;
