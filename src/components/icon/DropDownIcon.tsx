import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { ImageIconFiles } from '@/assets/Images';
import { Touchable } from '@/components/button/Touchable';
import { Picture } from '@/platform/Picture';

type Props = {
  imageColor?: string;
  onPress?: () => void;
  /** Takes the place of the usual spacing. */
  style?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
};

/** The arrow at the end of a drop-down field. */
export function DropDownIcon({ imageColor, onPress, style, accessibilityLabel = 'Show options' }: Props) {
  return (
    <Touchable
      onPress={onPress}
      tabIndex={onPress ? 0 : -1}
      accessibilityLabel={accessibilityLabel}
      reach={15}
      style={style ?? styles.area}
    >
      <Picture source={ImageIconFiles.LINE_DOWN} resizeMode="contain" tintColor={imageColor} style={styles.arrow} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  area: { marginVertical: 18, paddingHorizontal: 5, left: -6 },
  arrow: { width: 15, height: 15 },
});
