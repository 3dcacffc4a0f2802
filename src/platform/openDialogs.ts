const closers = new Set<() => void>();

/**
 * For menus and calendars, which stand above the app's own covers: `close` leaves what is open without a
 * choice. Gives a function that takes it back.
 */
export function onCloseDialogs(close: () => void): () => void {
  closers.add(close);
  return () => void closers.delete(close);
}

/** The record is locked or left: nothing of it may stay readable, or stand in the way of the unlock. */
export function closeDialogs(): void {
  [...closers].forEach(close => close());
}
