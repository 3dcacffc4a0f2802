/*
 * Sets a text on one line with a drop-down icon after it, and leaves the tap to whatever encloses
 * the row.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { DropDownIcon } from '@/components/icon/DropDownIcon';
import { DefaultText } from '@/components/text/DefaultText';

type Props = Pick<ComponentProps<typeof DefaultText>, 'type' | 'size' | 'color' | 'children'> & {
  arrowColor: string;
};

/** The name of the selected child, where a tap leads to the other children. */
export function NameWithArrow({ arrowColor, ...name }: Props) {
  return (
    <View style={styles.row}>
      <DefaultText {...name} isSensitive lines={1} style={styles.name} />
      <DropDownIcon imageColor={arrowColor} />
    </View>
  );
}

/**
 * The text may shrink and the row stops at its parent's width, so a long name is cut short before
 * it pushes out the icon.
 */
const styles = StyleSheet.create({
  row: { maxWidth: '100%', flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { flexShrink: 1, textTransform: 'capitalize' },
});
