/*
 * Draws the line at the child's present age across the journey map and offers shortcuts under or
 * above it. An effect asks which screenings are available for the child in the store, and the
 * answer decides which screening buttons appear, while the overdue button depends on a prop. Each
 * button is a Shortcut, which tracks the press, runs its action through usePress and is disabled
 * while that is busy.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';

import { ImageIconFiles } from '@/assets/Images';
import { Enums } from '@/common/Enums';
import type { MilestoneRoutes, Navigation } from '@/common/routes';
import { Touchable } from '@/components/button/Touchable';
import {
  getScreeningAvailabilityData,
  onStartScreening,
  type ScreeningAvailability,
} from '@/components/screening/screeningStartHelpers';
import { DefaultText } from '@/components/text/DefaultText';
import { journeyTexts } from '@/milestones/journey/journeyTexts';
import { analyticsClient } from '@/services/analyticsClient';
import { failureOf } from '@/services/outcome';
import { useStoreState } from '@/store/hooks';
import { usePress } from '@/store/usePress';
import { Colors } from '@/theme/Colors';

/**
 * The parent decides where the line stands and on which side of it the buttons go.
 */
type Props = {
  /** The child's age in words */
  age: string;
  /**
   * Shows the button that opens the checklist with overdueScroll set.
   */
  hasOverDues: boolean;
  /**
   * Spread over the line's absolute style, so it pins the line by its top or its bottom edge.
   */
  place: Pick<ViewStyle, 'top' | 'bottom'>;
  /**
   * Takes the buttons out of the flow and ends them 16 above the line's lower edge, so that they
   * grow upwards.
   */
  hasButtonsAbove: boolean;
};

/** Where the child is now: the line between what lies behind and what comes, with what can be done today. */
export function AgeLineComponent({ age, hasOverDues, place, hasButtonsAbove }: Props) {
  const navigation = useNavigation<Navigation<MilestoneRoutes>>();
  const child = useStoreState(state => state.child);
  const [available, setAvailable] = useState<ScreeningAvailability>();
  // Asks again when the wording of the age changes or another child is chosen, not at every change
  // of the child's record.
  useEffect(() => {
    let isWanted = true;
    // Without an answer there is nothing to start.
    getScreeningAvailabilityData(child).then(
      answer => isWanted && setAvailable(answer),
      error => void failureOf(error),
    );
    // An answer that arrives after the child has changed or the line has gone is dropped;
    // otherwise a slow one could replace that of the current child.
    return () => {
      isWanted = false;
    };
  }, [age, child.id]);

  // The kind goes to onStartScreening along with the name of the route that asks its questions.
  const { MCHAT, SWYC } = Enums.AssessmentKind;
  return (
    <View style={[styles.line, place]}>
      <DefaultText style={styles.age}>{age}</DefaultText>
      <View style={styles.stroke}>
        <View style={styles.dot} />
        <View style={styles.rule} />
      </View>
      <View style={[styles.buttons, hasButtonsAbove && styles.buttonsAbove]}>
        {available?.isSwycAvl && (
          <Shortcut
            text={journeyTexts.swyc}
            event="SWYC CTA"
            onPress={() => onStartScreening('SWYCQuestions', SWYC, navigation, child)}
          />
        )}
        {available?.isMchatAvl && (
          <Shortcut
            text={journeyTexts.mchat}
            event="M-CHAT CTA"
            onPress={() => onStartScreening('MchatQuestion', MCHAT, navigation, child)}
          />
        )}
        {hasOverDues && (
          <Shortcut
            text={journeyTexts.overdue}
            event="Overdue CTA"
            color={Colors.mileOverdueLabelColor}
            onPress={() => navigation.navigate('Checklist', { overdueScroll: true })}
          />
        )}
      </View>
    </View>
  );
}

/**
 * An action may return a promise, as a screening's start can, or nothing, as the move to the
 * checklist may.
 */
type ShortcutProps = { text: string; event: string; color?: string; onPress: () => Promise<void> | void };

/**
 * Label and plus share one colour, violet unless the caller gives another, as the overdue button
 * does.
 */
function Shortcut({ text, event, color = Colors.violetDark, onPress }: ShortcutProps) {
  // The action runs through usePress for its busy state, which both disables and fades the button.
  const { press, busy } = usePress(
    () => {
      // Tracked before the action runs, so a press counts even where the action then fails.
      analyticsClient.track(`Milestone Journey: ${event}`, { type: 'Click' });
      // Returned rather than just called, so that usePress receives the promise of a screening's
      // start.
      return onPress();
    },
    { loader: 'progress' },
  );
  // Needs a capital letter, since JSX takes a lower-case name for a built-in element.
  const Plus = ImageIconFiles.PLUS_ICON_WHITE;

  return (
    <Touchable
      onPress={press}
      disabled={busy}
      accessibilityLabel={text}
      reach={4}
      style={[styles.shortcut, busy && styles.busy]}
    >
      <View style={[styles.text, { backgroundColor: color }]}>
        <DefaultText color={Colors.white}>{text}</DefaultText>
      </View>
      <View style={[styles.plus, { backgroundColor: color }]}>
        <Plus width={16} height={16} />
      </View>
    </Touchable>
  );
}

/**
 * Half of it serves as the radius, which makes the 5 wide dot a circle.
 */
const DOT = 5;

/**
 * The line lies over the map, so its words and stroke take no touches. The box-none parts let
 * touches through themselves while the buttons inside them still react.
 */
const styles = StyleSheet.create({
  /** Beside its buttons, the map below stays to be touched. */
  line: { position: 'absolute', left: 6, right: 0, minHeight: 40, pointerEvents: 'box-none' },
  /** Its ground keeps the words legible where the way crosses them. */
  age: {
    alignSelf: 'flex-start',
    marginLeft: 28,
    marginBottom: 5,
    paddingHorizontal: 4,
    paddingVertical: 3,
    borderRadius: 4,
    backgroundColor: 'rgba(241, 235, 231, 0.85)',
    pointerEvents: 'none',
  },
  stroke: { flexDirection: 'row', alignItems: 'center', pointerEvents: 'none' },
  dot: { width: DOT, height: DOT, borderRadius: DOT / 2, backgroundColor: Colors.black },
  rule: { flex: 1, height: 1, backgroundColor: Colors.textPrimary },
  buttons: { alignItems: 'flex-end', gap: 8, marginTop: 8, paddingRight: 15, pointerEvents: 'box-none' },
  buttonsAbove: { position: 'absolute', right: 0, bottom: 16 },
  shortcut: { flexDirection: 'row', alignItems: 'center' },
  text: { height: 28, justifyContent: 'center', paddingHorizontal: 10, borderRadius: 4 },
  plus: {
    width: 28,
    height: 28,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderColor: Colors.white,
    borderRadius: 4,
  },
  busy: { opacity: 0.5 },
});
