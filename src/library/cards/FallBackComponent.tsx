/*
 * Shows a picture and a text beneath it, both given by the caller, in a white card of fixed
 * height.
 */
import type { ComponentProps } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';

import { DefaultText } from '@/components/text/DefaultText';
import { Picture } from '@/platform/Picture';
import { Colors } from '@/theme/Colors';

/**
 * Despite its name, imageURL takes whatever Picture takes as its source.
 */
type Props = { imageURL: ComponentProps<typeof Picture>['source']; text: string; textStyle?: StyleProp<TextStyle> };

/** In place of a carousel without cards. */
export function FallBackComponent({ imageURL, text, textStyle }: Props) {
  return (
    <View style={styles.card}>
      <Picture source={imageURL} resizeMode="contain" style={styles.picture} />
      <DefaultText style={[styles.text, textStyle]}>{text}</DefaultText>
    </View>
  );
}

/**
 * The negative margin lifts the text over the foot of the picture's box: it starts at 16 + 320 -
 * 30 = 306 of the 390.
 */
const styles = StyleSheet.create({
  card: {
    width: '100%',
    height: 390,
    alignItems: 'center',
    padding: 16,
    borderRadius: 8,
    backgroundColor: Colors.white,
  },
  picture: { width: 240, height: 320 },
  text: {
    marginTop: -30,
    paddingBottom: 16,
    textAlign: 'center',
    fontSize: 14,
    lineHeight: 16,
    color: Colors.textSecondary,
  },
});
