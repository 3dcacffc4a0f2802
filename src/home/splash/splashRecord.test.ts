/*
 * Tests the rules of the splash record by playing a series of days through it. `open` reads the
 * record, takes or fetches an item and saves what is left, and writes down one sign a day: 1 and 2
 * for the two looks, a dash for nothing.
 */
import { expect, test } from 'vitest';

import { afterShowing, nextSplash, readRecord } from '@/home/splash/splashRecord';

/**
 * It must not be empty, since empty data counts as nothing to show.
 */
const content = { id: 'content' };

/** Opens the app on these days, one after the other, and tells which look the parent sees. */
function open(days: string[], { finishes = false, fetched = 1 } = {}) {
  // The record goes from one day to the next as text, so each step also tests that it can be read
  // back.
  let text: string | null = null;
  const shown = days.map(day => {
    const { item, toFetch } = nextSplash(readRecord(text), day);
    const next = item ?? (toFetch && { data: content, count: fetched, ...toFetch });
    if (!next) return '-';
    text = JSON.stringify(afterShowing(readRecord(text), day, next, finishes));
    return next.screen ? '1' : '2';
  });
  // Without a record the first day has something to fetch, so `text` is set once a single day was
  // opened.
  return { shown: shown.join(' '), record: JSON.parse(text!) };
}

const thursday = 'Thursday';

// On two Saturdays, the first one uses up its showing and turns the look of its group to 2. Sunday
// belongs to another group, so it gives Saturday's group a new showing but keeps that look. The
// second Saturday shows 2 and turns it back, which is why Monday, of the same group, shows 1.
test.each([
  { when: 'twice on a Monday', days: ['Monday', 'Monday'], shown: '1 -' },
  { when: 'on a Thursday', days: [thursday, thursday, thursday, thursday], fetched: 3, shown: '1 1 1 -' },
  { when: 'after the question was answered', days: [thursday, thursday], fetched: 3, finishes: true, shown: '1 -' },
  { when: 'on Wednesday, after Sunday alone', days: ['Sunday', 'Wednesday'], shown: '1 -' },
  { when: 'on Wednesday, after Sunday and a tip', days: ['Sunday', 'Tuesday', 'Wednesday'], shown: '1 1 2' },
  { when: 'on two Saturdays', days: ['Saturday', 'Sunday', 'Saturday', 'Sunday', 'Monday'], shown: '1 1 2 2 1' },
])('opened $when', ({ days, shown, ...how }) => {
  expect(open(days, how).shown).toBe(shown);
});

test('the record after the first start on a Monday', () => {
  const untouched = { data: {}, count: 1, screen: true };
  expect(open(['Monday']).record).toEqual({
    '[Sunday,Wednesday]': untouched,
    '[Tuesday]': untouched,
    '[Saturday,Monday]': { data: content, count: 0, screen: true },
    '[Thursday]': untouched,
    '[Friday]': untouched,
  });
});

// The first two texts fail to parse; the other two parse but have no counts.
test.each(['', '{', '{}', 'null'])('a record that reads %j counts as none', text => {
  expect(nextSplash(readRecord(text), 'Friday')).toEqual({ toFetch: { screen: true } });
});
