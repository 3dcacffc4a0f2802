/*
 * Lays out a title and a complete description, with an optional line between them; it holds no
 * state, and opening and closing are left to whatever contains it.
 */
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';

import { DefaultText } from '@/components/text/DefaultText';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

type Props = {
  title: string;
  description: string;
  /**
   * Comes after the built-in title style in the array, so a caller needs to pass only what
   * differs, and a property set in both takes the caller's value.
   */
  titleStyles?: StyleProp<TextStyle>;
  descriptionStyles?: StyleProp<TextStyle>;
  /**
   * Left out, it counts as false, and the line is not rendered at all, so it takes up no room
   * either.
   */
  showHrLine?: boolean;
};

/** The whole of a text that was cut short elsewhere. */
export function ReadMoreFullText({ title, description, titleStyles, descriptionStyles, showHrLine = false }: Props) {
  return (
    <View style={styles.content}>
      <DefaultText accessibilityRole="header" style={[styles.title, titleStyles]}>
        {title}
      </DefaultText>
      {showHrLine && <View style={styles.line} />}
      <DefaultText style={[styles.description, descriptionStyles]}>{description}</DefaultText>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { padding: 14 },
  title: { fontFamily: FONT_TYPE.BOLD, fontSize: FONT_SIZE.LARGE, lineHeight: 22 },
  line: { height: 1, marginTop: 12, backgroundColor: Colors.borderColor2 },
  description: { marginVertical: 15, fontFamily: FONT_TYPE.REGULAR, lineHeight: 22, color: Colors.textCol },
});
