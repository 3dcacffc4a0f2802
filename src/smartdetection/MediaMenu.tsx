/*
 * Draws a button with three dots that opens a sheet with Share, Save and Cancel, and passes the
 * choice on to the caller's handlers.
 */
import { StyleSheet } from 'react-native';

import { Touchable } from '@/components/button/Touchable';
import { IconComponent } from '@/components/icon/IconComponent';
import { showOptionSheet } from '@/platform/optionSheet';
import { Colors } from '@/theme/Colors';
import { IconType } from '@/theme/StyleMetrics';

type Props = { color?: string; onShare: () => void; onSave: () => void };

/** What can be done with the videos of a card. */
export function MediaMenu({ color = Colors.textPrimary, onShare, onSave }: Props) {
  // The handlers stand in the order of the options: 0 shares, 1 saves. Cancel, at 2, finds no
  // handler, so nothing is called. A new option needs its handler at the same position.
  const open = () =>
    showOptionSheet({ title: 'Select a media', options: ['Share', 'Save', 'Cancel'], cancelIndex: 2 }, index =>
      [onShare, onSave][index]?.(),
    );
  return (
    <Touchable onPress={open} accessibilityLabel="Share or save" reach={8} style={styles.button}>
      <IconComponent type={IconType.MaterialIcons} name="more-vert" size={24} color={color} />
    </Touchable>
  );
}

const styles = StyleSheet.create({ button: { width: 28, height: 44, alignItems: 'center', justifyContent: 'center' } });
