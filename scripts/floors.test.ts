/*
 * Feeds wrongImports small made-up source trees, so the rules are tried without reading the disk.
 * Each case holds a name, file texts by their path below `src`, and the number of messages
 * expected. The number alone is compared: a case passes whichever rule spoke.
 */
import { expect, test } from 'vitest';

import { wrongImports } from './floors.mjs';

const from = (target: string) => `import { x } from '${target}';`;
/**
 * Keep this spelling, with `@/` and single quotes: wrongImports finds late loading by a text
 * pattern.
 */
const open = (feature: string) => `const load = () => import('@/${feature}/screens');`;

test.each([
  [
    'down the floors',
    { 'child/Form.tsx': from('@/components/Sheet'), 'components/Sheet.tsx': from('@/theme/Colors') },
    0,
  ],
  ['up the floors', { 'components/Sheet.tsx': from('@/child/Form') }, 1],
  ['up, lazily', { 'store/model.ts': `const load = () => import('@/child/Form');` }, 1],
  ['up, a type by a relative path', { 'common/types.ts': `import type { X } from '../platform/files';` }, 1],
  ['a module of operations', { 'child/Form.tsx': from('@/home/operations/HomeAPIs') }, 1],
  ['a type beside operations', { 'child/Form.tsx': `import type { X } from '@/home/operations/HomeAPIs';` }, 0],
  ['a compiled operation into the store', { 'store/model.ts': from('@/home/operations/__generated__/A.graphql') }, 0],
  ['the screens of another feature', { 'home/Page.tsx': open('child'), 'home/Top.tsx': open('auth') }, 0],
  ['what another feature keeps to itself', { 'home/Page.tsx': from('@/child/Form') }, 1],
  ['the screens of another feature at once', { 'home/Page.tsx': from('@/child/screens') }, 1],
  [
    'features in a circle',
    {
      'home/Page.tsx': open('child'),
      'child/Form.tsx': open('auth'),
      'auth/Login.tsx': open('home'),
    },
    1,
  ],
])('imports %s', (_, files, count) => {
  // The circle can be entered at three features, but sorted names make it one entry, so 1.
  expect(wrongImports(Object.entries(files))).toHaveLength(count);
});
