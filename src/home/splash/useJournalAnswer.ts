import { useEffect, useState } from 'react';

import { Enums } from '@/common/Enums';
import { mediaType } from '@/common/mediaType';
import type { Child, PickedMedia, UploadTarget } from '@/common/types';
import { buildDateToSQLFmt } from '@/common/utils/dates';
import { sendFiles } from '@/components/upload/sendFiles';
import { hasBegunAnswer } from '@/home/notices/homeTurns';
import { showAlert } from '@/platform/alert';
import { analyticsClient } from '@/services/analyticsClient';
import { requestTexts } from '@/services/requestTexts';
import { useStoreState } from '@/store/hooks';
import { usePress } from '@/store/usePress';

const pronouns: Record<number, string | undefined> = { [Enums.Gender.FEMALE]: 'she', [Enums.Gender.MALE]: 'he' };

/** A question written for any child, about this one. */
export function replaceString(question: string, { firstName, gender }: Partial<Child>): string {
  return question
    .replaceAll('ChildName', () => firstName ?? '')
    .replaceAll('ChildGender', pronouns[gender ?? 0] ?? 'he/she');
}

/** A photo or video of the entry, and the place that the service has given for it. */
type Unsent = { file: PickedMedia; target?: UploadTarget };

type Options = { question?: string | null; onFinish: () => void; close: () => void };

/** Saves the answer to a question as an entry of the journal. The entry is made once; after that only files are sent. */
export function useJournalAnswer({ question, onFinish, close }: Options) {
  const child = useStoreState(state => state.child);
  const text = replaceString(question ?? '', child);
  const [answer, setAnswer] = useState('');
  const [picked, setPicked] = useState<PickedMedia[]>([]);
  const [unsent, setUnsent] = useState<Unsent[]>();

  const hasBegun = answer !== '' || picked.length > 0;
  useEffect(() => {
    hasBegunAnswer.set(hasBegun);
    return () => hasBegunAnswer.set(false);
  }, [hasBegun]);

  const finish = () => {
    onFinish();
    close();
  };

  const saveEntry = async (): Promise<Unsent[] | void> => {
    const journal = await import('@/journal/screens').catch(() => undefined);
    if (!journal) return showAlert('Error', requestTexts.unreachable);
    const { targets, message, isKept } = await journal.logEntry({
      childId: child.id ?? '',
      description: `${text}\n\n${answer}`,
      date: buildDateToSQLFmt(new Date()),
      isSensitive: false,
      isReviewWithPhysician: false,
      behaviours: [],
      media: picked,
    });
    if (!targets) {
      if (isKept) finish();
      return showAlert('Error', message);
    }
    analyticsClient.track('Thoughtful Thursday: Journal Entry added', { type: 'Click' });
    // From now on the question is answered, whatever becomes of the files.
    onFinish();
    return picked.map((file, index) => ({ file, target: targets.at(index) }));
  };

  const { press: send, busy } = usePress(async () => {
    const files = unsent ?? (await saveEntry());
    if (!files) return;
    const missing = files.length > 0 ? await sendMedia(files) : [];
    if (missing.length > 0) return setUnsent(missing);
    close();
    showAlert('Journal added successfully');
  });

  return {
    text,
    answer,
    setAnswer,
    media: unsent?.map(({ file }) => file) ?? picked,
    picker: {
      fileType: mediaType.ANY,
      setMedia: setPicked,
      removeMultipleMedia: (position: number) => setPicked(picked.filter((_, index) => index !== position)),
    },
    /** The entry exists, and these of its files don't. */
    missing: unsent?.length ?? 0,
    canSend: answer !== '' && !busy,
    busy,
    send,
  };
}

/** Gives back what the service doesn't have. */
async function sendMedia(files: Unsent[]): Promise<Unsent[]> {
  const targets = files.flatMap(({ target }) => target ?? []);
  const { unsent, error } = await sendFiles(
    targets,
    files.map(({ file }) => file),
  );
  const success = error === undefined && unsent.length === 0;
  analyticsClient.track('Thoughtful Thursday: Journal media upload', { type: 'Click', success });
  if (error !== undefined) showAlert('Error', error);
  return files.filter(({ file }) => unsent.includes(file));
}
