/*
 * Draws a disc and the ring round it as one stroked circle, centred in a 24 by 24 box.
 */
import Svg, { Circle } from 'react-native-svg';

import { Colors } from '@/theme/Colors';

/**
 * A stroke lies half inside and half outside its radius: with r at 8.69565 and a width of 2.6087,
 * the ring runs from 7.3913 out to 10.
 */
const OUTER = 10;
const INNER = 7.3913;

type Props = {
  /** The colour of the ring. */
  unCheckPathFillcolor?: string;
  /** The colour of the disc within. */
  pathColor?: string;
};

export function UnCheckCircleSvg({ unCheckPathFillcolor = Colors.gray, pathColor = Colors.white }: Props) {
  return (
    <Svg width={24} height={24} viewBox="0 0 24 24" fill="none">
      <Circle
        cx={12}
        cy={12}
        r={(OUTER + INNER) / 2}
        fill={pathColor}
        stroke={unCheckPathFillcolor}
        strokeWidth={OUTER - INNER}
      />
    </Svg>
  );
}
