/*
 * Draws a ring with a percentage in its middle and lets both glide to a new value. The hook at the
 * bottom turns leaps of `progress` into a value per frame, which feeds the arc and the number
 * alike. The first value is shown at once, without a run-up.
 */
import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';

import { Ring } from '@/components/progress/Ring';
import { DefaultText } from '@/components/text/DefaultText';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';

const TRACK = 60;

type Props = { progress: number; radius: number; duration: number };

export function ProgressRing({ progress, radius, duration }: Props) {
  // Assistive technology gets the target `progress`, while the eye follows `shown`.
  const shown = useGradual(progress, duration);

  return (
    <View
      accessible
      accessibilityRole="progressbar"
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.floor(progress)}
    >
      <Ring
        share={shown}
        radius={radius + TRACK / 2}
        color={Colors.white}
        width={50}
        track={Colors.pillGreenDark}
        trackWidth={TRACK}
      >
        <DefaultText type={FONT_TYPE.BOLD} size={radius / 3.5} color={Colors.white}>
          {Math.floor(shown)}%
        </DefaultText>
      </Ring>
    </View>
  );
}

/** Follows a value that changes in leaps, slowing down towards each. */
function useGradual(value: number, duration: number): number {
  const [shown, setShown] = useState(value);
  // Kept in a ref so that a new run can start from the value on screen without making it a
  // dependency, which would restart the effect on each frame.
  const latest = useRef(value);

  useEffect(() => {
    const from = latest.current;
    const start = Date.now();
    let frame = 0;
    const draw = () => {
      const time = Math.min(1, (Date.now() - start) / duration);
      // Quadratic ease-out: going from 20 to 60, half the time gives 1 - 0.25 = 0.75 of the way,
      // so 50.
      latest.current = from + (value - from) * (1 - (1 - time) ** 2);
      setShown(latest.current);
      if (time < 1) frame = requestAnimationFrame(draw);
    };
    draw();
    // Ends the old run before the next begins, or two would write in turns.
    return () => cancelAnimationFrame(frame);
  }, [value, duration]);

  return shown;
}
