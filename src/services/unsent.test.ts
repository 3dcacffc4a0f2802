// @vitest-environment jsdom
import { expect, test } from 'vitest';

import { storage } from '@/platform/storage';
import { claimUnsent } from '@/services/unsent';

test.each([
  ['the parent who wrote it', 'maya', 1],
  ['nobody else', 'jonas', 0],
  ['nobody, once its parent has logged out', null, 0],
])('what the service doesn’t have yet is there for %s', async (_, owner, left) => {
  await storage.clear();
  // Without a stored owner, `maya` matches nobody, so the note goes just as one of `jonas` would.
  if (owner) await storage.setItem('owner', owner);
  await storage.setItem('unsentNote ella points', '{}');
  await claimUnsent('maya');
  expect(await storage.unsentKeys()).toHaveLength(left);
  // Whoever came before, the phone now belongs to `maya`, and her next sign-in keeps what she
  // leaves.
  expect(await storage.getItem('owner')).toBe('maya');
});
