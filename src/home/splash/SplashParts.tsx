/*
 * Gives the splash cards their common look, so that headings, pictures, buttons and edges match
 * from one day to the next. Nothing here keeps state: the cards pass in texts, handlers and
 * styles, and get back plain views. Pictures fill the box that the card's style gives them, and
 * the drawn lines stretch to the width of their place at a fixed height.
 */
import type { ReactNode } from 'react';
import { type ImageStyle, ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import { HomeShortcutImages } from '@/assets/Images';
import type { PictureSource } from '@/assets/picture';
import { ButtonPrimary } from '@/components/button/ButtonPrimary';
import { DefaultText } from '@/components/text/DefaultText';
import { Picture } from '@/platform/Picture';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

type HeadingProps = { picture: PictureSource; size?: number; isStacked?: boolean; tint?: string; children: string };

/** What the day brings, with its picture beside or above it. */
export function SplashHeading({ picture, size = 50, isStacked = false, tint, children }: HeadingProps) {
  // stacked comes second and so overrides the direction, the gap and the side padding of heading.
  return (
    <View style={[styles.heading, isStacked && styles.stacked]}>
      <Picture source={picture} resizeMode="contain" tintColor={tint} style={{ width: size, height: size }} />
      <DefaultText type={FONT_TYPE.BOLD} size={FONT_SIZE.X_LARGE} accessibilityRole="header" style={styles.title}>
        {children}
      </DefaultText>
    </View>
  );
}

type PictureProps = { uri?: string | null; style?: StyleProp<ViewStyle>; children?: ReactNode };

/** A picture of the service over the one that the app has for all of them. */
export function SplashPicture({ uri, style, children }: PictureProps) {
  // The order is the stacking: the app's picture lies lowest and shows for as long as the one
  // above it draws nothing, for instance without a uri. Children come last and stand over both.
  return (
    <View style={[styles.picture, style]}>
      <Picture source={HomeShortcutImages.BANNER_DEFAULT} style={styles.fill as ImageStyle} />
      <Picture source={{ uri }} style={styles.fill as ImageStyle} />
      {children}
    </View>
  );
}

/** A text of any length, in no more than this room. */
export function TextBox({ maxHeight, children }: { maxHeight: number; children?: string | null }) {
  // A ScrollView grows by default; the flexGrow of 0 in box lets a short text take just its own
  // height. A text 40 high takes 40, one 300 high takes 100 and scrolls. nestedScrollEnabler is
  // what lets it scroll inside the scrolling page on Android.
  return (
    <ScrollView nestedScrollEnabled alwaysBounceVertical={false} style={[styles.box, { maxHeight }]}>
      <DefaultText type={FONT_TYPE.REGULAR} style={styles.text}>
        {children}
      </DefaultText>
    </ScrollView>
  );
}

type ButtonProps = { text: string; onPress: () => void; isOutlined?: boolean; allowBtnShadow?: boolean };

/**
 * The remaining props are spread last and reach ButtonPrimary under their own names; isOutlined
 * alone is renamed. One green serves for the fill, the shadow and the outline.
 */
export function SplashButton({ isOutlined = false, ...button }: ButtonProps) {
  return (
    <ButtonPrimary
      bgColor={Colors.themeGreen1}
      shadowColor={Colors.themeGreen1}
      hasOutline={isOutlined}
      outlineBorderColor={Colors.themeGreen1}
      outlineTextClr={Colors.themeGreen1}
      {...button}
    />
  );
}

/** A soft lower edge: an arc, or a wave that rises again. */
export function LowerEdge({ color, isWave = false }: { color: string; isWave?: boolean }) {
  // Both shapes start flat at the top and stay within the 40 units of the box. The arc leaves the
  // sides at 4 and is deepest in the middle, at (4 + 3·48 + 3·48 + 4) / 8 = 37. The wave rises to
  // about 10 on the right and sinks to about 39.5 on the left.
  const line = isWave ? 'M0 0H390V26C320 2 270 8 195 26S60 46 0 20Z' : 'M0 0H390V4C290 48 100 48 0 4Z';
  // With none, the 390 units stretch to any width while the height stays 40. Keeping the
  // proportions would leave gaps at the sides of a wider screen.
  return (
    <View>
      <Svg width="100%" height={40} viewBox="0 0 390 40" preserveAspectRatio="none">
        <Path d={line} fill={color} />
      </Svg>
    </View>
  );
}

/** Parts two texts. */
export function WavyLine() {
  // Each S mirrors the control point before it, so the four waves join without a kink. The line
  // swings about 4 units either side of 8, which with its stroke of 2 stays inside the 16.
  return (
    <Svg width="100%" height={16} viewBox="0 0 390 16" preserveAspectRatio="none">
      <Path
        d="M0 8C49 -6 49 22 98 8S147 22 195 8S244 22 293 8S341 22 390 8"
        fill="none"
        stroke={Colors.themeLightGray2}
        strokeWidth={2}
      />
    </Svg>
  );
}

/**
 * A title that is too long shrinks and wraps beside its picture instead of pushing out of the row,
 * thanks to flexShrink. The clipping in picture cuts off what a card lays beyond the edge.
 */
const styles = StyleSheet.create({
  /** Clear of the cross. */
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    paddingHorizontal: 44,
  },
  title: { flexShrink: 1 },
  stacked: { flexDirection: 'column', gap: 6, paddingHorizontal: 0 },
  picture: { overflow: 'hidden' },
  fill: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  box: { flexGrow: 0 },
  text: { lineHeight: 22 },
});
