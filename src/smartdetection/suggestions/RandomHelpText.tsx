/*
 * Picks one of the pairs in smartTexts.addVideo at random and shows its first part in bold, with
 * the second after it.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { DefaultText } from '@/components/text/DefaultText';
import { smartTexts } from '@/smartdetection/smartTexts';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

const lines = smartTexts.addVideo;

/** Why a video of what the child can do now is worth it. */
export function RandomHelpText() {
  // The choice is made in the state's initializer, so the text doesn't change when the card
  // renders again. Math.random stays below 1: with five pairs, 0.99 gives 4.95, rounded down to 4,
  // the last index.
  const [[lead, rest]] = useState(() => lines[Math.floor(lines.length * Math.random())]);
  return (
    <DefaultText type={FONT_TYPE.REGULAR} size={FONT_SIZE.SMALL} color={Colors.textCol} style={styles.text}>
      <DefaultText type={FONT_TYPE.BOLD} size={FONT_SIZE.SMALL}>
        {lead}
      </DefaultText>
      {` ${rest}`}
    </DefaultText>
  );
}

const styles = StyleSheet.create({
  text: { marginHorizontal: 8, marginVertical: 20, textAlign: 'center', lineHeight: 20 },
});
