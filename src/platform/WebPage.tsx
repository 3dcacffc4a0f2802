import type { StyleProp, ViewStyle } from 'react-native';
import { WebView } from 'react-native-webview';

import { isWebAddress } from '@/platform/address';
import { openSystemLink } from '@/platform/system';

/** Either a text in markup, whose scripts never run, or the address of an outside page. */
export type WebPageProps = {
  html?: string;
  url?: string;
  style?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
  /** Told when a video of an outside page is paused; on phones only. */
  onVideoPause?: () => void;
};

/** Media events don't rise from their element, but the document sees them on their way down. */
const tellPauses = `document.addEventListener('pause', () => window.ReactNativeWebView.postMessage('pause'), true); true;`;

/** Video services refuse to play for a page that doesn't say where it is shown. */
const SHOWN_IN = 'https://com.rarerodud.vadezo';

export function WebPage({ html, url = '', style, accessibilityLabel, onVideoPause }: WebPageProps) {
  if (html === undefined && !isWebAddress(url)) return null;

  /** A page may lead to other pages. What a text links to, and what is no page, opens outside if at all. */
  const mayLoad = (address: string) => {
    if (address.startsWith('about:') || (html === undefined && isWebAddress(address))) return true;
    openSystemLink(address).catch(() => undefined);
    return false;
  };

  return (
    <WebView
      style={style}
      accessibilityLabel={accessibilityLabel}
      source={html === undefined ? { uri: url, headers: { Referer: SHOWN_IN } } : { html }}
      javaScriptEnabled={html === undefined}
      injectedJavaScript={onVideoPause && tellPauses}
      onMessage={onVideoPause && (() => onVideoPause())}
      allowFileAccess={false}
      allowsInlineMediaPlayback
      allowsFullscreenVideo
      setSupportMultipleWindows={false}
      // The library would hand every address outside its list to the system, whatever it is.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={request => mayLoad(request.url)}
    />
  );
}
