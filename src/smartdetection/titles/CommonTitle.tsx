/*
 * Draws a section's heading with an optional second text and an optional info icon. The icon
 * reports its press, which sets the open state kept here and so opens the sheet with the
 * explanation.
 */
import { useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';

import { QMActionSheet } from '@/components/sheet/QMActionSheet';
import { DefaultText } from '@/components/text/DefaultText';
import { InfoIcon } from '@/smartdetection/titles/InfoIcon';
import { SmartMilestonesDetectedInfo } from '@/smartdetection/titles/SmartMilestonesDetectedInfo';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';

type Props = {
  text1?: string;
  text2?: string;
  /** Explains what the parent's answers are for. */
  showInfoIcon?: boolean;
  styleText1?: StyleProp<TextStyle>;
  styleText2?: StyleProp<TextStyle>;
};

/** The heading of a section, in one line. */
export function CommonTitle({ text1 = '', text2 = '', showInfoIcon = false, styleText1, styleText2 }: Props) {
  const [isOpen, setOpen] = useState(false);

  // `text2` is nested in the heading so that both share one line: "Videos" and "New" read "Videos
  // | New". Without `text1` the second text isn't drawn either. The icon depends on neither,
  // though its sheet takes `text1` as its label.
  return (
    <View style={styles.row}>
      {text1 !== '' && (
        <DefaultText accessibilityRole="header" lines={1} style={[styles.text, styleText1]}>
          {text1}
          {text2 !== '' && <DefaultText style={[styles.second, styleText2]}>{` | ${text2}`}</DefaultText>}
        </DefaultText>
      )}
      {showInfoIcon && (
        <>
          <InfoIcon onShowSecInfo={() => setOpen(true)} styles={styles.info} />
          <QMActionSheet open={isOpen} onClose={() => setOpen(false)} accessibilityLabel={text1}>
            <SmartMilestonesDetectedInfo />
          </QMActionSheet>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  text: { flexShrink: 1 },
  second: { fontFamily: FONT_TYPE.REGULAR, color: Colors.textCol },
  info: { marginLeft: 8 },
});
