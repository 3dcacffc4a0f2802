/*
 * Shows the strip at the foot of a card with one kind of help. A tip wins over an activity where
 * the data has both: it unfolds inside the strip, while an activity opens in ActivitySheet. One
 * state drives both kinds, and a press on the header switches it. The caller has to make sure that
 * there is a tip or an activity, since the header is drawn in any case.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { HomeShortcutImages, ImagesFile } from '@/assets/Images';
import { Touchable } from '@/components/button/Touchable';
import { ChevronIcon } from '@/components/icon/ChevronIcon';
import { lazyScreen } from '@/components/navigation/lazyScreen';
import { DefaultText } from '@/components/text/DefaultText';
import { Picture } from '@/platform/Picture';
import { smartTexts } from '@/smartdetection/smartTexts';
import type { Suggestion } from '@/smartdetection/types';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

/**
 * Importing on demand keeps the library's screens out of what this card itself imports at the
 * start.
 */
const ActivitySheet = lazyScreen(
  () => import('@/library/screens').then(m => m.ActivitySheet),
  () => null,
);

const texts = smartTexts.tip;

/** What helps a child towards a milestone: a tip that unfolds, or else an activity in a sheet. */
export function MilestoneTip({ data }: { data: Suggestion }) {
  const { tip, relatedActivity, ageGroup } = data;
  // The library is loaded for who wants to read on.
  const [state, setState] = useState<'untouched' | 'open' | 'closed'>('untouched');
  // Presses lead from untouched to open, to closed and to open again. Untouched differs from
  // closed only for the activity: its sheet isn't rendered before the first press, but stays
  // rendered once closed, with open set to false.
  const isOpen = state === 'open';
  const title = tip ? texts.tip : texts.activity;

  // Only a tip reports itself as expanded or not, and only a tip has the chevron, because an
  // activity doesn't unfold within the strip.
  return (
    <View style={styles.strip}>
      <Touchable
        onPress={() => setState(isOpen ? 'closed' : 'open')}
        accessibilityLabel={title}
        aria-expanded={tip ? isOpen : undefined}
        style={styles.header}
      >
        <Picture
          source={tip ? ImagesFile.Milestone.TIP : HomeShortcutImages.BLOCKS}
          tintColor={Colors.textCol}
          resizeMode="contain"
          style={tip ? styles.bulb : styles.blocks}
        />
        <DefaultText style={styles.title}>{title}</DefaultText>
        {tip ? <ChevronIcon collapsed={!isOpen} /> : null}
      </Touchable>
      {tip
        ? isOpen && (
            <>
              <View style={styles.line} />
              <DefaultText type={FONT_TYPE.REGULAR} size={FONT_SIZE.SMALL} color={Colors.textCol} style={styles.text}>
                {tip}
              </DefaultText>
            </>
          )
        : relatedActivity &&
          state !== 'untouched' && (
            <ActivitySheet
              activity={relatedActivity}
              ageGroup={ageGroup?.ageGroup}
              open={isOpen}
              onClose={() => setState('closed')}
            />
          )}
    </View>
  );
}

const styles = StyleSheet.create({
  strip: {
    padding: 12,
    borderTopWidth: 1,
    borderTopColor: Colors.textSecondary,
    borderBottomLeftRadius: 10,
    borderBottomRightRadius: 10,
    backgroundColor: Colors.borderColor2,
  },
  header: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 32 },
  title: { flex: 1 },
  bulb: { width: 20, height: 20 },
  blocks: { width: 30, height: 30 },
  line: { height: 1, marginVertical: 12, backgroundColor: Colors.borderColor },
  text: { lineHeight: 20 },
});
