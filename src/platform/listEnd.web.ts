/** A browser tells of no end of a drag: there it is the scroll position that counts. */
export const atListEnd = (more: () => void) => ({ onEndReached: more, onEndReachedThreshold: 0.5 });
