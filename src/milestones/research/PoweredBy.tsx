/*
 * Shows six research pages one at a time in a layer over the screen, with a progress bar, buttons
 * for back and next, and one to close. The page number is the only state: it picks the page, the
 * labels and the length of the bar. Whether the layer is open is up to the parent, which must
 * clear isModalVisible when it is called back.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, ScrollView, StyleSheet, View } from 'react-native';

import { AnimatableView } from '@/components/animation/AnimatableView';
import { Touchable } from '@/components/button/Touchable';
import { IconComponent } from '@/components/icon/IconComponent';
import { Layer } from '@/components/layer/Layer';
import { PoweredBy1 } from '@/milestones/research/PoweredBy1';
import { PoweredBy2 } from '@/milestones/research/PoweredBy2';
import { PoweredBy3 } from '@/milestones/research/PoweredBy3';
import { PoweredBy4 } from '@/milestones/research/PoweredBy4';
import { PoweredBy5 } from '@/milestones/research/PoweredBy5';
import { PoweredBy6 } from '@/milestones/research/PoweredBy6';
import { useWindowInsets } from '@/platform/edges';
import { Colors } from '@/theme/Colors';
import { widthPixel } from '@/theme/normalize';
import { FONT_SIZE, IconType, OPACITY_ANIMATION } from '@/theme/StyleMetrics';

/**
 * The order here is the reading order, and the length sets the last page and the steps of the bar.
 */
const pages = [PoweredBy1, PoweredBy2, PoweredBy3, PoweredBy4, PoweredBy5, PoweredBy6];

type Props = { isModalVisible?: boolean; updateModalVisible?: () => void };

/** The research behind the milestones, in six short pages. */
export function PoweredBy({ isModalVisible = false, updateModalVisible = () => undefined }: Props) {
  // Closing unmounts the explainer and drops its page number, so it opens at the first page again.
  return isModalVisible ? <Explainer onClose={updateModalVisible} /> : null;
}

function Explainer({ onClose }: { onClose: () => void }) {
  const { top, bottom } = useWindowInsets();
  const [page, setPage] = useState(1);
  const fill = useProgress(page);
  // Pages count from 1 and the list from 0. The two handlers keep the number between 1 and 6, so a
  // page is found each time.
  const Page = pages[page - 1];
  const isLast = page === pages.length;

  // Back on the first page closes the layer, as does next on the last one. The layer's own onBack
  // closes it from any page.
  const handlePrevious = () => (page === 1 ? onClose() : setPage(page - 1));
  const handleNext = () => (isLast ? onClose() : setPage(page + 1));

  // The key on the ScrollView mounts it anew for each page; without it a page would open at the
  // scroll position of the one before.
  return (
    <Layer onBack={onClose} accessibilityLabel="About our research">
      <AnimatableView
        animationConfig={OPACITY_ANIMATION}
        index={-1}
        delay={0}
        style={[styles.page, { paddingTop: top, paddingBottom: bottom }]}
      >
        <View style={styles.header}>
          <Touchable onPress={handlePrevious} accessibilityLabel="Back" style={styles.button}>
            <IconComponent
              type={IconType.Entypo}
              name="chevron-left"
              size={FONT_SIZE.XX_LARGE}
              color={Colors.textPrimary}
            />
          </Touchable>
          <View style={styles.track} accessible accessibilityLabel={`Page ${page} of ${pages.length}`}>
            <Animated.View style={[styles.fill, { width: fill }]} />
          </View>
          <Touchable onPress={onClose} accessibilityLabel="Close" style={styles.button}>
            <IconComponent type={IconType.Entypo} name="cross" size={FONT_SIZE.XX_LARGE} color={Colors.textPrimary} />
          </Touchable>
        </View>
        <ScrollView key={page} contentContainerStyle={styles.content}>
          <Page />
        </ScrollView>
        <Touchable
          onPress={handleNext}
          accessibilityLabel={isLast ? 'Done' : 'Next'}
          style={[styles.next, { bottom: 30 + bottom }, isLast && styles.lastNext]}
        >
          <IconComponent type={IconType.Entypo} name="chevron-right" size={FONT_SIZE.XX_LARGE} color={Colors.white} />
        </Touchable>
      </AnimatableView>
    </Layer>
  );
}

/** The first page has a little progress to show already. */
const progressOf = (page: number) => ((page === 1 ? 1.5 : page) - 1) / (pages.length - 1);

/**
 * Turns the page number into an animated width. Page 1 fills (1.5 - 1) / 5 = 10 % of the bar, page
 * 2 fills 20 % and page 6 all of it.
 */
function useProgress(page: number) {
  // Created once and kept over renders, so each filling starts from where the bar stands. On
  // opening it grows from 0.
  const [progress] = useState(() => new Animated.Value(0));

  useEffect(() => {
    // The native driver can't animate width, so this has to run in JavaScript.
    const filling = Animated.timing(progress, {
      toValue: progressOf(page),
      duration: 500,
      easing: Easing.inOut(Easing.ease),
      useNativeDriver: false,
    });
    filling.start();
    // A quick second tap stops the running animation before the next one starts from the width
    // reached so far.
    return () => filling.stop();
  }, [page]);

  // The width is given in percent of the track, so the track needn't be measured.
  return progress.interpolate({ inputRange: [0, 1], outputRange: ['0%', '100%'] });
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  header: { flexDirection: 'row', alignItems: 'center' },
  button: { width: '20%', height: 56, alignItems: 'center', justifyContent: 'center' },
  track: {
    width: '60%',
    height: 4,
    borderRadius: 2,
    overflow: 'hidden',
    backgroundColor: Colors.borderColor3,
  },
  fill: { height: '100%', borderRadius: 2, backgroundColor: Colors.themeGreen1 },
  /** The last lines can be scrolled clear of the round button. */
  content: { paddingHorizontal: 24, paddingTop: 24, paddingBottom: 112 },
  next: {
    position: 'absolute',
    right: 30,
    width: widthPixel(50),
    height: widthPixel(50),
    borderRadius: 25,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.themeGreen1,
  },
  lastNext: { backgroundColor: Colors.textGrey },
});
