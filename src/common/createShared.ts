import { useSyncExternalStore } from 'react';

const forgetters = new Set<() => void>();

/** For a log-out: the next person on the phone must not find what the former one has left. */
export function forgetShared(): void {
  forgetters.forEach(forget => forget());
}

/** Told at every log-out. */
export const onForget = (forget: () => void): void => void forgetters.add(forget);

export type Followed<Value> = {
  get: () => Value;
  /** Gives a function that ends it. */
  listen: (listener: () => void) => () => void;
};

/** A value outside the app's store that screens follow. */
export function createFollowed<Value>(initial: Value) {
  let value = initial;
  const listeners = new Set<() => void>();

  const set = (next: Value) => {
    value = next;
    listeners.forEach(tell => tell());
  };
  const followed: Followed<Value> = {
    get: () => value,
    listen: listener => {
      listeners.add(listener);
      return () => {
        listeners.delete(listener);
      };
    },
  };

  return {
    ...followed,
    set,
    /** What is selected must be a part of the value, not made anew. */
    useValue<Part>(select: (value: Value) => Part): Part {
      const read = () => select(value);
      return useSyncExternalStore(followed.listen, read, read);
    },
  };
}

/** The same for what belongs to the parent who is signed in: a log-out sets it back to its start. */
export function createShared<Value>(initial: Value) {
  const shared = createFollowed(initial);
  onForget(() => shared.set(initial));
  return shared;
}
