/*
 * Puts two buttons on one line, close at the left end and delete at the right, for the row above
 * to uncover. It keeps no state of its own: presses go to the callbacks, and keyboard focus is
 * passed on as the end it reached, so that the owner can slide the row off the focused button.
 */
import { StyleSheet, View } from 'react-native';

import { notificationTexts } from '@/caregivers/notifications/notificationTexts';
import { Touchable } from '@/components/button/Touchable';
import { IconComponent } from '@/components/icon/IconComponent';
import { DefaultText } from '@/components/text/DefaultText';
import { IconType } from '@/theme/StyleMetrics';

/**
 * `title` is used only for the spoken delete label, since that button shows nothing but an icon.
 */
type Props = {
  title: string;
  onClose: () => void;
  onDelete: () => void;
  /** The keyboard has reached the button at this end. */
  onReach: (end: 'left' | 'right') => void;
};

/** What a notification uncovers when it is slid aside. */
export function HiddenItemWithActions({ title, onClose, onDelete, onReach }: Props) {
  return (
    <View style={styles.row}>
      <Touchable onPress={onClose} onFocus={() => onReach('left')} style={styles.button}>
        <DefaultText>{notificationTexts.close}</DefaultText>
      </Touchable>
      <Touchable
        onPress={onDelete}
        onFocus={() => onReach('right')}
        accessibilityLabel={notificationTexts.delete(title)}
        style={styles.button}
      >
        <IconComponent type={IconType.FontAwesome5} name="minus-circle" size={24} color="#F6656D" />
      </Touchable>
    </View>
  );
}

/**
 * Each button is 75 wide while a row slides by 68, so 7 points of it stay covered.
 */
const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', justifyContent: 'space-between' },
  button: { width: 75, alignItems: 'center', justifyContent: 'center' },
});
