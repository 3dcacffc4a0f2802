import type { MilestonesAPIsAddBehaviourDetailNoteMutation } from '../__generated__/MilestonesAPIsAddBehaviourDetailNoteMutation.graphql';
import { detailTexts } from '@/milestones/detail/detailTexts';
import { addBehaviourDetailNote } from '@/milestones/MilestonesAPIs';
import { saveInTurn } from '@/milestones/saves';
import { showAlert } from '@/platform/alert';
import { storage } from '@/platform/storage';
import { analyticsClient } from '@/services/analyticsClient';
import { mutate } from '@/services/GraphqlClient';

type Place = { childId: string; behaviourId: string };
type Note = Place & { note: string };

const keyOf = ({ childId, behaviourId }: Place) => `unsentNote ${childId} ${behaviourId}`;

/** A note that the service doesn't have yet, from an earlier visit of the page. */
export const unsentNote = (place: Place): Promise<string | null> =>
  storage.getItem(keyOf(place)).catch(() => null);

export async function forgetUnsentNote(place: Place): Promise<void> {
  await storage.removeItem(keyOf(place)).catch(console.error);
}

async function send({ note, ...place }: Note): Promise<boolean> {
  let isSaved = false;
  await mutate<MilestonesAPIsAddBehaviourDetailNoteMutation>({
    mutation: addBehaviourDetailNote,
    input: { ...place, note },
    onSuccess: () => {
      isSaved = true;
      analyticsClient.track('Milestone Detail: leave a note submitted', { type: 'Click' });
    },
    onFailure: (message, fromService) => showAlert('ERROR', fromService ? message : detailTexts.note.notSent),
  });
  // A newer text may have taken its place meanwhile.
  if (isSaved && (await unsentNote(place)) === note) await forgetUnsentNote(place);
  return isSaved;
}

/** Resolves with whether the service has the note; until then the device keeps a copy. */
export function saveNote(note: Note): Promise<boolean> {
  const kept = storage.setItem(keyOf(note), note.note).catch(console.error);
  return saveInTurn(note, async () => {
    await kept;
    return send(note);
  });
}
