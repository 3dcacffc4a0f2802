/*
 * Draws a bold, black section heading that screen readers announce as a header.
 */
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';

import { DefaultText } from '@/components/text/DefaultText';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { fontPixel } from '@/theme/normalize';

/**
 * `darkTitleStyles` applies to the box around the text, for spacing, and `titleTextStyle` to the
 * text itself, for example for a smaller `fontSize`.
 */
type Props = { title?: string; darkTitleStyles?: StyleProp<ViewStyle>; titleTextStyle?: StyleProp<TextStyle> };

export function DarkSectionTitle({ title = 'Title', darkTitleStyles, titleTextStyle }: Props) {
  return (
    <View style={darkTitleStyles}>
      <DefaultText
        accessibilityRole="header"
        type={FONT_TYPE.BOLD}
        size={fontPixel(20)}
        color={Colors.black}
        style={titleTextStyle}
      >
        {title}
      </DefaultText>
    </View>
  );
}
