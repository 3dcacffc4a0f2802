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

const keptNote = (place: Place): Promise<string | null> => storage.getItem(keyOf(place)).catch(() => null);

/** A note from an earlier visit of the page that the service, which has the `stored` one, doesn't have yet. */
export async function unsentNote(place: Place, stored?: string | null): Promise<string | null> {
  const note = await keptNote(place);
  if (note === null || note !== stored) return note;
  // It had arrived, only the answer was lost.
  await forgetUnsentNote(place);
  return null;
}

export async function forgetUnsentNote(place: Place): Promise<void> {
  await storage.removeItem(keyOf(place)).catch(console.error);
}

/** Resolves with whether the device had this very text already: the parent then knows that it waits here. */
async function keep({ note, ...place }: Note): Promise<boolean> {
  if ((await keptNote(place)) === note) return true;
  await storage.setItem(keyOf(place), note).catch(console.error);
  return false;
}

async function send({ note, ...place }: Note, isKnown: boolean): Promise<boolean> {
  let isSaved = false;
  await mutate<MilestonesAPIsAddBehaviourDetailNoteMutation>({
    mutation: addBehaviourDetailNote,
    input: { ...place, note },
    onSuccess: () => {
      isSaved = true;
      analyticsClient.track('Milestone Detail: leave a note submitted', { type: 'Click' });
    },
    onFailure: (message, fromService) => {
      if (fromService) showAlert('ERROR', message);
      else if (!isKnown) showAlert('ERROR', detailTexts.note.notSent);
    },
  });
  // A newer text may have taken its place meanwhile.
  if (isSaved && (await keptNote(place)) === note) await forgetUnsentNote(place);
  return isSaved;
}

/** Resolves with whether the service has the note; until then the device keeps a copy. */
export function saveNote(note: Note): Promise<boolean> {
  const kept = keep(note);
  return saveInTurn(note, async () => send(note, await kept));
}
