// @vitest-environment jsdom
import { act } from 'react';
import { createRoot } from 'react-dom/client';
import { expect, test, vi } from 'vitest';

import type { PickedMedia } from '@/common/types';
import { sendFiles } from '@/components/upload/sendFiles';
import { replaceString, useJournalAnswer } from '@/home/splash/useJournalAnswer';
import { showAlert } from '@/platform/alert';
import { sendMutation } from '@/services/GraphqlClient';

vi.mock('@/components/upload/sendFiles');
vi.mock('@/platform/alert');
vi.mock('@/services/GraphqlClient');
vi.mock('@/services/analyticsClient', () => ({ analyticsClient: { track: vi.fn() } }));
vi.mock('@/store/hooks', () => ({
  useStoreState: () => ({ id: 'ChildType-1', firstName: 'Ella' }),
  useStoreActions: () => vi.fn(),
}));

test('the entry is made once, and only the files that the service lacks are sent again', async () => {
  vi.stubGlobal('IS_REACT_ACT_ENVIRONMENT', true);
  const [onFinish, close] = [vi.fn(), vi.fn()];
  let entry: ReturnType<typeof useJournalAnswer>;
  const Page = () => {
    entry = useJournalAnswer({ question: 'What is new?', onFinish, close });
    return null;
  };
  await act(async () => createRoot(document.createElement('div')).render(<Page />));
  const photo = (url: string) => ({ url, path: url, mime: 'image/png' }) as PickedMedia;
  const files = [photo('a'), photo('b')];
  const targets = [{ id: '1' }, { id: '2' }];
  await act(async () => {
    entry.setAnswer('She hops.');
    entry.picker.setMedia(files);
  });
  const send = () =>
    act(async () => {
      entry.send();
      entry.send();
    });

  vi.mocked(sendMutation).mockResolvedValue({ data: { createJournal: { fileUploadData: targets } } });
  vi.mocked(sendFiles).mockResolvedValueOnce({ unsent: [files[1]] });
  await send();
  expect(onFinish).toHaveBeenCalledOnce();
  expect(close).not.toHaveBeenCalled();
  expect(showAlert).not.toHaveBeenCalledWith('Journal added successfully');

  vi.mocked(sendFiles).mockResolvedValueOnce({ unsent: [] });
  await send();
  expect(vi.mocked(sendFiles).mock.calls).toEqual([
    [targets, files],
    [[targets[1]], [files[1]]],
  ]);
  expect(sendMutation).toHaveBeenCalledOnce();
  expect(close).toHaveBeenCalledOnce();
  expect(showAlert).toHaveBeenCalledWith('Journal added successfully');
});

test.each([
  [1, 'she'],
  [2, 'he'],
  [3, 'he/she'],
])('a question for any child is asked about one of gender %i', (gender, pronoun) => {
  expect(replaceString('ChildName! Does ChildGender sing?', { firstName: 'Kim', gender })).toBe(
    `Kim! Does ${pronoun} sing?`,
  );
});
