/*
 * Checks which window `windowText` announces and how it words it, against a fixed clock. The rows
 * follow its order of precedence: the open window, then the first one, then the next one, and at
 * last no text.
 */
import { afterAll, beforeAll, expect, it, vi } from 'vitest';

import { type ScreeningWindow, windowText } from './screeningWindow';

beforeAll(() => {
  // Months count from 0, so this is the evening of March 6, 2026. Only `Date` is faked; timers run
  // as usual.
  vi.useFakeTimers({ now: new Date(2026, 2, 6, 21, 30), toFake: ['Date'] });
});
afterAll(() => {
  vi.useRealTimers();
});

/**
 * "None" isn't a day, so these rows pass over the first window and reach the next one.
 */
const none = { firstScreeningDate: 'None', firstScreeningEndDate: 'None' };
const open = { age_bracket: 18, current_start: '2026-01-02', current_end: '2026-04-01' };
const next = { next_age_bracket: 24, next_end_date: '2026-09-30' };
const inTab = { isScreeningTab: true };

// From March 6 to April 5 are 25 days in March and 5 in April, 30 in all, the last distance
// counted down. April 6 is the 31st day and shows the dates.
it.each<[string, Partial<ScreeningWindow>, string | undefined]>([
  [
    'open now, whatever the first window says',
    { isScreeningAvl: true, currentScreeningData: open, firstScreeningDate: '2025-01-01', firstScreeningEndDate: '' },
    '18 Month Questionnaire\nAvailable Jan 02, 2026 - Apr 01, 2026',
  ],
  [
    'the first window before the next one',
    {
      firstScreeningDate: '2026-05-05',
      firstScreeningEndDate: '2026-06-05',
      currentScreeningData: { ...next, next_start_date: '2026-04-02' },
    },
    '18 Month Questionnaire\nAvailable May 05, 2026 - Jun 05, 2026',
  ],
  [
    'in 30 days',
    { ...none, ...inTab, currentScreeningData: { ...next, next_start_date: '2026-04-05' } },
    '24 Month Questionnaire\nAvailable in 30 days!',
  ],
  [
    'in 31 days',
    { ...none, ...inTab, currentScreeningData: { ...next, next_start_date: '2026-04-06' } },
    '24 Month Questionnaire\nAvailable Apr 06, 2026 - Sep 30, 2026',
  ],
  [
    'soon, outside the hub',
    { ...none, currentScreeningData: { ...next, next_start_date: null } },
    '24 Month Questionnaire\nAvailable N/A - Sep 30, 2026',
  ],
  ['after the last one', { ...none, ...inTab, currentScreeningData: open }, undefined],
  ['without a word about a first window', {}, undefined],
])('says when a screening can be taken: %s', (_, given, expected) => {
  // `given` is spread last, so a row can override these defaults.
  expect(windowText({ isScreeningAvl: false, isSwycSec: false, ...given })).toBe(expected);
});
