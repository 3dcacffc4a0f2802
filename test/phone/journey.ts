import { onTestFinished, test } from 'vitest';

import type { System } from './engine';
import { Phone } from './phone';

/** A way through the app, on Android and on iOS. */
export function onBoth(title: string, walk: (system: System) => Promise<void>): void {
  test.each<System>(['android', 'ios'])(`%s: ${title}`, walk);
}

/** A phone that is put away with the test, which fails when something has gone wrong unseen. */
export async function openPhone(...start: Parameters<typeof Phone.open>): Promise<Phone> {
  const phone = await Phone.open(...start);
  onTestFinished(() => phone.close());
  return phone;
}
