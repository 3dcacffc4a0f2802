/*
 * Draws a tick on a round disc, with a colour for each.
 */
import Svg, { Circle, Path } from 'react-native-svg';

import { Colors } from '@/theme/Colors';

type Props = {
  /** The colour of the tick. */
  circleFillcolor?: string;
  /** The colour of the disc around it. */
  pathFillcolor?: string;
};

export function CheckCircleSvg({ circleFillcolor = 'white', pathFillcolor = Colors.themeGreen1 }: Props) {
  // The disc has to come before the tick: SVG paints in document order, so the other way round it
  // would hide it.
  return (
    <Svg width={24} height={24} viewBox="0 0 24 24" fill="none">
      <Circle cx={12} cy={12} r={10} fill={pathFillcolor} />
      <Path
        d="M8.5 12.2 L10.7 14.4 L15.5 9.6"
        stroke={circleFillcolor}
        strokeWidth={2}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
