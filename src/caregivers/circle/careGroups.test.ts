import { expect, test } from 'vitest';

import { countGroups, litSides } from '@/caregivers/circle/careGroups';
import type { CaregiverEntry } from '@/store/fetchCaregivers';

const unlit = { top: false, right: false, bottom: false, left: false };

test.each([
  [
    'a parent, a nanny and a daycare',
    [4, 6, 5],
    { parents: 1, clinics: 0, daycare: 2, family: 0 },
    { ...unlit, left: true },
  ],
  [
    'somebody of every group',
    [4, 3, 6, 7],
    { parents: 1, clinics: 1, daycare: 1, family: 1 },
    { top: true, right: true, bottom: true, left: true },
  ],
  ['only kinds that belong to no group', [1, 2], { parents: 0, clinics: 0, daycare: 0, family: 0 }, unlit],
])('the ring around %s', (_name, kinds, counts, sides) => {
  const counted = countGroups(kinds.map(kind => ({ kind }) as CaregiverEntry));
  expect(counted).toEqual(counts);
  expect(litSides(counted)).toEqual(sides);
});
