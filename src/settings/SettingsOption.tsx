/*
 * Draws one row of a settings list: a label on the left, a chevron on the right and a line below,
 * with the whole row taking the tap.
 */
import { StyleSheet } from 'react-native';

import { DefaultText } from '@/components/DefaultText';
import { IconComponent } from '@/components/IconComponent';
import { Touchable } from '@/components/Touchable';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE, IconType } from '@/theme/StyleMetrics';

type Props = { label: string; onPress: () => void };

export function SettingsOption({ label, onPress }: Props) {
  return (
    <Touchable onPress={onPress} style={styles.row}>
      <DefaultText type={FONT_TYPE.REGULAR} size={FONT_SIZE.LARGE}>
        {label}
      </DefaultText>
      <IconComponent type={IconType.MaterialIcons} name="chevron-right" size={30} color={Colors.settingsIconColor} />
    </Touchable>
  );
}

/**
 * A minimum height rather than a fixed one lets the row grow when the label wraps or the system
 * font is large.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    borderBottomWidth: 1,
    borderBottomColor: Colors.borderColor3,
  },
});
