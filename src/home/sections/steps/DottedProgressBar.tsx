import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Colors } from '@/theme/Colors';
import { responsivePercentage } from '@/theme/responsive';

const DOT_HEIGHT = responsivePercentage(1.2);
const MARGIN = 2;
/** Of one dot with the room around it. */
export const DOT_PITCH = DOT_HEIGHT + 2 * MARGIN;

type Props = { numberOfDots?: number; conStyle?: StyleProp<ViewStyle>; dotStyle?: StyleProp<ViewStyle> };

export function DottedProgressBar({ numberOfDots = 6, conStyle, dotStyle }: Props) {
  return (
    <View style={[styles.column, conStyle]}>
      {Array.from({ length: numberOfDots }, (_, index) => (
        <View key={index} style={[styles.dot, dotStyle]} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { position: 'absolute', top: 10, left: 9, justifyContent: 'space-between' },
  dot: { width: 2, height: DOT_HEIGHT, margin: MARGIN, backgroundColor: Colors.gray },
});
