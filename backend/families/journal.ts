/*
 * Writes journal entries from the stock of moments. `writeJournal` dates them by the child's age,
 * `fillJournal` pads existing journals with one entry a day, and both go through `write`, which
 * adds drawings, mood and clips.
 */
import { moments, type Moment } from '../content/moments';
import { scenePath } from '../content/scenes';
import type { Child, Day } from '../records/children';
import { newId, type State } from '../records/state';
import { ageInDays, DAY_MS, dayOfAge } from '../subjects/ages';
import { newEntry } from '../subjects/journal/entries';
import { addClip } from './clips';

/**
 * The average month, 365.25 / 12 days.
 */
const DAYS_A_MONTH = 30.4375;
const YEARS = 2;
/** Most moments worth a line are good ones */
const moods = [2, 1, 2, 3, 1, 2, 4, 1];

/** What the parents have written down in the last two years, in turn but mostly the first of them */
export function writeJournal(child: Child, parents: string[], state: State, now: Date): void {
  const age = ageInDays(child, now) / DAYS_A_MONTH;
  // For a child of 30 months this keeps the moments after 6 and before 30 months, so no entry lies
  // in the future.
  const lately = moments.filter(({ months }) => months < age && months > age - YEARS * 12);
  for (const [index, moment] of lately.entries()) {
    // Entries 3, 7, 11 and so on go to the second parent, so `parents` needs two ids once there
    // are four moments.
    const userId = parents[index % 4 === 3 ? 1 : 0];
    write(moment, child, userId, dayOfAge(child, Math.floor(moment.months * DAYS_A_MONTH)), state);
  }
}

/** Adds entries to each journal until it has so many, one for each day back from today */
export function fillJournal(count: number, state: State, now: Date): void {
  for (const child of state.children) {
    const written = state.journal.filter(({ childId }) => childId === child.id);
    // `written` is a snapshot and doesn't grow with the new entries: with 500 wanted and 20 there,
    // the loop adds 480. An empty journal stays empty, as there is no author to take over.
    for (let index = 0; written.length > 0 && index < count - written.length; index += 1) {
      const day = new Date(now.getTime() - index * DAY_MS).toISOString().slice(0, 10);
      write(moments[index % moments.length], child, written[0].userId, day, state);
    }
  }
}

function write(moment: Moment, { id: childId }: Child, userId: string, date: Day, state: State): void {
  const createdAt = `${date}T19:10:00.000Z`;
  // The ids are made up front because the clips at the end need them as owners.
  const essentials = moment.essential ? [{ id: newId(state, 'EssentialType'), text: moment.essential }] : [];
  const entry = newEntry(state, {
    childId,
    userId,
    date,
    description: moment.text,
    scenes: (moment.pictures ?? []).map(([ground, ...drawings]) => ({
      id: newId(state, 'UploadType'),
      path: scenePath(ground, ...drawings),
    })),
    isReviewWithPhysician: /\bask\b/i.test(moment.text),
    essentials,
    emotions: moods[state.journal.length % moods.length],
    createdAt,
  });
  const place = { userId, childId, createdAt };
  if (moment.hasClip) addClip({ ...place, ownerId: entry.id }, state);
  for (const { id } of essentials) addClip({ ...place, ownerId: id }, state);
}
