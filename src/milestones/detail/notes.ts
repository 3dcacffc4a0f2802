import { sendAsItStands } from '@/components/milestone/readMilestone';
import { saveInTurn } from '@/components/milestone/saves';
import { detailTexts } from '@/milestones/detail/detailTexts';
import addBehaviourDetailNote, {
  type MilestonesAPIsAddBehaviourDetailNoteMutation,
} from '@/milestones/operations/__generated__/MilestonesAPIsAddBehaviourDetailNoteMutation.graphql';
import { showAlert } from '@/platform/alert';
import { analyticsClient } from '@/services/analyticsClient';
import { sendMutation } from '@/services/GraphqlClient';
import { keptRecords, rememberSession, withStored, type Written } from '@/services/keptRecords';
import { type Outcome, reasonOf } from '@/services/outcome';

type Place = { childId: string; behaviourId: string };
type Note = Place & Written;

const notes = keptRecords<Written>('unsentNote');
const placeOf = ({ childId, behaviourId }: Place) => ({ childId, id: behaviourId });
const keptNote = (place: Place) => notes.read(placeOf(place));

/** A note from an earlier visit of the page that the service, which has the `stored` one, doesn't have yet. */
export async function unsentNote(place: Place, stored: string): Promise<string | null> {
  const kept = await keptNote(place);
  if (!kept) return null;
  const note = withStored(kept, stored);
  if (note !== stored) return note;
  // It had arrived, only the answer was lost.
  await forgetUnsentNote(place);
  return null;
}

export const forgetUnsentNote = (place: Place): Promise<void> => notes.remove(placeOf(place));

/** Resolves with whether the device had this very text already: the parent then knows that it waits here. */
async function keep({ note, replaces, ...place }: Note): Promise<boolean> {
  const former = await keptNote(place);
  if (former?.note === note) return true;
  // Nobody knows yet whether the former text has arrived.
  const all = former ? [...replaces, ...former.replaces, former.note] : replaces;
  await notes.write(placeOf(place), { note, replaces: [...new Set(all)] });
  return false;
}

async function replaceStored({ note, replaces, ...place }: Note): Promise<Outcome<string>> {
  const kept = await keptNote(place);
  return sendAsItStands(place, async ({ note: stored }) => {
    const text = withStored({ note, replaces: kept?.replaces ?? replaces }, stored ?? '');
    const { failure } = await sendMutation<MilestonesAPIsAddBehaviourDetailNoteMutation>(addBehaviourDetailNote, {
      ...place,
      note: text,
    });
    return failure ? { failure } : { data: text };
  });
}

async function send(written: Note, isKnown: boolean, isSameParent: () => Promise<boolean>): Promise<string | null> {
  const { data, failure } = await replaceStored(written);
  if (failure) {
    const isNews = failure.fromService || !isKnown;
    // Who has left the page by logging out finds it here on their return.
    if (isNews && (await isSameParent())) showAlert('ERROR', reasonOf(failure, detailTexts.note.notSent));
    return null;
  }
  analyticsClient.track('Milestone Detail: leave a note submitted', { type: 'Click' });
  await forgetSent(written);
  return data;
}

/** A newer text may have taken its place meanwhile. */
async function forgetSent(sent: Note): Promise<void> {
  if ((await keptNote(sent))?.note === sent.note) await forgetUnsentNote(sent);
}

/** Resolves with the text that the service has now, or null: then the device keeps a copy. */
export function saveNote(note: Note): Promise<string | null> {
  const kept = keep(note);
  const session = rememberSession();
  return saveInTurn(note, async () => send(note, await kept, await session));
}

/** Sends what was kept when the app was closed or without a connection. What fails again goes on waiting. */
export async function sendKeptNotes(): Promise<void> {
  for (const { childId, id: behaviourId } of await notes.places()) {
    const place = { childId, behaviourId };
    await saveInTurn(place, async () => {
      const kept = await keptNote(place);
      if (!kept) return;
      const note = { ...place, ...kept };
      const { failure } = await replaceStored(note);
      if (!failure) await forgetSent(note);
    });
  }
}
