import * as WebBrowser from 'expo-web-browser';

import { isWebAddress } from '@/platform/address';
import { listenToAppState } from '@/platform/appState';
import { withoutLayers } from '@/platform/layerTurns';
import { isIos } from '@/platform/system';

export type InAppBrowserSettings = {
  barColor?: string;
  /** iOS: the colour of the bar's controls */
  controlColor?: string;
  /** Android: the colour of the second bar */
  secondaryBarColor?: string;
  /** iOS: opens the page as a plain text to read, where the page allows it */
  readerMode?: boolean;
};

export async function isInAppBrowserAvailable(): Promise<boolean> {
  return isIos || (await WebBrowser.getCustomTabsSupportingBrowsersAsync()).browserPackages.length > 0;
}

/** Resolves when the user has closed the page. Only opens pages of the web. */
export async function openInAppBrowser(url: string, settings: InAppBrowserSettings = {}): Promise<void> {
  if (!isWebAddress(url)) throw new Error('This link can’t be opened.');
  const page = WebBrowser.openBrowserAsync(url, {
    toolbarColor: settings.barColor,
    controlsColor: settings.controlColor,
    secondaryToolbarColor: settings.secondaryBarColor,
    readerMode: settings.readerMode,
    dismissButtonStyle: 'done',
    presentationStyle: WebBrowser.WebBrowserPresentationStyle.FULL_SCREEN,
    enableBarCollapsing: true,
    showTitle: true,
    enableDefaultShareMenuItem: true,
  });
  const { type } = await withoutLayers(page);
  // Android answers as soon as the page is up.
  if (type === WebBrowser.WebBrowserResultType.OPENED) await returnToApp();
}

function returnToApp(): Promise<void> {
  return new Promise(resolve => {
    const stop = listenToAppState(state => {
      if (state !== 'active') return;
      stop();
      resolve();
    });
  });
}
