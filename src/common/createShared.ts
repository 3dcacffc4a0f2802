import { useSyncExternalStore } from 'react';

/** A value outside the app's store that screens follow. */
export function createShared<Value>(initial: Value) {
  let value = initial;
  const listeners = new Set<() => void>();

  const listen = (listener: () => void) => {
    listeners.add(listener);
    return () => {
      listeners.delete(listener);
    };
  };
  return {
    get: () => value,
    set(next: Value) {
      value = next;
      listeners.forEach(tell => tell());
    },
    /** What is selected must be a part of the value, not made anew. */
    useValue<Part>(select: (value: Value) => Part): Part {
      const read = () => select(value);
      return useSyncExternalStore(listen, read, read);
    },
  };
}
