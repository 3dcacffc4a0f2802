/*
 * Keeps the answer to a question while it is written and turns it into a journal entry. The text
 * and the picked media are local state, and `hasBegunAnswer` tells code outside the page whether
 * there is any of it. Sending goes in a fixed order: load the journal's code, log the entry, close
 * the page, then upload the files under the new entry's id. A refused answer leaves the page open
 * with all that was entered, while a failed upload can only bring an alert.
 */
import { useEffect, useState } from 'react';

import { Enums } from '@/common/Enums';
import { mediaType } from '@/common/mediaType';
import type { Child, PickedMedia } from '@/common/types';
import { buildDateToSQLFmt } from '@/common/utils/dates';
import { hasBegunAnswer } from '@/home/notices/homeTurns';
import { showAlert } from '@/platform/alert';
import { analyticsClient } from '@/services/analyticsClient';
import type { Failure } from '@/services/outcome';
import { requestTexts } from '@/services/requestTexts';
import { useStoreState } from '@/store/hooks';
import { usePress } from '@/store/usePress';

const pronouns: Record<number, string | undefined> = { [Enums.Gender.FEMALE]: 'she', [Enums.Gender.MALE]: 'he' };

/** A question written for any child, about this one. */
export function replaceString(question: string, { firstName, gender }: Partial<Child>): string {
  // The name is put in by a function because `replaceAll` gives `$` a special meaning in a
  // replacement string. The pronouns are fixed words without one.
  return question
    .replaceAll('ChildName', () => firstName ?? '')
    .replaceAll('ChildGender', pronouns[gender ?? 0] ?? 'he/she');
}

/**
 * The journal's code is loaded only on sending. A failed load becomes undefined, which `send`
 * reports as unreachable.
 */
const loadJournal = () => import('@/journal/screens').catch(() => undefined);

type Options = { question?: string | null; onFinish: () => void; close: () => void };

/** Saves the answer to a question as an entry of the journal, whose photos and videos are sent when the page has closed. */
export function useJournalAnswer({ question, onFinish, close }: Options) {
  const child = useStoreState(state => state.child);
  const text = replaceString(question ?? '', child);
  const [answer, setAnswer] = useState('');
  const [picked, setPicked] = useState<PickedMedia[]>([]);

  const hasBegun = answer !== '' || picked.length > 0;
  // The cleanup also runs when the page goes away, so an abandoned answer doesn't leave the flag
  // set.
  useEffect(() => {
    hasBegunAnswer.set(hasBegun);
    return () => hasBegunAnswer.set(false);
  }, [hasBegun]);

  const finish = () => {
    onFinish();
    close();
  };

  const { press: send, busy } = usePress(async () => {
    const journal = await loadJournal();
    if (!journal) return showAlert('Error', requestTexts.unreachable);
    const childId = child.id ?? '';
    const { journalId, targets, message, isKept } = await journal.logEntry({
      childId,
      description: `${text}\n\n${answer}`,
      date: buildDateToSQLFmt(new Date()),
      isSensitive: false,
      isReviewWithPhysician: false,
      behaviours: [],
      media: picked,
    });
    // No id means that there is no entry to attach files to. An answer kept on the phone still
    // ends the question, and any other failure leaves the page open for another try; both show the
    // message.
    if (!journalId) {
      if (isKept) finish();
      return showAlert('Error', message);
    }
    analyticsClient.track('Thoughtful Thursday: Journal Entry added', { type: 'Click' });
    finish();
    showAlert('Journal added successfully');
    // The page is closed by now, but this function still holds the `picked` and `childId` it began
    // with, so the upload needs nothing from the page. It isn't awaited, which lets the press end
    // at once.
    if (picked.length > 0)
      void sendMedia(() => journal.sendEntryFiles({ childId, id: journalId }, picked, targets ?? []));
  });

  return {
    text,
    answer,
    setAnswer,
    media: picked,
    picker: {
      fileType: mediaType.ANY,
      setMedia: setPicked,
      // Goes by position, counted from 0, so a picture picked twice loses one copy: removing 1
      // from a, b, a leaves a, a.
      removeMultipleMedia: (position: number) => setPicked(picked.filter((_, index) => index !== position)),
    },
    canSend: answer !== '' && !busy,
    busy,
    send,
  };
}

/** What doesn't arrive waits in the entry. */
async function sendMedia(send: () => Promise<Failure | undefined>) {
  // A failure comes back as a value, and undefined means that the files were sent.
  const failure = await send();
  analyticsClient.track('Thoughtful Thursday: Journal media upload', { type: 'Click', success: !failure });
  if (failure) showAlert('Error', failure.message);
}
