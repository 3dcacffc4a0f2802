/*
 * Pins down which screening is picked: right kind, completed, latest, and on a tie the one listed
 * later.
 */
import { expect, test } from 'vitest';

import { latestCompleted } from '@/reports/nextSteps/latestCompleted';

test('a daycare is asked about the last screening of the kind that was finished', () => {
  const screenings = [
    { id: 'older', kind: 3, status: 2, updatedAt: '2026-05-01T10:00:00Z' },
    { id: 'equal, listed later', kind: 3, status: 2, updatedAt: '2026-05-01T10:00:00Z' },
    { id: 'half answered', kind: 3, status: 1, updatedAt: '2026-07-01T10:00:00Z' },
    { id: 'of another kind', kind: 1, status: 2, updatedAt: '2026-08-01T10:00:00Z' },
  ];
  // Newer entries lose by status or kind; of the two equal times the later listed replaces the
  // earlier.
  expect(latestCompleted(screenings, 3)?.id).toBe('equal, listed later');
  expect(latestCompleted(screenings, 2)).toBeUndefined();
});
