// @vitest-environment jsdom
import { act } from 'react';
import { createRoot } from 'react-dom/client';
import { expect, test, vi } from 'vitest';

import { UncheckMilestone } from '@/classic/milestones/UncheckMilestone';
import type { Post } from '@/journal/post/post';
import { showAlert } from '@/platform/alert';
import { sendMutation } from '@/services/GraphqlClient';

// Vitest lifts these calls above the imports, so the component already gets the mocked modules
// when it loads.
vi.mock('@/platform/alert');
vi.mock('@/services/GraphqlClient');
vi.mock('@/store/useLoader', () => ({ useLoader: () => vi.fn() }));
// Runs the component's selector on a fixed state that holds nothing but the child's id; a selector
// for another part of the store would need it added here.
vi.mock('@/store/hooks', () => ({
  useStoreState: (read: (state: object) => unknown) => read({ child: { id: 'ChildType-1' } }),
}));
// Tells React that this environment supports `act`; without it React logs warnings about the
// updates.
Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });

test('the post leaves the journal once the service has taken its milestone back', async () => {
  const close = vi.fn();
  // Kept in a variable that the `setJournals` prop reassigns, so the component's own filter really
  // runs on the list.
  let journals = [{ id: 'a' }, { id: 'b' }] as unknown as readonly Post[];
  const page = document.createElement('div');
  const sheet = (
    <UncheckMilestone
      behaviour={{ id: 'BehaviourType-1' }}
      close={close}
      setJournals={change => (journals = typeof change === 'function' ? change(journals) : change)}
      journalId="a"
    />
  );
  await act(async () => createRoot(page).render(sheet));
  // The async `act` lets the handler's promises and the updates after them settle before the next
  // assertion.
  const press = () => act(async () => page.querySelector<HTMLElement>('[role="button"]')!.click());

  vi.mocked(sendMutation).mockResolvedValueOnce({ failure: { message: 'No.' } } as never);
  await press();
  expect(showAlert).toHaveBeenCalledWith('No.');
  expect(journals).toHaveLength(2);

  vi.mocked(sendMutation).mockResolvedValueOnce({ data: {} } as never);
  await press();
  // The second argument of the last call holds the mutation's variables.
  expect(vi.mocked(sendMutation).mock.lastCall![1]).toMatchObject({
    behaviourId: 'BehaviourType-1',
    childId: 'ChildType-1',
    uncheckingText: '',
  });
  expect(journals).toEqual([{ id: 'b' }]);
  // One call after two presses shows that the refused one did not close the sheet.
  expect(close).toHaveBeenCalledTimes(1);
});
