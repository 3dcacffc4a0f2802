// @vitest-environment jsdom
import { act } from 'react';
import { createRoot } from 'react-dom/client';
import { expect, test, vi } from 'vitest';

import { growthChartList } from '@/classic/clinical/ClinicalCardData';
import { GrowthChartSelection } from '@/classic/clinical/growth/GrowthChartSelection';
import { showOptionSheet } from '@/platform/optionSheet';

// No real sheet opens: the test reads the options from the recorded call and answers in the user's
// place.
vi.mock('@/platform/optionSheet');
Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });

test('a unit counts for every age, what is typed only while its age is open', async () => {
  const page = document.createElement('div');
  await act(async () => createRoot(page).render(<GrowthChartSelection growthChartList={growthChartList} />));
  // Searches the page anew at each call, so the result fits what is open at that moment, in the
  // order of the page.
  const all = (name: string) => [...page.querySelectorAll<HTMLInputElement>(`[aria-label="${name}"]`)];
  const press = (name: string) => act(async () => all(name)[0].click());

  // With two ages open, each field is there twice.
  await press('0-3 Days');
  await press('12 Months');
  await press('Unit of height: Inches');
  // The sheet answers with an index, which is looked up by name so that the order of the options
  // does not matter.
  const [{ options }, choose] = vi.mocked(showOptionSheet).mock.lastCall!;
  await act(async () => choose(options.indexOf('Centimeter')));
  // Chosen at the first age, the unit has changed at both.
  expect(all('Unit of height: Centimeter')).toHaveLength(2);

  const type = (text: string) =>
    act(async () => {
      // React watches the value set on the element itself and would ignore an event without a
      // change it knows of. The prototype's setter goes around that, so the event counts as
      // typing.
      Object.getOwnPropertyDescriptor(HTMLInputElement.prototype, 'value')!.set!.call(all('Height')[0], text);
      all('Height')[0].dispatchEvent(new Event('input', { bubbles: true }));
    });
  await type('21');
  expect(all('Height').map(({ value }) => value)).toEqual(['21', '']);
  // The first press closes the age and the second opens it again, with an empty field.
  await press('0-3 Days');
  await press('0-3 Days');
  expect(all('Height').map(({ value }) => value)).toEqual(['', '']);
});
