/*
 * Checks the option sheets as plain data. Each row of the table holds a sheet already built, the
 * title it should have and its pairs of text and source in display order. A second test covers the
 * one kind for which a limited library changes nothing.
 */
import { expect, test } from 'vitest';

import { captureSheet, reportSheet, simpleCaptureSheet } from '@/components/picker/sourceSheets';

/**
 * Names for the `isLimited` argument, so that the rows say which library they mean.
 */
const FULL = false;
const LIMITED = true;

const settings = ['Change Settings', 'settings'];

// The sheets are built while this table is evaluated, before a test runs; that works because the
// builders depend on their arguments alone.
test.each([
  [
    'any media',
    captureSheet('any', FULL),
    'Select a media',
    [['Take a Photo', 'camera'], ['Take a video', 'videoCamera'], ['Camera Roll', 'library'], settings],
  ],
  [
    'video',
    captureSheet('video', FULL),
    'Select a video',
    [['Take a video', 'camera'], ['Camera Roll', 'library'], settings],
  ],
  [
    'video of a limited library',
    captureSheet('video', LIMITED),
    'Select a video',
    [
      ['Take a video', 'camera'],
      ['Choose from memories videos', 'memories'],
      ['Choose from selected videos', 'library'],
      ['Select more videos', 'libraryThenMore'],
      settings,
    ],
  ],
  [
    'simple, any media',
    simpleCaptureSheet('any', LIMITED),
    'Select a media',
    [
      ['Take a Photo', 'camera'],
      ['Take a video', 'videoCamera'],
      ['Choose from media library', 'library'],
    ],
  ],
  [
    'simple, video',
    simpleCaptureSheet('video', FULL),
    'Select a video',
    [
      ['Take a video', 'camera'],
      ['Choose from video library', 'library'],
    ],
  ],
  [
    'simple, video of a limited library',
    simpleCaptureSheet('video', LIMITED),
    'Select a video',
    [['Take a video', 'camera'], ['Choose from video library', 'library'], settings],
  ],
  ['report', reportSheet('Choose media library', FULL), 'Select a media', [['Choose media library', 'library']]],
  [
    'report, limited',
    reportSheet('Choose media library', LIMITED),
    'Select a media',
    [['Choose media library', 'library'], settings],
  ],
])('%s', (_name, sheet, title, choices) => {
  // The comparison includes the order of the choices, which matters because a press comes back as
  // a position in that list.
  expect(sheet).toEqual({ title, choices });
});

// For any media `captureSheet` returns before it looks at `isLimited`, so both calls must give the
// same four choices.
test('any media are offered alike from a full and a limited library', () => {
  expect(captureSheet('any', LIMITED)).toEqual(captureSheet('any', FULL));
});
