import { StyleSheet } from 'react-native';

import { ImageIconFiles } from '@/assets/Images';
import { Picture } from '@/platform/Picture';

/** The arrow of what opens a choice; the field or the name before it takes the tap. */
export function DropDownIcon({ imageColor }: { imageColor?: string }) {
  return <Picture source={ImageIconFiles.LINE_DOWN} resizeMode="contain" tintColor={imageColor} style={styles.arrow} />;
}

const styles = StyleSheet.create({ arrow: { width: 15, height: 15 } });
