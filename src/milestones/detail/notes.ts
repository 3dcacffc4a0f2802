import { saveInTurn } from '@/milestones/answer/saves';
import { detailTexts } from '@/milestones/detail/detailTexts';
import type { MilestonesAPIsAddBehaviourDetailNoteMutation } from '@/milestones/operations/__generated__/MilestonesAPIsAddBehaviourDetailNoteMutation.graphql';
import { addBehaviourDetailNote } from '@/milestones/operations/MilestonesAPIs';
import { showAlert } from '@/platform/alert';
import { storage } from '@/platform/storage';
import { analyticsClient } from '@/services/analyticsClient';
import { sendMutation } from '@/services/GraphqlClient';

type Place = { childId: string; behaviourId: string };
type Note = Place & {
  note: string;
  /** What the service had when the parent wrote it. */
  replaces: readonly string[];
};

type KeptNote = Pick<Note, 'note' | 'replaces'>;

const keyOf = ({ childId, behaviourId }: Place) => `unsentNote ${childId} ${behaviourId}` as const;

async function keptNote(place: Place): Promise<KeptNote | null> {
  const kept = storage.getItem(keyOf(place)).then(text => text && JSON.parse(text));
  return kept.catch(() => null);
}

/**
 * A note from an earlier visit of the page that the service, which has the `stored` one, doesn't have yet. When
 * somebody else has written meanwhile, it holds both texts.
 */
export async function unsentNote(place: Place, stored: string): Promise<string | null> {
  const kept = await keptNote(place);
  if (!kept) return null;
  const { note, replaces } = kept;
  if (note !== stored && replaces.includes(stored)) return note;
  if (!stored.includes(note)) return `${stored}\n\n${note}`;
  // It had arrived, only the answer was lost.
  await forgetUnsentNote(place);
  return null;
}

export async function forgetUnsentNote(place: Place): Promise<void> {
  await storage.removeItem(keyOf(place)).catch(console.error);
}

/** Resolves with whether the device had this very text already: the parent then knows that it waits here. */
async function keep({ note, replaces, ...place }: Note): Promise<boolean> {
  const former = await keptNote(place);
  if (former?.note === note) return true;
  // Nobody knows yet whether the former text has arrived.
  const all = former ? [...replaces, ...former.replaces, former.note] : replaces;
  const kept: KeptNote = { note, replaces: [...new Set(all)] };
  await storage.setItem(keyOf(place), JSON.stringify(kept)).catch(console.error);
  return false;
}

async function send({ note, childId, behaviourId }: Note, isKnown: boolean): Promise<boolean> {
  const place = { childId, behaviourId };
  const { failure } = await sendMutation<MilestonesAPIsAddBehaviourDetailNoteMutation>(addBehaviourDetailNote, {
    ...place,
    note,
  });
  if (failure?.fromService) showAlert('ERROR', failure.message);
  else if (failure && !isKnown) showAlert('ERROR', detailTexts.note.notSent);
  if (failure) return false;
  analyticsClient.track('Milestone Detail: leave a note submitted', { type: 'Click' });
  // A newer text may have taken its place meanwhile.
  if ((await keptNote(place))?.note === note) await forgetUnsentNote(place);
  return true;
}

/** Resolves with whether the service has the note; until then the device keeps a copy. */
export function saveNote(note: Note): Promise<boolean> {
  const kept = keep(note);
  return saveInTurn(note, async () => send(note, await kept));
}
