/*
 * Draws a milestone's badge as an outer disc, a smaller coloured disc and a white sign, all chosen
 * from the looks table by state.
 */
import { type JourneyState, looks } from '@/milestones/journey/JourneyState';
import { Shapes } from '@/milestones/journey/Shapes';
import { Colors } from '@/theme/Colors';

const { Circle, Path } = Shapes;
const RADIUS = 24;
/**
 * Both signs are drawn around the origin, so the translate in JourneyNode puts their middle on the
 * middle of the disc.
 */
const plus = 'M0 -4.8V4.8M-4.8 0H4.8';
const check = 'M-4.8 0.3L-1.6 3.3L4.8 -3.3';

/** The disc that stands for a milestone on the map. */
export function JourneyNode({ state, center }: { state: JourneyState; center: number }) {
  // Only the stage 'reached' gets the check; 'ahead' and 'missing' both show the plus and differ
  // by colour.
  const { color, stage, isLate } = looks[state];
  const place = { cx: center, cy: RADIUS };
  return (
    <>
      <Circle {...place} r={RADIUS} fill={isLate ? Colors.journeyLightOrange : Colors.white} />
      <Circle {...place} r={13} fill={color} />
      <Path
        d={stage === 'reached' ? check : plus}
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
