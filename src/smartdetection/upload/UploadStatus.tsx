/*
 * Derives a strip of text and the sheet behind it from the selected child's videos in the shared
 * outbox. The flags are worked out anew on each render, and the only state kept here is whether
 * the sheet is open. Pressing the strip sets it, and closing the sheet clears it.
 */
import { useState } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import type { GraphQLTaggedNode } from 'relay-runtime';

import { Touchable } from '@/components/button/Touchable';
import { DefaultText } from '@/components/text/DefaultText';
import { useTouchPause } from '@/platform/useTouchPause';
import { smartTexts } from '@/smartdetection/smartTexts';
import { useSmartUploads } from '@/smartdetection/upload/smartUploads';
import { SmartUploadSheet } from '@/smartdetection/upload/SmartUploadSheet';
import { useStoreState } from '@/store/hooks';
import { Colors } from '@/theme/Colors';

const texts = smartTexts.upload;

/** How an upload is getting on that was left to itself, or what it couldn't send. A press opens it again. */
export function UploadStatus({ mutation }: { mutation?: GraphQLTaggedNode }) {
  const videos = useSmartUploads(useStoreState(state => state.child.id));
  const [isOpen, setOpen] = useState(false);
  const isSending = videos.some(video => video.isSending);
  const arrived = videos.filter(({ uploadId }) => uploadId).length;
  const hasFailed = videos.some(video => video.hasFailed || video.uploadId);
  // Videos that are merely picked, with no sending, failure or upload id among them, show no
  // strip.
  const isShown = isSending || hasFailed;
  // What lies below moves when it comes and goes.
  useTouchPause(isShown);
  // Sending wins over failure. Once it has ended with one of three videos arrived, the text speaks
  // of the 2 that are left.
  const text = isSending
    ? texts.underWay(arrived, videos.length)
    : `${texts.notAllSent(videos.length - arrived)} ${texts.sendAgain}`;

  // The sheet is rendered outside the condition, so it stays open when the strip disappears
  // beneath it.
  return (
    <>
      {isShown && (
        <Touchable onPress={() => setOpen(true)} accessibilityLabel={text} style={styles.strip}>
          {isSending && <ActivityIndicator size="small" color={Colors.themeGreen1} />}
          <DefaultText style={styles.text}>{text}</DefaultText>
        </Touchable>
      )}
      <SmartUploadSheet open={isOpen} onClose={() => setOpen(false)} screenName="current" mutation={mutation} />
    </>
  );
}

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 48,
    paddingHorizontal: 16,
    paddingVertical: 10,
    backgroundColor: Colors.flashMessageBg,
  },
  text: { flex: 1, lineHeight: 18 },
});
