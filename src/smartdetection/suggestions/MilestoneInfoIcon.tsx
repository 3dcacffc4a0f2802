/*
 * Draws the folded corner of a card and asks for the other side when pressed. It keeps no state:
 * the owner passes isFlipped, which picks the mark and the label, and gets the opposite value back
 * through setIsFlipped.
 */
import { StyleSheet } from 'react-native';

import { ImagesFile } from '@/assets/Images';
import { Touchable } from '@/components/button/Touchable';
import { Picture } from '@/platform/Picture';

const { CARD_FOLD, QUESTION_MARK_GREEN, CARD_BACK_GREEN } = ImagesFile.Milestone;

type Props = {
  isFlipped: boolean;
  setIsFlipped: (isFlipped: boolean) => void;
  /** Of what the card lies on: its corner is folded over. */
  backColor: string;
};

/** The corner by which a card is turned over. */
export function MilestoneInfoIcon({ isFlipped, setIsFlipped, backColor }: Props) {
  return (
    <Touchable
      onPress={() => setIsFlipped(!isFlipped)}
      accessibilityLabel={isFlipped ? 'Back to the milestone' : 'Why is this important?'}
      reach={13}
      style={[styles.corner, { backgroundColor: backColor }]}
    >
      <Picture source={CARD_FOLD} style={styles.fold} />
      <Picture source={isFlipped ? CARD_BACK_GREEN : QUESTION_MARK_GREEN} resizeMode="contain" style={styles.mark} />
    </Touchable>
  );
}

/**
 * Fold (32) and mark (12 + 18 = 30) reach past the corner's 28, so the corner must not clip its
 * content. The -1 shifts it by the width of the card's border.
 */
const styles = StyleSheet.create({
  corner: { position: 'absolute', top: -1, left: -1, width: 28, height: 28, borderBottomRightRadius: 10 },
  fold: { position: 'absolute', width: 32, height: 32 },
  mark: { position: 'absolute', top: 12, left: 12, width: 18, height: 18 },
});
