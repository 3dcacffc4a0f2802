/*
 * Shows the slides in a horizontal scroll view that moves by hand or by timer. Both ways end in
 * onScroll, which works out the slide in view and reports it through onChange. The parent keeps
 * that index and passes it back as current, which marks the dot and starts the next wait.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { AccessibilityInfo, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import type { LandingSlide } from '@/auth/landingSlides';
import { DefaultText } from '@/components/DefaultText';
import { Picture } from '@/components/Picture';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

/**
 * In milliseconds, counted anew from each change of slide.
 */
const SLIDE_TIME = 8000;

type Props = {
  /**
   * Must hold at least one slide, since the copy at the end reads slides[0].
   */
  slides: readonly LandingSlide[];
  /** The slides move on by themselves while the screen is in front. */
  isMoving: boolean;
  /**
   * Kept by the parent; the carousel only asks for a change through onChange.
   */
  current: number;
  onChange: (index: number) => void;
};

/**
 * One slide at a time, on the plain scroll view: the shared carousel's libraries would double the script of the
 * first screen. The first slide stands once more at the end, so that the round goes on in one direction.
 */
export function LandingCarousel({ slides, isMoving, current, onChange }: Props) {
  const { width } = useWindowDimensions();
  const scroller = useRef<ScrollView>(null);
  const [isStill, setStill] = useState(false);

  // Slide n begins at n times the window width. The index may equal slides.length, which is the
  // copy of the first slide.
  const goTo = (index: number, animated: boolean) => scroller.current?.scrollTo({ x: index * width, animated });

  const onScroll = (x: number) => {
    // With three slides of width 400, x = 700 gives slide 2. From x = 1000 on the quotient rounds
    // to 3, and 3 % 3 marks the first dot while the copy is still sliding in.
    const index = Math.round(x / width) % slides.length;
    if (index !== current) onChange(index);
    // Waits until the copy fills the view, at x = 1200 in that example, then jumps without
    // animation to the identical first slide.
    if (x >= slides.length * width) goTo(0, false);
  };

  useEffect(() => {
    // The answer comes later; if it is yes, the timer already running is cleared by the effect
    // below.
    void AccessibilityInfo.isReduceMotionEnabled().then(setStill);
  }, []);

  // Reads the latest current and width when the timer fires, so a new width does not restart the
  // wait.
  const moveOn = useEffectEvent(() => goTo(current + 1, true));
  useEffect(() => {
    if (!isMoving || isStill) return;
    // One shot, not an interval: a swipe changes current, and the new slide gets its full time.
    const timer = setTimeout(() => moveOn(), SLIDE_TIME);
    return () => clearTimeout(timer);
  }, [current, isMoving, isStill]);

  return (
    <View style={styles.carousel}>
      <ScrollView
        ref={scroller}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={event => onScroll(event.nativeEvent.contentOffset.x)}
      >
        {slides.map(slide => (
          <Slide key={slide.id} slide={slide} width={width} />
        ))}
        <View aria-hidden importantForAccessibility="no-hide-descendants">
          <Slide slide={slides[0]} width={width} />
        </View>
      </ScrollView>
      <View style={styles.dots} aria-hidden>
        {slides.map((slide, index) => (
          <View key={slide.id} style={[styles.dot, index === current && styles.currentDot]} />
        ))}
      </View>
    </View>
  );
}

/**
 * The width must be that of the window, or paging and the index in onScroll would drift apart.
 */
function Slide({ slide, width }: { slide: LandingSlide; width: number }) {
  return (
    <View style={[styles.slide, { width }]}>
      <DefaultText type={FONT_TYPE.BOLD} style={styles.heading}>
        {slide.heading}
      </DefaultText>
      <Picture source={slide.picture} style={styles.picture} resizeMode="contain" />
      <DefaultText type={FONT_TYPE.BOLD} style={styles.title}>
        {slide.title}
      </DefaultText>
      <DefaultText type={FONT_TYPE.REGULAR} style={styles.text}>
        {slide.text}
      </DefaultText>
    </View>
  );
}

const styles = StyleSheet.create({
  carousel: { flexGrow: 1, flexShrink: 0, flexBasis: 'auto' },
  slide: { flexGrow: 1, alignItems: 'center', paddingHorizontal: 32, paddingTop: 24 },
  heading: { fontSize: FONT_SIZE.XX_LARGE, color: Colors.themeGreen1, textAlign: 'center', minHeight: 30 },
  picture: { flex: 1, width: '100%', minHeight: 140, marginVertical: 16 },
  title: { fontSize: FONT_SIZE.X_LARGE, textAlign: 'center' },
  text: { fontSize: FONT_SIZE.LARGE, lineHeight: 22, color: Colors.textCol, textAlign: 'center', marginTop: 8 },
  dots: { flexDirection: 'row', justifyContent: 'center', gap: 8, paddingVertical: 16 },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: Colors.themeLightGray2 },
  currentDot: { width: 24, backgroundColor: Colors.themeGreen },
});
