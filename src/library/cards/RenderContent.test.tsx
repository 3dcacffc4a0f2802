// @vitest-environment jsdom
import { act } from 'react';
import { createRoot } from 'react-dom/client';
import { expect, test, vi } from 'vitest';

import { RenderContent } from '@/library/cards/RenderContent';
import { showAlert } from '@/platform/alert';
import { askYesNo } from '@/platform/askYesNo';
import { sendMutation } from '@/services/GraphqlClient';

// Vitest moves these vi.mock calls ahead of the imports, so RenderContent already loads with the
// mocks.
vi.mock('react-native-svg', () => ({ default: 'svg' }));
// This one has to be a real component, because an activity row renders the sheet even while it is
// closed. The two modules below can stay empty, as only a tip row renders what they export.
vi.mock('@/library/cards/ActivitySheet', () => ({ ActivitySheet: () => null }));
vi.mock('@/library/cards/ReadFullText', () => ({}));
vi.mock('@/components/sheet/QMActionSheet', () => ({}));
// Without a factory the exported functions are mocked and return undefined until a test gives them
// a result.
vi.mock('@/platform/alert');
vi.mock('@/platform/askYesNo');
vi.mock('@/services/GraphqlClient');
vi.mock('@/services/analyticsClient', () => ({ analyticsClient: { track: vi.fn() } }));
// Selectors run against this small state, so the marks are kept under this child's id.
vi.mock('@/store/hooks', () => ({
  useStoreState: (read: (state: object) => unknown) => read({ child: { id: 'ChildType-1' } }),
  useStoreActions: () => vi.fn(),
}));
// Tells React that the test wraps updates in act, which it otherwise warns about.
Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });

/**
 * The time has no zone and is read as local, so the expected "04 Mar 2026" holds wherever the test
 * runs.
 */
const item = { id: 'DevelopmentalActivityType-1', title: 'Bubbles', is_done: true, done_at: '2026-03-04T12:00:00' };

test('a tick goes after a yes, and is back when the service refuses', async () => {
  const page = document.createElement('div');
  await act(async () =>
    createRoot(page).render(<RenderContent showCheckBox item={item} text="Blow." ageGroup="18 Months" />),
  );
  // Looked up once and used for each press, so the row has to keep the same element across
  // renders.
  const box = page.querySelector<HTMLElement>('[role="checkbox"]')!;
  // The answer counts for one press only, and the attribute is read after act has let the updates
  // settle.
  const press = async (answer: boolean) => {
    vi.mocked(askYesNo).mockResolvedValueOnce(answer);
    await act(async () => box.click());
    return box.getAttribute('aria-checked');
  };
  expect(page.textContent).toContain('04 Mar 2026 | Marked as done');

  expect(await press(false)).toBe('true');
  expect(sendMutation).not.toHaveBeenCalled();

  // The question is answered with yes here, so the tick that remains is due to the refusal.
  vi.mocked(sendMutation).mockResolvedValueOnce({ failure: { message: 'No.', fromService: true } } as never);
  expect(await press(true)).toBe('true');
  expect(showAlert).toHaveBeenCalledWith('No.');

  vi.mocked(sendMutation).mockResolvedValueOnce({ data: {} } as never);
  expect(await press(true)).toBe('false');
  expect(page.textContent).not.toContain('Marked as done');
});
