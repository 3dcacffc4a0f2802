/*
 * Looks up and adds the records of activities a child has tried; newTry doesn't look for an
 * earlier record, so callers ask tryOf first.
 */
import type { ActivityTry } from '../../records/library';
import { newId } from '../../records/state';
import { ownChild, type Context } from '../context';

export function tryOf(activityId: string, childId: string, context: Context): ActivityTry | undefined {
  const { id } = ownChild(childId, context);
  return context.state.activityTries.find(known => known.childId === id && known.activityId === activityId);
}

export function newTry(state: Context['state'], given: Omit<ActivityTry, 'id'>): ActivityTry {
  const added = { id: newId(state, 'ActivityTryType'), ...given };
  state.activityTries.push(added);
  // The same object that was stored, so later changes to it land in the state.
  return added;
}
