import { convertDaysToMonths_Days } from '@/common/utils/dates';
import { type JourneyState, looks } from '@/milestones/journey/JourneyState';
import { rangeMapper } from '@/milestones/journey/rangeMapper';
import { Shapes } from '@/milestones/journey/Shapes';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

const { Svg, G, Path, Text } = Shapes;

/** The drawing keeps room for the marker at both ends; the bar itself stands under the words. */
const bar = { marginLeft: -12, marginRight: -12 };

type Props = {
  /** The typical age in months */
  ageStart: number;
  ageEnd: number;
  /** The child's age in days at the answer */
  actualAge?: number | null;
  state: JourneyState;
  /** The width of the words above it */
  room: number;
};

/** When children usually reach the milestone, and when this child did. */
export function AgeRangeComponent({ ageStart, ageEnd, actualAge, state, room }: Props) {
  const look = looks[state];
  const color = look.stage === 'missing' ? Colors.mileOverdueLabelColor : Colors.themeGreen1;
  const hasMarker = look.isRecorded && typeof actualAge === 'number' && actualAge >= 0;

  return (
    <Svg width={Math.min(170, room + 24)} height={54} viewBox="-10 -3 170 54" style={bar}>
      <G stroke={color} strokeLinecap="round">
        <Path d="M4 11.5H147" strokeWidth={2.5} />
        <Path d="M33.5 11.5H118.5" strokeWidth={6} />
        <Path d="M31 2.5V19.5M122 2.5V19.5" strokeWidth={1} strokeDasharray="1 1" />
      </G>
      <G fill={color} fontSize={FONT_SIZE.EXTRA_SMALL} fontFamily={FONT_TYPE.MEDIUM}>
        <Text x={27} y={7} textAnchor="end">
          {`${ageStart}m`}
        </Text>
        <Text x={126} y={7}>
          {`${ageEnd}m`}
        </Text>
      </G>
      {hasMarker && <Marker ageStart={ageStart} ageEnd={ageEnd} actualAge={actualAge} color={look.color} />}
    </Svg>
  );
}

type MarkerProps = { ageStart: number; ageEnd: number; actualAge: number; color: string };

function Marker({ ageStart, ageEnd, actualAge, color }: MarkerProps) {
  const { totalMonths, days } = convertDaysToMonths_Days(actualAge);
  // At the far end the words would leave a narrow screen.
  const isAtEnd = Number(totalMonths) >= ageEnd && ageEnd > ageStart;
  return (
    <G transform={rangeMapper(ageStart, Number(totalMonths), ageEnd)} fill={color}>
      <Path d="M21 20.8L27.1 29.5H14.9Z" stroke={color} strokeWidth={2} strokeLinejoin="round" />
      <Text
        x={isAtEnd ? 28 : 21}
        y={44.6}
        textAnchor={isAtEnd ? 'end' : 'middle'}
        fontSize={10}
        fontFamily={FONT_TYPE.MEDIUM}
      >
        {`${totalMonths}m ${days}d`}
      </Text>
    </G>
  );
}
