/*
 * Pins down the small pure functions behind the milestone page: where the age marker stands, how
 * an age is worded, where a long title is cut and which colour an answer gets. The tables hold the
 * edges of each rule, so a changed comparison or limit shows up here.
 */
import { expect, test } from 'vitest';

import { ageLabel, progressMapper } from '@/milestones/detail/ageScale';
import { splitTextIntoTwoParts } from '@/milestones/detail/splitTextIntoTwoParts';
import { getColorAccordingToStatus } from '@/milestones/statusColor';

// The band of 70 days has sevenths of 10 days. Day 121 is below 130 and gets the first step; day
// 130 is no longer below it and gets the second. NaN fails each comparison and ends as undefined.
test.each([
  [119, -10],
  [120, 0],
  [121, 21.25],
  [130, 42.5],
  [135, 42.5],
  [179, 127.5],
  [180, 160],
  [185, 160],
  [190, 170],
  [191, 180],
  [NaN, undefined],
])('between 120 and 190 days, the marker of %s days stands at %s', (age, offset) => {
  expect(progressMapper(120, age, 190)).toBe(offset);
});

// The three leading spaces belong to the expected label wherever it has a single part.
test.each([
  ['', ''],
  [undefined, ''],
  [0, ''],
  [30, '   30d'],
  [31, '   1m'],
  [45, '1m 14d'],
  [61, '   2m'],
  [200, '6m 17d'],
] as const)('the label of %s days is "%s"', (age, label) => {
  expect(ageLabel(age)).toBe(label);
});

// With a limit of 10, "one twothree" is first cut inside its second word and then goes back to the
// space. "onetwothree four" has no space in its first ten characters, so the hard cut stays.
test('a long title is cut between words where it has any', () => {
  const split = (text: string) => Object.values(splitTextIntoTwoParts(text, 10));
  expect(split('ten digits')).toEqual(['ten digits', '']);
  expect(split('two words here')).toEqual(['two words ', 'here']);
  expect(split('one twothree')).toEqual(['one ', 'twothree']);
  expect(split('onetwothree four')).toEqual(['onetwothre', 'e four']);
  expect(split('exactlyten more')).toEqual(['exactlyten', ' more']);
});

// An overdueKind of 0 and a missing one differ: status 3 is green with the first and red with the
// second.
test('an answer that came late is red, whatever it is', () => {
  const [red, orange, green, grey] = ['#9A2538', '#DF731E', '#2D6973', '#E5E5EA'];
  expect(getColorAccordingToStatus({ status: 2, overdueKind: 1 })).toBe(red);
  expect(getColorAccordingToStatus({ status: 3, overdueKind: 3 })).toBe(red);
  expect(getColorAccordingToStatus({ status: 2, overdueKind: 2 })).toBe(orange);
  expect(getColorAccordingToStatus({ status: 3, overdueKind: 0 })).toBe(green);
  expect(getColorAccordingToStatus({ status: 0, overdueKind: 0 })).toBe(grey);
  expect(getColorAccordingToStatus({ status: 3 })).toBe(red);
});
