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
      onShouldStartLoadWithRequest={request => {
        if (html === undefined || request.url === 'about:blank') return true;
        openSystemLink(request.url).catch(() => undefined);
        return false;
      }}
    />
  );
}
