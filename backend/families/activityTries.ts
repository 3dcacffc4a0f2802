/*
 * Records the activities a family has kept as favourites and those it has tried with one child.
 * The short ids of the table get their prefix on the way into the records, and a clip is attached
 * to the first try.
 */
import type { ActivityId } from '../content/activities';
import type { Child } from '../records/children';
import { newId, type State } from '../records/state';
import { newTry } from '../subjects/library/activityTries';
import { addClip } from './clips';

const ID_PREFIX = 'DevelopmentalActivityType-';
const [tooEasy, perfect, tooHard] = [0, 1, 2];

interface Tries {
  kept: ActivityId[];
  /**
   * Null means tried but not rated, which differs from 0, the rating for too easy.
   */
  tried: Partial<Record<ActivityId, number | null>>;
}

/** For a toddler of twenty months */
const ofToddler: Tries = {
  kept: ['naming-walk', 'tape-road', 'pour-and-fill', 'washing-the-car', 'telephone-banana', 'foam-hats'],
  tried: {
    'kitchen-band': perfect,
    'sock-rain': perfect,
    'box-with-a-view': tooEasy,
    'flour-tray': tooHard,
    'marching-band': null,
  },
};

/** What a family has kept and tried with one child; the first try is on film */
export function recordTries(child: Child, userId: string, state: State, now: Date): void {
  const updatedAt = now.toISOString();
  state.favourites.push({
    id: newId(state, 'FavouriteType'),
    childId: child.id,
    contentIds: ofToddler.kept.map(id => ID_PREFIX + id),
    createdAt: updatedAt,
    updatedAt,
  });
  // All tries are created, though only the first is needed afterwards. Entries keep the order they
  // are written in, so the film goes to 'kitchen-band'; putting another activity on top moves it.
  const [first] = Object.entries(ofToddler.tried).map(([id, rating]) =>
    newTry(state, { childId: child.id, activityId: ID_PREFIX + id, isDone: true, rating }),
  );
  addClip({ ownerId: first.id, userId, childId: child.id, createdAt: updatedAt }, state);
}
