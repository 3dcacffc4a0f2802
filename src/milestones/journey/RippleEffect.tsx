/*
 * Places a pulsing translucent circle at the given left position, tinted red for late states.
 */
import { StyleSheet } from 'react-native';

import { type JourneyState, looks } from '@/milestones/journey/JourneyState';
import { RippleAnimation } from '@/milestones/journey/RippleAnimation';

/** The halo behind a milestone that matters most now. */
export function RippleEffect({ leftSpaceVal, stateVal }: { leftSpaceVal: number; stateVal: JourneyState }) {
  return (
    <RippleAnimation
      animationViewStyles={[styles.halo, looks[stateVal].isLate && styles.overdue, { left: leftSpaceVal }]}
    />
  );
}

/**
 * From -6 with a height of 60 the middle lies at 24, level with JourneyNode's disc, and the
 * full-grown halo reaches 6 beyond its edge.
 */
const styles = StyleSheet.create({
  halo: {
    position: 'absolute',
    top: -6,
    width: 60,
    height: 60,
    borderRadius: 50,
    borderWidth: 1,
    borderColor: 'rgba(255, 255, 255, 0.3)',
    backgroundColor: 'rgba(255, 255, 255, 0.3)',
  },
  overdue: { borderColor: 'rgba(154, 37, 56, 0.1)', backgroundColor: 'rgba(154, 37, 56, 0.1)' },
});
