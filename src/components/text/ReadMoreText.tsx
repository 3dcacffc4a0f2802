import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { Touchable } from '@/components/button/Touchable';
import { DefaultText } from '@/components/text/DefaultText';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';

const LINE = 20;

type Props = {
  children: string;
  lines: number;
  /** Where the whole text is shown elsewhere; otherwise it unfolds in its place. */
  onReadMore?: () => void;
  /** There is more to read than the text itself, however short it is. */
  hasMore?: boolean;
};

/** A text of which only the first lines show until the reader wants more. */
export function ReadMoreText({ children, lines, onReadMore, hasMore = false }: Props) {
  const [isOpen, setOpen] = useState(false);
  const { fontScale } = useWindowDimensions();
  const [fullHeight, setFullHeight] = useState(0);
  const isLong = fullHeight > lines * LINE * fontScale + 1;

  return (
    <View>
      <DefaultText type={FONT_TYPE.REGULAR} lines={isOpen ? undefined : lines} style={styles.text}>
        {children}
      </DefaultText>
      {/* How high the whole text is can only be told by laying it out. */}
      <View
        aria-hidden
        importantForAccessibility="no-hide-descendants"
        style={styles.measure}
        onLayout={({ nativeEvent }) => setFullHeight(nativeEvent.layout.height)}
      >
        <DefaultText type={FONT_TYPE.REGULAR} style={styles.text}>
          {children}
        </DefaultText>
      </View>
      {(isLong || hasMore) && (
        <Touchable onPress={onReadMore ?? (() => setOpen(!isOpen))} reach={12} style={styles.link}>
          <DefaultText color={Colors.themeGreen}>{isOpen ? 'Read Less' : 'Read More'}</DefaultText>
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  text: { lineHeight: LINE },
  measure: { position: 'absolute', left: 0, right: 0, opacity: 0, pointerEvents: 'none' },
  link: { alignSelf: 'flex-start', paddingTop: 4 },
});
