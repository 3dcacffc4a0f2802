/*
 * Draws a card's title and age in one row that can be pressed when a handler is given.
 */
import { StyleSheet } from 'react-native';

import { ImageIconFiles } from '@/assets/Images';
import { Touchable } from '@/components/button/Touchable';
import { DefaultText } from '@/components/text/DefaultText';
import { Picture } from '@/platform/Picture';
import { Colors } from '@/theme/Colors';
import { FONT_SIZE } from '@/theme/StyleMetrics';

type Props = {
  title: string;
  /** The bracket that the card shows */
  age: string;
  /** Lets the parent pick another one. */
  onPress?: () => void;
  /**
   * Independent of onPress: the arrow shows for this flag alone, so a caller sets both for a
   * heading that opens a choice.
   */
  hasArrow?: boolean;
};

export function CardHeading({ title, age, onPress, hasArrow }: Props) {
  // Without onPress the row is disabled and announced as a header instead of a button, so a screen
  // reader offers no action that does nothing. Title and age are nested in one text, giving for
  // example "Milestone Overview: 5+ years".
  return (
    <Touchable
      disabled={!onPress}
      onPress={onPress}
      accessibilityRole={onPress ? 'button' : 'header'}
      reach={8}
      style={styles.row}
    >
      <DefaultText size={FONT_SIZE.LARGE}>
        {`${title}: `}
        <DefaultText size={FONT_SIZE.LARGE} color={Colors.themeRed}>
          {age}
        </DefaultText>
      </DefaultText>
      {hasArrow && <Picture source={ImageIconFiles.CURVED_ARROW} style={styles.arrow} />}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 6 },
  arrow: { width: 20, height: 20 },
});
