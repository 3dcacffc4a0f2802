/*
 * Checks with tables of input and expected result how texts, media and taken names become file
 * names.
 */
import { expect, test } from 'vitest';

import { mediaFileName, numberedName, safeFileName } from '@/platform/fileNames';

// Separators turn into dashes before the leading dots do: `../../databases` is first
// `..-..-databases`, then `--..-databases`. The last row keeps 96 letters and the 4 characters of
// `.mp4`, 100 in all.
test.each([
  ['Waving goodbye.mp4', 'Waving goodbye.mp4'],
  ['../../databases/app.db', '--..-databases-app.db'],
  ['C:\\photos\\me.png', 'C--photos-me.png'],
  ['line\nbreak\0.png', 'line-break-.png'],
  ['photo\u202Egnp.exe', 'photo-gnp.exe'],
  ['.hidden', '-hidden'],
  ['..', '-'],
  ['  ', 'file'],
  ['Ben’s første ord 👶.mp4', 'Ben’s første ord 👶.mp4'],
  [`${'a'.repeat(300)}.mp4`, `${'a'.repeat(96)}.mp4`],
])('%j is saved as %j', (text, name) => {
  expect(safeFileName(text)).toBe(name);
});

test.each([
  ['Report.pdf', 'Report (2).pdf'],
  ['archive.tar.gz', 'archive.tar (2).gz'],
  ['no ending', 'no ending (2)'],
])('%j that is taken becomes %j', (name, numbered) => {
  expect(numberedName(name, 2)).toBe(numbered);
});

// The kind loses all but letters and digits before it is joined on: `../../x.sh` gives `xsh`.
test.each([
  ['0.25', 'mp4', '0.25.mp4'],
  ['../Ella', '../../x.sh', '--Ella.xsh'],
  ['Ella', '', 'Ella'],
])('a medium %j of the kind %j is saved as %j', (name, type, expected) => {
  expect(mediaFileName(name, type)).toBe(expected);
});
