/** Phones feel a finger beyond the edges by `hitSlop`. */
export const pressReach = (_reach: number) => null;
