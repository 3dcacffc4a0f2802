/*
 * Draws a wreath, a star and scattered sparkles as vector shapes, with the child's photo or
 * initial on a disc in the middle. The shapes are worked out once, in the units of a 258 by 303
 * drawing. At render a single factor shrinks both the drawing and the disc to suit the window's
 * height.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Svg, { Ellipse, G, Path, Rect } from 'react-native-svg';

import { DefaultText } from '@/components/text/DefaultText';
import { hideFromRecording } from '@/platform/hideFromRecording';
import { Picture } from '@/platform/Picture';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';

type Props = { catColorVal?: string; imgUrl?: string | null; imgText?: string };

const WIDTH = 258;
const HEIGHT = 303;
const RADIUS = 78;
/**
 * The disc's centre. Its x is half of WIDTH, which keeps it in place when the right side is
 * mirrored.
 */
const MIDDLE = { x: 129, y: 129 };

const numbers = (count: number) => Array.from({ length: count }, (_, index) => index);

/** Fifteen leaves along the right side of the disc; the other side mirrors them. */
const leaves = numbers(15).map(index => {
  // Degrees from -34 to 34.6, as 14 steps of 4.9 end there; 0 points to the right.
  const angle = -34 + index * 4.9;
  // Even leaves lie on an outer ring, odd ones on an inner. At 98 with a half length of 10, the
  // inner ones stay clear of the disc's radius of 78.
  const distance = index % 2 ? 98 : 114;
  // Leaf 0 sits at about x 223.5 and y 65.3, turned by 81 degrees. Y grows downwards, so negative
  // angles lie above the middle.
  return {
    x: MIDDLE.x + distance * Math.cos((angle * Math.PI) / 180),
    y: MIDDLE.y + distance * Math.sin((angle * Math.PI) / 180),
    turn: angle + (index % 2 ? 60 : 115),
  };
});

/** Spread evenly, yet never in a visible pattern. */
const sparkles = numbers(37).map(index => ({
  x: 12 + ((index * 0.755) % 1) * 234,
  y: 212 + ((index * 0.57) % 1) * 76,
  size: 3 + (index % 3) * 1.5,
  shape: index % 4 ? 'star' : 'strip',
}));

/**
 * Four tips at the distance size from the centre, joined by curves whose control points lie at a
 * fifth of it: star(13) reaches 13 and bends in towards 2.6. The smaller that share, the thinner
 * the points.
 */
const star = (size: number) =>
  `M0 ${-size}Q${size * 0.2} ${-size * 0.2} ${size} 0Q${size * 0.2} ${size * 0.2} 0 ${size}` +
  `Q${-size * 0.2} ${size * 0.2} ${-size} 0Q${-size * 0.2} ${-size * 0.2} 0 ${-size}Z`;

/** What the rest of the page needs. */
const REST = 430;

/**
 * Flips first and shifts back after, so x becomes 258 - x: the leaf at 223.5 gets its twin at
 * 34.5.
 */
const mirrored = `translate(${WIDTH} 0) scale(-1 1)`;

/** The child with a wreath and stars, in the color of what was practiced. */
export function WeDidItChildSvg({ catColorVal = Colors.mileLanguageLabelColor, imgUrl, imgText }: Props) {
  // Between 0.5 and 1: a window 800 high gives 1, one of 700 gives about 0.89, one of 500 stops at
  // 0.5.
  const size = Math.min(1, Math.max(0.5, (useWindowDimensions().height - REST) / HEIGHT));
  const side = (
    <>
      <Path d="M143 30C160 14 190 16 210 44C190 30 166 25 143 30Z" />
      {leaves.map(({ x, y, turn }, index) => (
        <Ellipse key={index} rx={10} ry={4.5} transform={`translate(${x} ${y}) rotate(${turn})`} />
      ))}
    </>
  );

  // The viewBox stays the same, so the SVG scales by itself. The disc is an ordinary view laid
  // over it and needs the factor applied by hand. Without an address it shows the initial, or S
  // when there is none.
  return (
    <View style={[styles.drawing, { width: size * WIDTH, height: size * HEIGHT }]} aria-hidden>
      <Svg width={size * WIDTH} height={size * HEIGHT} viewBox={`0 0 ${WIDTH} ${HEIGHT}`}>
        <G fill={catColorVal}>
          <G>{side}</G>
          <G transform={mirrored}>{side}</G>
          <Path d={star(13)} transform={`translate(${MIDDLE.x} 24)`} />
          {sparkles.map(({ x, y, size, shape }, index) =>
            shape === 'star' ? (
              <Path key={index} d={star(size)} transform={`translate(${x} ${y})`} />
            ) : (
              <Rect
                key={index}
                width={3}
                height={size * 2}
                rx={1}
                transform={`translate(${x} ${y}) rotate(${index * 40})`}
              />
            ),
          )}
        </G>
      </Svg>
      <View ref={hideFromRecording} style={[styles.disc, discOf(size)]}>
        {imgUrl ? (
          <Picture source={{ uri: imgUrl }} style={styles.photo} />
        ) : (
          <DefaultText type={FONT_TYPE.BOLD} size={56 * size} color={Colors.themeGreen}>
            {imgText || 'S'}
          </DefaultText>
        )}
      </View>
    </View>
  );
}

/**
 * The square around the circle, scaled: at 1 it starts at 51 and is 156 wide, at 0.5 it starts at
 * 25.5 and is 78 wide.
 */
const discOf = (size: number) => ({
  left: size * (MIDDLE.x - RADIUS),
  top: size * (MIDDLE.y - RADIUS),
  width: size * 2 * RADIUS,
  height: size * 2 * RADIUS,
  borderRadius: size * RADIUS,
});

/**
 * The hidden overflow cuts the square photo to the round shape that discOf gives.
 */
const styles = StyleSheet.create({
  drawing: { alignSelf: 'center' },
  disc: {
    position: 'absolute',
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: Colors.themeGreenLight,
  },
  photo: { width: '100%', height: '100%' },
});
