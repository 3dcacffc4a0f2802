import { useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, type TextStyle, View } from 'react-native';

import { Touchable } from '@/components/button/Touchable';
import { DefaultText } from '@/components/text/DefaultText';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';

type Props = {
  text: string;
  lines?: number;
  style?: TextStyle;
  /** Where the whole text is shown elsewhere; otherwise it unfolds in its place. */
  onReadMore?: () => void;
};

const heightOf = ({ nativeEvent }: LayoutChangeEvent) => Math.round(nativeEvent.layout.height);

/** The first lines of a text, and a link to the rest where there is any. */
export function FoldedText({ text, lines = 3, style, onReadMore }: Props) {
  const [isOpen, setOpen] = useState(false);
  const [folded, setFolded] = useState(0);
  const [whole, setWhole] = useState(0);
  const isCut = whole > folded;

  const words = (
    <DefaultText type={FONT_TYPE.REGULAR} style={style} lines={isOpen ? undefined : lines} onPress={onReadMore}>
      {text}
    </DefaultText>
  );
  const toggle = onReadMore ?? (() => setOpen(!isOpen));

  return (
    <View>
      <View onLayout={event => isOpen || setFolded(heightOf(event))}>{words}</View>
      {/* How tall the whole text is: no system says which line it has cut last. */}
      <View aria-hidden onLayout={event => setWhole(heightOf(event))} style={styles.measure}>
        <DefaultText type={FONT_TYPE.REGULAR} style={style}>
          {text}
        </DefaultText>
      </View>
      {(isCut || isOpen) && (
        <Touchable onPress={toggle} style={styles.link}>
          <DefaultText type={FONT_TYPE.BOLD} color={Colors.themeGreen} style={styles.linkText}>
            {isOpen ? '<< Show less' : 'Read more >>'}
          </DefaultText>
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  measure: { position: 'absolute', left: 0, right: 0, opacity: 0, pointerEvents: 'none' },
  link: { alignSelf: 'flex-start', minHeight: 44, justifyContent: 'center', marginTop: -7 },
  linkText: { textDecorationLine: 'underline' },
});
