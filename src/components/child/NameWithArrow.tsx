import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { ImageIconFiles } from '@/assets/Images';
import { DefaultText } from '@/components/text/DefaultText';
import { Picture } from '@/platform/Picture';

type Props = Pick<ComponentProps<typeof DefaultText>, 'type' | 'size' | 'color' | 'children'> & {
  arrowColor: string;
};

/** The name of the selected child, where a tap leads to the other children. */
export function NameWithArrow({ arrowColor, ...name }: Props) {
  return (
    <View style={styles.row}>
      <DefaultText {...name} isSensitive lines={1} style={styles.name} />
      <Picture source={ImageIconFiles.LINE_DOWN} resizeMode="contain" tintColor={arrowColor} style={styles.arrow} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { maxWidth: '100%', flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { flexShrink: 1, textTransform: 'capitalize' },
  arrow: { width: 15, height: 15 },
});
