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

export const alertsOf = (phone: Phone) => phone.load<typeof import('@/platform/alert')>('src/platform/alert.ts');

/** The form of a new child, all but the last button. */
export async function fillInChild(phone: Phone, name: string): Promise<void> {
  await phone.type("My child's name is...", name);
  await phone.press('Female');
  await phone.press(/^Date of Birth: /);
  await phone.confirmDate();
  await phone.press(/^Race\/Ethnicity: /);
  await phone.press('Prefer not to answer');
  await phone.press(/^Your Relation to the child: /);
  await phone.press('Mother');
  await phone.press('Next: Prematurity');
  await phone.press('No');
}

/** From the home. */
export async function openNewEntry(phone: Phone): Promise<void> {
  await phone.press('Journal', { place: -1 });
  await phone.press('New entry');
  await phone.expect('Log Entry');
}

/** One that the child has yet to reach, unless another is named. */
export async function openMilestone(
  phone: Phone,
  name: string | RegExp = 'Points to two or more body parts when you ask',
): Promise<void> {
  await phone.press('Milestones', { role: 'tab' });
  await phone.press(name);
}
