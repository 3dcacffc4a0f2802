import { StyleSheet, View } from 'react-native';
import Svg, { Ellipse, G, Path, Rect } from 'react-native-svg';

import { DefaultText } from '@/components/DefaultText';
import { Picture } from '@/platform/Picture';
import { hideFromRecording } from '@/platform/sessionRecording';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';

type Props = { catColorVal?: string; imgUrl?: string | null; imgText?: string };

const WIDTH = 258;
const HEIGHT = 303;
const RADIUS = 78;
const MIDDLE = { x: 129, y: 129 };

const numbers = (count: number) => Array.from({ length: count }, (_, index) => index);

/** Fifteen leaves along the right side of the disc; the other side mirrors them. */
const leaves = numbers(15).map(index => {
  const angle = -34 + index * 4.9;
  const distance = index % 2 ? 98 : 114;
  return {
    x: MIDDLE.x + distance * Math.cos((angle * Math.PI) / 180),
    y: MIDDLE.y + distance * Math.sin((angle * Math.PI) / 180),
    turn: angle + (index % 2 ? 60 : 115),
  };
});

/** Spread evenly, yet never in a visible pattern. */
const sparkles = numbers(37).map(index => ({
  x: 12 + ((index * 0.618) % 1) * 234,
  y: 212 + ((index * 0.382 + 0.2) % 1) * 76,
  size: 3 + (index % 3) * 1.5,
  shape: index % 4 ? 'star' : 'strip',
}));

const star = (size: number) =>
  `M0 ${-size}Q${size * 0.2} ${-size * 0.2} ${size} 0Q${size * 0.2} ${size * 0.2} 0 ${size}` +
  `Q${-size * 0.2} ${size * 0.2} ${-size} 0Q${-size * 0.2} ${-size * 0.2} 0 ${-size}Z`;

const mirrored = `translate(${WIDTH} 0) scale(-1 1)`;

/** The child with a wreath and stars, in the color of what was practiced. */
export function WeDidItChildSvg({ catColorVal = Colors.mileLanguageLabelColor, imgUrl, imgText }: Props) {
  const side = (
    <>
      <Path d="M133 40C152 8 184 4 206 20C188 18 176 26 168 38C158 30 146 31 133 40Z" />
      {leaves.map(({ x, y, turn }, index) => (
        <Ellipse key={index} rx={10} ry={4.5} transform={`translate(${x} ${y}) rotate(${turn})`} />
      ))}
    </>
  );

  return (
    <View style={styles.drawing} aria-hidden>
      <Svg width={WIDTH} height={HEIGHT} viewBox={`0 0 ${WIDTH} ${HEIGHT}`}>
        <G fill={catColorVal}>
          <G>{side}</G>
          <G transform={mirrored}>{side}</G>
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
      <View ref={hideFromRecording} style={styles.disc}>
        {imgUrl ? (
          <Picture source={{ uri: imgUrl }} style={styles.photo} />
        ) : (
          <DefaultText type={FONT_TYPE.BOLD} size={56} color={Colors.themeGreen}>
            {imgText || 'S'}
          </DefaultText>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  drawing: { width: WIDTH, height: HEIGHT, alignSelf: 'center' },
  disc: {
    position: 'absolute',
    left: MIDDLE.x - RADIUS,
    top: MIDDLE.y - RADIUS,
    width: 2 * RADIUS,
    height: 2 * RADIUS,
    borderRadius: RADIUS,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: Colors.themeGreenLight,
  },
  photo: { width: '100%', height: '100%' },
});
