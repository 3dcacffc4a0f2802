const forgetters = new Set<() => void>();

/** For what a feature keeps in memory outside the store: the next person on the phone must not find it. */
export function forgetOnLogOut(forget: () => void): void {
  forgetters.add(forget);
}

export function forgetAll(): void {
  forgetters.forEach(forget => forget());
}
