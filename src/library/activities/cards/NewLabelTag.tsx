/*
 * Draws the small "NEW" tag. It does not check whether anything is new; the cards render it only
 * when the activity says so.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { DefaultText } from '@/components/text/DefaultText';
import { Colors } from '@/theme/Colors';
import { FONT_SIZE } from '@/theme/StyleMetrics';

type Props = { labelContainerStyles?: StyleProp<ViewStyle>; labelTxtStyles?: StyleProp<TextStyle> };

export function NewLabelTag({ labelContainerStyles, labelTxtStyles }: Props) {
  // The caller's style comes last and wins over the tag's own, which lets the short card place it
  // on the picture.
  return (
    <View style={[styles.tag, labelContainerStyles]}>
      <DefaultText size={FONT_SIZE.EXTRA_SMALL} color={Colors.white} style={labelTxtStyles}>
        NEW
      </DefaultText>
    </View>
  );
}

const styles = StyleSheet.create({
  tag: {
    alignItems: 'center',
    paddingVertical: 2,
    paddingHorizontal: 6,
    borderRadius: 4,
    backgroundColor: Colors.dangerBg,
  },
});
