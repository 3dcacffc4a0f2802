import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';

import { DefaultText } from '@/components/text/DefaultText';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';

const TRACK = 60;
const ARC = 50;

type Props = { progress: number; radius: number; duration: number };

export function ProgressRing({ progress, radius, duration }: Props) {
  const shown = useGradual(progress, duration);
  const size = 2 * radius + TRACK;
  const round = 2 * Math.PI * radius;
  const circle = { cx: size / 2, cy: size / 2, r: radius, fill: 'none' };

  return (
    <View
      style={[styles.ring, { width: size, height: size }]}
      accessible
      accessibilityRole="progressbar"
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.floor(progress)}
    >
      <Svg width={size} height={size} style={styles.drawing}>
        <Circle {...circle} stroke={Colors.pillGreenDark} strokeWidth={TRACK} />
        <Circle
          {...circle}
          stroke={Colors.white}
          strokeWidth={ARC}
          strokeDasharray={[(round * shown) / 100, round]}
          transform={`rotate(-90 ${size / 2} ${size / 2})`}
        />
      </Svg>
      <DefaultText type={FONT_TYPE.BOLD} size={radius / 3.5} color={Colors.white}>
        {Math.floor(shown)}%
      </DefaultText>
    </View>
  );
}

/** Follows a value that changes in leaps, slowing down towards each. */
function useGradual(value: number, duration: number): number {
  const [shown, setShown] = useState(value);
  const latest = useRef(value);

  useEffect(() => {
    const from = latest.current;
    const start = Date.now();
    let frame = 0;
    const draw = () => {
      const time = Math.min(1, (Date.now() - start) / duration);
      latest.current = from + (value - from) * (1 - (1 - time) ** 2);
      setShown(latest.current);
      if (time < 1) frame = requestAnimationFrame(draw);
    };
    draw();
    return () => cancelAnimationFrame(frame);
  }, [value, duration]);

  return shown;
}

const styles = StyleSheet.create({
  ring: { alignItems: 'center', justifyContent: 'center' },
  drawing: { position: 'absolute' },
});
