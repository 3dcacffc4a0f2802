/*
 * Shows a tip's title beside its picture on the area's light ground. A title that
 * splitTextIntoTwoParts leaves whole gives one still card, and a longer one becomes two cards in a
 * SnapScroll. A press on the picture or on the second card steps the carousel through its handle.
 * The carousel answers through onMove, which tells presses from swipes for analytics, and through
 * onRest, which stores the page that decides the direction of the next step.
 */
import { type ReactNode, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { ImageIconFiles } from '@/assets/Images';
import { Touchable } from '@/components/button/Touchable';
import { SnapScroll, type SnapScrollHandle } from '@/components/carousel/SnapScroll';
import { IconComponent } from '@/components/icon/IconComponent';
import type { AreaColors } from '@/components/milestone/areas';
import { DefaultText } from '@/components/text/DefaultText';
import { detailTexts } from '@/milestones/detail/detailTexts';
import { splitTextIntoTwoParts } from '@/milestones/detail/splitTextIntoTwoParts';
import { Picture } from '@/platform/Picture';
import { analyticsClient } from '@/services/analyticsClient';
import { Colors } from '@/theme/Colors';
import { FONT_SIZE, IconType } from '@/theme/StyleMetrics';

type Props = { title: string; imageUrl?: string | null; color: AreaColors };

/** "Did you know": a tip's title, which goes on with a swipe where it is long. */
export function TipStrip({ title, imageUrl, color }: Props) {
  // Window and card share this width, so one card fills the strip at a time.
  const { width } = useWindowDimensions();
  const pages = useRef<SnapScrollHandle>(null);
  // A ref rather than state: turn sets it and onMove reads and clears it, and neither needs a new
  // render.
  const isTurned = useRef(false);
  const [page, setPage] = useState(0);
  // The default limit of 76 characters applies; a title within it comes back with an empty text2
  // and isn't pageable.
  const { text1, text2 } = splitTextIntoTwoParts(title);
  // Where the text on the area's fill isn't white, the heading picture takes the normal text
  // colour instead of the area's own.
  const isPale = color.onFill !== Colors.white;
  const isPageable = text2 !== '';

  const turn = () => {
    isTurned.current = true;
    // The page is the one that onRest reported last: from 0 this steps forward by 1, from the
    // second card back by 1.
    pages.current?.step(page === 0 ? 1 : -1);
  };
  const onMove = () => {
    // Only a move without a press before it is tracked. Clearing the flag afterwards lets the next
    // swipe count again.
    if (!isTurned.current) analyticsClient.track('Milestone detail: Scroll-Did you know', { type: 'Click' });
    isTurned.current = false;
  };

  // The cut leaves its space at the end of text1, so "two words " is trimmed to read "two
  // words..." here.
  const beginning = (
    <View style={styles.page}>
      <View style={styles.words}>
        <ImageIconFiles.DID_YOU_KNOW
          width={100}
          height={40}
          fill={isPale ? Colors.textPrimary : color.selectedBgCol}
          accessibilityLabel="Did you know?"
        />
        <DefaultText style={styles.line}>{isPageable ? `${text1.trimEnd()}...` : text1}</DefaultText>
      </View>
      <Turn by={isPageable ? turn : undefined} label={detailTexts.tip.next}>
        <Picture source={{ uri: imageUrl }} style={styles.picture} />
        {isPageable && (
          <View style={[styles.arrow, { backgroundColor: color.selectedBgCol }]}>
            <IconComponent
              type={IconType.MaterialIcons}
              name="arrow-forward"
              size={FONT_SIZE.LARGE}
              color={color.onFill}
            />
          </View>
        )}
      </Turn>
    </View>
  );
  // The whole second card turns back. Its label repeats the text because a label given to a
  // touchable is read out in place of its content.
  const rest = (
    <Touchable onPress={turn} accessibilityLabel={`${text2.trim()} ${detailTexts.tip.previous}`} style={styles.page}>
      <DefaultText style={[styles.words, styles.line]}>{`...${text2.trimStart()}`}</DefaultText>
    </Touchable>
  );

  return (
    <View style={{ backgroundColor: color.bgColor }}>
      {isPageable ? (
        <SnapScroll
          ref={pages}
          entries={[beginning, rest]}
          renderItem={({ item }) => item}
          width={width}
          cardWidth={width}
          onMove={onMove}
          onRest={setPage}
        />
      ) : (
        beginning
      )}
    </View>
  );
}

/**
 * Without a handler the picture sits in a plain View, so a short tip offers nothing to press.
 */
function Turn({ by, label, children }: { by?: () => void; label: string; children: ReactNode }) {
  return by ? (
    <Touchable onPress={by} accessibilityLabel={label}>
      {children}
    </Touchable>
  ) : (
    <View>{children}</View>
  );
}

/**
 * The arrow is a circle, 32 wide with a radius of 16, and stands out 6 beyond the picture's lower
 * right corner.
 */
const styles = StyleSheet.create({
  page: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 16,
  },
  words: { flex: 1, gap: 4 },
  line: { lineHeight: 20 },
  picture: { width: 84, height: 84, borderRadius: 12 },
  arrow: {
    position: 'absolute',
    right: -6,
    bottom: -6,
    width: 32,
    height: 32,
    borderRadius: 16,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
