/*
 * Shows a text or an outside page in a sandboxed iframe that fills its box. A text goes in as
 * srcDoc without leave to run scripts, a page goes in by its address with scripts allowed, and
 * without a text an address that isn't one of the web renders nothing.
 */
import { StyleSheet, View } from 'react-native';

import { isWebAddress } from '@/platform/address';
import type { WebPageProps } from '@/platform/WebPage';

/** An outside page may run its own scripts, but with the app's own origin it would reach the app's storage. */
function sandboxOf(url: string) {
  const isOwn = new URL(url).origin === window.location.origin;
  return `allow-scripts allow-popups allow-presentation${isOwn ? '' : ' allow-same-origin'}`;
}

export function WebPage({ html, url = '', style, accessibilityLabel }: WebPageProps) {
  if (html === undefined && !isWebAddress(url)) return null;
  // The base opens a text's links in a new tab unless they name a target themselves, and the
  // escape flag keeps the sandbox's limits off that tab.
  const content =
    html === undefined
      ? { src: url, sandbox: sandboxOf(url) }
      : { srcDoc: `<base target="_blank">${html}`, sandbox: 'allow-popups allow-popups-to-escape-sandbox' };
  return (
    <View style={[styles.box, style]}>
      <iframe
        title={accessibilityLabel ?? 'Page'}
        {...content}
        allow="fullscreen; encrypted-media; picture-in-picture"
        referrerPolicy="strict-origin-when-cross-origin"
        style={{ border: 0, width: '100%', height: '100%' }}
      />
    </View>
  );
}

const styles = StyleSheet.create({ box: { flex: 1, overflow: 'hidden' } });
