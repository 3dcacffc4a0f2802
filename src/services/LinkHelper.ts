import { isOpenable, isWebAddress } from '@/platform/address';
import { showAlert } from '@/platform/alert';
import { isInAppBrowserAvailable, openInAppBrowser } from '@/platform/browser';
import { openSystemLink } from '@/platform/system';
import { Colors } from '@/theme/Colors';

/** Opens a page over the app until it is closed; other links go to the app that the phone has for them. */
export async function openLink(address: string, readerMode = false): Promise<void> {
  if (!isOpenable(address)) return showAlert("Couldn't open the url.");
  try {
    if (isWebAddress(address) && (await isInAppBrowserAvailable())) {
      await openInAppBrowser(address, {
        barColor: Colors.themeGreen,
        controlColor: Colors.white,
        secondaryBarColor: Colors.black,
        readerMode,
      });
    } else {
      await openSystemLink(address);
    }
  } catch (error) {
    showAlert((error as Error).message);
  }
}

function getUrlExtension(address: string): string {
  const [path] = address.split(/[#?]/, 1);
  return path.slice(path.lastIndexOf('.') + 1).trim();
}

/**
 * Fetches a report, in place of the last one of its kind, and shows it in the system's viewer if it is still wanted by
 * then.
 */
export async function openReportOnAndroid(address: string, isWanted: () => boolean): Promise<void> {
  try {
    const { passingFolder, downloadFile, safeFileName, viewFile } = await import('@/platform/files');
    const name = safeFileName(`Report.${getUrlExtension(address)}`);
    const file = await downloadFile(address, `${passingFolder()}/${name}`);
    if (isWanted()) await viewFile(file);
  } catch (error) {
    console.error(error);
  }
}
