import { isOverdue, JourneyState } from '@/milestones/journey/JourneyState';
import { Shapes } from '@/milestones/journey/Shapes';
import { Colors } from '@/theme/Colors';

const { Circle, Path } = Shapes;
const RADIUS = 24;
const plus = 'M0 -4.8V4.8M-4.8 0H4.8';
const check = 'M-4.8 0.3L-1.6 3.3L4.8 -3.3';

/** The badge that says how far the child is. */
const badges: Readonly<Record<number, { color: string; sign: string }>> = {
  [JourneyState.NOTYET]: { color: Colors.dangerBg, sign: plus },
  [JourneyState.SOMETIMES]: { color: Colors.journeyStateOrange, sign: check },
  [JourneyState.FREQUENTLY]: { color: Colors.themeGreen1, sign: check },
  [JourneyState.OVERDUE_SOMETIMES]: { color: Colors.journeyStateOrange, sign: check },
  [JourneyState.OVERDUE_UNCHECKED]: { color: Colors.mileOverdueLabelColor, sign: plus },
  [JourneyState.OVERDUE_FREQUENTLY]: { color: Colors.mileOverdueLabelColor, sign: check },
  [JourneyState.PAST_CHECKED]: { color: Colors.gray, sign: check },
};

export const badgeColor = (state: number) => badges[state]?.color;

/** The disc that stands for a milestone on the map. */
export function JourneyNode({ state, center }: { state: number; center: number }) {
  const badge = badges[state];
  if (!badge) return null;
  const place = { cx: center, cy: RADIUS };
  return (
    <>
      <Circle {...place} r={RADIUS} fill={isOverdue(state) ? Colors.journeyLightOrange : Colors.white} />
      <Circle {...place} r={13} fill={badge.color} />
      <Path
        d={badge.sign}
        transform={`translate(${center} ${RADIUS})`}
        fill="none"
        stroke={Colors.white}
        strokeWidth={2.44}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </>
  );
}
