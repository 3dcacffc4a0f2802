/*
 * Draws the answers on a milestone as a row of pill-shaped radio buttons and reports a press to
 * the parent. Which answer is chosen comes in through `selectedOption` and is not kept here; the
 * component's own state holds just the answer whose hearts are to play. A press on another answer
 * sets that state and then calls `onPress`, and the hearts appear once the parent passes the same
 * answer back as the selected one.
 */
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Animations } from '@/components/animation/Animations';
import { LottieAnimation } from '@/components/animation/LottieAnimation';
import { Touchable } from '@/components/button/Touchable';
import {
  answerChoices,
  confirmingChoices,
  meaningOf,
  type MilestoneStatus,
} from '@/components/milestone/answerMeanings';
import type { AreaColors } from '@/components/milestone/areas';
import { DefaultText } from '@/components/text/DefaultText';
import { FONT_TYPE } from '@/theme/Fonts';

type Props = {
  /** The milestone, for screen readers. */
  name: string;
  onPress: (status: MilestoneStatus) => void;
  /** The status shown as chosen. */
  selectedOption?: number;
  /**
   * `labelColor` draws each border and fills the chosen pill; the text takes `onFill` on that fill
   * and `onCard` elsewhere.
   */
  color: AreaColors;
  /** For what was seen in a video. */
  hideNotYet?: boolean;
  /** Larger, for a page of its own. */
  onlyShowButtons?: boolean;
  /**
   * Overrides the sizes of the pill, but the border colour and the chosen fill come after it in
   * the list and win.
   */
  buttonStyle?: StyleProp<ViewStyle>;
  /** The answers that deserve hearts. */
  celebrates?: (status: MilestoneStatus) => boolean;
};

const hasHearts = (status: MilestoneStatus) => meaningOf(status).hasHearts;

/** How often does the child do this? */
export function MilestoneOption({
  name,
  onPress,
  selectedOption,
  color,
  hideNotYet,
  onlyShowButtons,
  buttonStyle,
  celebrates = hasHearts,
}: Props) {
  const [celebrated, setCelebrated] = useState<MilestoneStatus>();
  // With `hideNotYet`, the answers whose `shown` is 0 drop out; those at 0.5 and 1 stay, in the
  // same order.
  const choices = hideNotYet ? confirmingChoices : answerChoices;

  const choose = (status: MilestoneStatus) => {
    // A second press on the chosen answer is not reported again and doesn't replay the hearts.
    if (status === selectedOption) return;
    // An answer without hearts clears the former one. Otherwise hearts that were cut short would
    // play again if the parent went back to that answer.
    setCelebrated(celebrates(status) ? status : undefined);
    onPress(status);
  };

  return (
    <View role="radiogroup" aria-label={`How often: ${name}`} style={styles.row}>
      {choices.map(({ label, value }) => {
        const isChosen = value === selectedOption;
        return (
          <Touchable
            key={value}
            accessibilityRole="radio"
            aria-checked={isChosen}
            accessibilityLabel={label}
            onPress={() => choose(value)}
            style={styles.reach}
          >
            <View
              style={[
                styles.button,
                onlyShowButtons && styles.largeButton,
                buttonStyle,
                { borderColor: color.labelColor },
                isChosen && { backgroundColor: color.labelColor },
              ]}
            >
              <DefaultText lines={1} type={FONT_TYPE.MEDIUM} color={isChosen ? color.onFill : color.onCard}>
                {label}
              </DefaultText>
            </View>
            {isChosen && celebrated === value && (
              <LottieAnimation source={Animations.HEARTS} onFinishPlaying={() => setCelebrated(undefined)} />
            )}
          </Touchable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  // With large text the last answer goes below instead of off the screen.
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  /** Taller than the pill, so that a thumb finds it. */
  reach: { flexGrow: 1, minHeight: 44, justifyContent: 'center' },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 6,
    paddingHorizontal: 8,
    borderRadius: 30,
    borderWidth: 0.5,
  },
  largeButton: { paddingVertical: 11, borderWidth: 1 },
});
