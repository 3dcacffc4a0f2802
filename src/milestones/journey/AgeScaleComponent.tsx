/*
 * Builds the ruler of a row as two SVG paths and a caption, without an Svg of its own: it has to
 * be placed inside one.
 */
import { Shapes } from '@/milestones/journey/Shapes';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';

const { Path, Text } = Shapes;
const LEFT = 6;
/**
 * Joins the marks into one path: heights 48 and 119 with length 12 give "M6 48h12M6 119h12".
 */
const marks = (heights: number[], length: number) => heights.map(y => `M${LEFT} ${y}h${length}`).join('');

/**
 * The long marks stand 71 apart.
 */
const major = marks([48, 119, 190, 261, 332], 12);
/**
 * Three short marks between neighbouring long ones, and one beyond each end.
 */
const minor = marks([30, 66, 83, 101, 136, 153, 172, 208, 225, 243, 279, 296, 314, 350], 6);

/**
 * In months. An end above 60 turns the caption into "60m+" whatever the start; an end of exactly
 * 60 still shows the range.
 */
type Props = { ageStart: number; ageEnd: number };

/** The ruler at the left edge of a row, under the months of the row's age bracket. */
export function AgeScaleComponent({ ageStart, ageEnd }: Props) {
  return (
    <>
      <Path d={minor} stroke={Colors.themeGreen1} strokeWidth={2} strokeOpacity={0.3} />
      <Path d={major} stroke={Colors.themeGreen1} strokeWidth={2} strokeOpacity={0.6} />
      <Text x={LEFT} y={15.6364} fill={Colors.themeGreen1} fontSize={10} fontFamily={FONT_TYPE.SEMI_BOLD}>
        {ageEnd > 60 ? '60m+' : `${ageStart}-${ageEnd}m`}
      </Text>
    </>
  );
}
