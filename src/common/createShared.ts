import { useSyncExternalStore } from 'react';

const forgetters = new Set<() => void>();

/** For a log-out: the next person on the phone must not find what the former one has left. */
export function forgetShared(): void {
  forgetters.forEach(forget => forget());
}

/** A value outside the app's store that screens follow. A log-out sets it back to its start. */
export function createShared<Value>(initial: Value) {
  let value = initial;
  const listeners = new Set<() => void>();

  const set = (next: Value) => {
    value = next;
    listeners.forEach(tell => tell());
  };
  const listen = (listener: () => void) => {
    listeners.add(listener);
    return () => {
      listeners.delete(listener);
    };
  };
  forgetters.add(() => set(initial));

  return {
    get: () => value,
    set,
    /** What is selected must be a part of the value, not made anew. */
    useValue<Part>(select: (value: Value) => Part): Part {
      const read = () => select(value);
      return useSyncExternalStore(listen, read, read);
    },
  };
}
