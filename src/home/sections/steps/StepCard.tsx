/*
 * Lays out the card shared by the first steps and the tasks of the day. The caller supplies the
 * words as children and decides what a press does; the card adds the facts below them and a
 * picture at the right if there is one.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/button/Touchable';
import { DefaultText } from '@/components/text/DefaultText';
import { Picture } from '@/platform/Picture';
import { Colors } from '@/theme/Colors';
import { FONT_SIZE } from '@/theme/StyleMetrics';

type Props = {
  /** The small line at the foot. */
  facts: string;
  image?: string | null;
  /**
   * Only changes the spoken label here, by adding "done"; the visible tick is drawn by
   * StepIndicator.
   */
  isDone: boolean;
  accessibilityLabel: string;
  onPress: () => void;
  children: ReactNode;
};

/** The card of one step, to the right of the line and its circle. */
export function StepCard({ facts, image, isDone, accessibilityLabel, onPress, children }: Props) {
  return (
    <View style={styles.place}>
      <Touchable
        onPress={onPress}
        accessibilityLabel={isDone ? `${accessibilityLabel}, done` : accessibilityLabel}
        style={styles.card}
      >
        <View style={styles.words}>
          {children}
          <DefaultText size={FONT_SIZE.SMALL} color={Colors.textSecondary2}>
            {facts}
          </DefaultText>
        </View>
        {image && <Picture source={{ uri: image }} style={styles.picture} />}
      </Touchable>
    </View>
  );
}

/**
 * The 30 on the left keep the card clear of the line and circle, which StepIndicator places
 * absolutely there. A picture of 86 with 12 above and below makes exactly the minimum height of
 * 110, so cards with and without one match while their words are short.
 */
const styles = StyleSheet.create({
  place: { paddingLeft: 30, paddingVertical: 6 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 110,
    paddingLeft: 14,
    paddingRight: 12,
    paddingVertical: 12,
    borderRadius: 14,
    backgroundColor: Colors.timelinePostBg,
  },
  words: { flex: 1, gap: 6 },
  picture: { width: 86, height: 86, borderRadius: 7 },
});
