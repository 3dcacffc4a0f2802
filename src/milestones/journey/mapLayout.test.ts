/*
 * Checks where mapLayout puts the line at the child's age, how far the map is scrolled when it
 * opens, and whether the bracket markers keep clear of the line and its buttons.
 */
import { expect, test } from 'vitest';

import type { Journey } from '@/milestones/journey/buildJourney';
import { mapLayout, ROW_HEIGHT } from '@/milestones/journey/mapLayout';

/**
 * The layout reads only how many rows there are, so eight empty places will do.
 */
const rows: Journey['rows'] = Array.from({ length: 8 });
const journey = (lineIndex: number, present: Journey['present']) => ({ rows, lineIndex, present }) as Journey;

test.each([
  // lineIndex, age, how far the map is scrolled, where the line is
  [0, 30, 0, { top: -70 }],
  [1, 30, ROW_HEIGHT, { top: 300 }],
  [5, 400, 4 * ROW_HEIGHT, { top: 4 * ROW_HEIGHT + 172 }],
  [8, 1829, 7 * ROW_HEIGHT, { top: 7 * ROW_HEIGHT + 172 }],
  [8, 1830, 7 * ROW_HEIGHT, { bottom: 0 }],
  [5, 1830, 4 * ROW_HEIGHT, { bottom: 3 * ROW_HEIGHT }],
])('with %i milestones behind a child of %i days the map opens at the line', (lineIndex, age, opening, line) => {
  expect(mapLayout(journey(lineIndex, null), age)).toMatchObject({ opening, line });
});

test.each([
  ['nothing of the bracket is reached', { first: 5, last: 8 }],
  ['a part of it', { first: 3, last: 8 }],
  ['all of it', { first: 3, last: 4 }],
])('the markers leave room for the line when %s', (_, present) => {
  const { line, markers, shade } = mapLayout(journey(5, present), 400);
  const top = 'top' in line ? line.top : NaN;
  // With the line at 1592 the buttons reach down to 1730. The opening marker for row 5 (1567) ends
  // at 1589, and the closing one for row 4 (1731) starts at 1735.
  const withThreeButtons = { top, bottom: top + 138 };
  for (const marker of [markers!.opening, markers!.closing]) {
    expect(marker + 22 <= withThreeButtons.top || marker + 4 >= withThreeButtons.bottom).toBe(true);
  }
  expect(shade.top).toBeLessThan(top);
  expect(shade.bottom).toBeGreaterThan(top);
});
