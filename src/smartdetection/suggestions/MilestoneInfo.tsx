/*
 * Shows the text at two lengths: at most five lines on the card, and complete in a sheet that a
 * press on those lines opens. Both get the same info; whether the sheet is open is the one state.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/button/Touchable';
import { QMActionSheet } from '@/components/sheet/QMActionSheet';
import { DefaultText } from '@/components/text/DefaultText';
import { smartTexts } from '@/smartdetection/smartTexts';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

const texts = smartTexts.info;

/** Why a milestone matters: its beginning, and the whole in a sheet. */
export function MilestoneInfo({ info }: { info: string }) {
  const [isOpen, setOpen] = useState(false);

  // The press area is labelled with the full text, so a screen reader isn't held to the five
  // lines; the sheet goes by its title.
  return (
    <>
      <Touchable onPress={() => setOpen(true)} accessibilityLabel={`${info} ${texts.more}`} style={styles.beginning}>
        <DefaultText lines={5} type={FONT_TYPE.REGULAR} style={styles.text}>
          {info}
        </DefaultText>
        <DefaultText color={Colors.themeGreen}>{texts.more}</DefaultText>
      </Touchable>
      <QMActionSheet open={isOpen} onClose={() => setOpen(false)} accessibilityLabel={texts.title}>
        <View style={styles.whole}>
          <DefaultText accessibilityRole="header" size={FONT_SIZE.LARGE}>
            {texts.title}
          </DefaultText>
          <View style={styles.line} />
          <DefaultText type={FONT_TYPE.REGULAR} style={styles.text}>
            {info}
          </DefaultText>
        </View>
      </QMActionSheet>
    </>
  );
}

/**
 * The 40 above the beginning keeps it clear of MilestoneInfoIcon, whose mark ends 29 below the
 * card's top (-1 + 12 + 18).
 */
const styles = StyleSheet.create({
  beginning: { gap: 6, padding: 16, paddingTop: 40 },
  text: { lineHeight: 21 },
  whole: { gap: 12, paddingTop: 8, paddingBottom: 48 },
  line: { height: 1, backgroundColor: Colors.borderColor },
});
