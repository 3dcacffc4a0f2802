/*
 * Renders the scale to static markup and checks the spoken label, without a device or a real
 * drawing.
 */
import { renderToStaticMarkup } from 'react-dom/server';
import { expect, test, vi } from 'vitest';

import { MilestoneProgressBar } from '@/milestones/detail/MilestoneProgressBar';

// Its phone files can't be read here.
vi.mock('react-native-svg', () => ({ default: 'svg', G: 'g', Line: 'line', Rect: 'rect', Text: 'text' }));

// Covers an age of 0, months with days left over, and a missing age, where nothing is drawn and no
// label is found.
test.each([
  [0, 61, 'Half of all children start between birth and 2 months.'],
  [45, 200, 'Half of all children start between 1 months 14 days and 6 months 17 days.'],
  [null, 61, undefined],
])('ages from %s to %s days are a scale that says %s', (start, end, label) => {
  const drawn = renderToStaticMarkup(<MilestoneProgressBar start={start} end={end} />);
  expect(drawn.match(/aria-label="([^"]*)"/)?.[1]).toBe(label);
});
