// @vitest-environment jsdom
import { beforeEach, expect, test, vi } from 'vitest';

import { storage } from '@/platform/storage';
import { forgetStoredPages, keepDraft, readDraft } from '@/screening/swyc/drafts';
import { answersIn, type Page } from '@/screening/swyc/page';
import { fetchQuery } from '@/services/GraphqlClient';
import { lost } from '@/services/outcome';

// `readDraft` asks the service through `fetchQuery`, so replacing that one function decides what
// the service "has".
vi.mock('@/services/GraphqlClient', () => ({ fetchQuery: vi.fn() }));

const place = { childId: 'ella', assessmentId: 'AssessmentType-7', section: 5 };
/**
 * `eats` is left unanswered; `answersIn` drops such entries, so the page still equals a response
 * that doesn't mention it.
 */
const page = (option: string, text = ''): Page => ({
  chosen: { worries: [option], eats: [] },
  notes: text ? { worries: { isShown: true, text } } : {},
});
/**
 * The text of an empty page, `[]`, which is also how a service without answers reads.
 */
const nothing = answersIn({ chosen: {}, notes: {} });

function serviceHas(option?: string, text?: string) {
  const response = {
    question: { id: 'worries' },
    moreNotes: text ? { text } : null,
    swycOptions: { edges: [{ node: { option: { id: option } } }] },
  };
  vi.mocked(fetchQuery).mockResolvedValue({ getAllResponse: option ? [response] : [] });
}

// Drafts outlive a test in the storage, and leftovers would spoil the counts.
beforeEach(async () => storage.multiRemove(await storage.unsentKeys()));

const sent = { replaces: [nothing, answersIn(page('a little'))], isSent: true };
// The last column counts the drafts left. With `sent`, 'a little' is among `replaces` and the
// draft stays; 'not at all' is not, so the service has moved on and the draft goes.
test.each([
  ['was never sent, whatever the service has', {}, ['a lot', 'She stumbles.'], 1],
  ['has not arrived', sent, [], 1],
  ['has not arrived, as an earlier one has', sent, ['a little'], 1],
  ['has arrived', sent, ['a lot', 'She stumbles.'], 0],
  ['has arrived and was changed elsewhere', sent, ['not at all'], 0],
] as const)('a page that %s', async (_what, more, [option, text], left) => {
  serviceHas(option, text);
  await keepDraft(place, page('a lot', 'She stumbles.'), more);
  await forgetStoredPages();
  expect(await storage.unsentKeys()).toHaveLength(left);
});

test('while the service can’t be asked, a page stays, and what it becomes may replace it', async () => {
  // The rejection becomes undefined inside `readDraft`, which then keeps the draft and adds its
  // own answers to `replaces`.
  vi.mocked(fetchQuery).mockRejectedValue(lost('No connection.'));
  await keepDraft(place, page('a lot'), { replaces: [nothing], isSent: true });
  const draft = await readDraft(place);
  expect(draft).toMatchObject({ ...page('a lot'), replaces: [nothing, answersIn(page('a lot'))] });
});
