/** For what can wait until the first screen stands. Only phones are sure to know such moments. */
export const whenIdle = () => new Promise<void>(resolve => requestIdleCallback(() => resolve()));
