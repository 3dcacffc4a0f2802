/*
 * Checks where an address ends up: refused with an alert, shown in the browser over the app, or
 * handed to the system. The platform modules are replaced by mocks, so the tests read the decision
 * from which mock was called and nothing really opens. The last test follows a report from its
 * address to the file name under which it is downloaded and viewed.
 */
import { beforeEach, expect, it, vi } from 'vitest';

import { showAlert } from '@/platform/alert';
import { isInAppBrowserAvailable, openInAppBrowser } from '@/platform/browser';
import { downloadFile, viewFile } from '@/platform/files';
import { openSystemLink } from '@/platform/system';
import { openLink, openReportOnAndroid } from '@/services/LinkHelper';
import { openUrl } from '@/services/share';

vi.mock('@/platform/alert', () => ({ showAlert: vi.fn() }));
vi.mock('@/platform/browser', () => ({ isInAppBrowserAvailable: vi.fn(), openInAppBrowser: vi.fn() }));
vi.mock('@/platform/share', () => ({ openShareSheet: vi.fn() }));
vi.mock('@/platform/system', () => ({ openSystemLink: vi.fn() }));
// The file name helpers stay real, since the report test checks the very name that they produce.
vi.mock('@/platform/files', async () => ({
  ...(await vi.importActual('@/platform/fileNames')),
  passingFolder: () => 'file:///passing',
  downloadFile: vi.fn(async (_url: string, path: string) => path),
  viewFile: vi.fn(),
}));

beforeEach(() => {
  vi.clearAllMocks();
  // Clearing the calls doesn't undo a return value, so the `false` set in a later test would
  // otherwise last.
  vi.mocked(isInAppBrowserAvailable).mockResolvedValue(true);
});

// Capitals, a leading space and a line break inside the scheme are here because URL parsers ignore
// all three: 'java\nscript:' is still a script address to them.
it.each([
  'javascript:alert(1)',
  ' JavaScript:alert(1)',
  'java\nscript:alert(1)',
  'data:text/html,x',
  'file:///etc/hosts',
  'sms:+15551234567?body=yes',
  'market://details?id=a',
  'itms-services://?action=download-manifest',
  'geo:0,0?q=1,2',
])('never opens %j', async address => {
  await openLink(address);
  await openUrl(address);
  expect(vi.mocked(showAlert).mock.calls).toEqual([["Couldn't open the url."], ["Couldn't open the url."]]);
  expect(openInAppBrowser).not.toHaveBeenCalled();
  expect(openSystemLink).not.toHaveBeenCalled();
});

it('opens pages over the app, and leaves the rest to the system', async () => {
  await openLink('https://example.org/a');
  expect(openInAppBrowser).toHaveBeenCalledWith(
    'https://example.org/a',
    expect.objectContaining({ readerMode: false }),
  );
  await openLink('tel:+15551234567');
  vi.mocked(isInAppBrowserAvailable).mockResolvedValue(false);
  await openLink('https://example.org/b');
  expect(vi.mocked(openSystemLink).mock.calls).toEqual([['tel:+15551234567'], ['https://example.org/b']]);
  // The in-app browser is still unavailable at this point, so the page goes to the system, whose
  // error text becomes the alert.
  vi.mocked(openSystemLink).mockRejectedValueOnce(new Error('No app opens this.'));
  await openLink('https://example.org/c');
  expect(showAlert).toHaveBeenCalledWith('No app opens this.');
});

// The extension is what follows the last dot before any '?' or '#': 'pdf' in the first row,
// despite the dot in the signature. The second path has no dot of its own, so the host's counts
// and gives 'example/latest', whose slash becomes a dash in the file name.
it.each([
  ['https://store/reports/mchat.v2.pdf?signature=a.b/c#page', 'Report.pdf'],
  ['https://store.example/latest', 'Report.example-latest'],
])('keeps the report %s in one place', async (address, name) => {
  await openReportOnAndroid(address, () => true);
  expect(downloadFile).toHaveBeenCalledWith(address, `file:///passing/${name}`);
  expect(viewFile).toHaveBeenCalledWith(`file:///passing/${name}`);
});
