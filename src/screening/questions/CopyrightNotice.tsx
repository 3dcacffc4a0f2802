/*
 * Renders a fixed, centred line of small print; it takes no props and holds no state, so a page
 * can place it wherever its layout allows.
 */
import { StyleSheet } from 'react-native';

import { DefaultText } from '@/components/text/DefaultText';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

/** Of the autism screening and its interview */
export function CopyrightNotice() {
  return (
    <DefaultText type={FONT_TYPE.REGULAR} size={FONT_SIZE.SMALL} color={Colors.textCol} style={styles.notice}>
      © 2009 Diana Robins, Deborah Fein, Marianne Barton
    </DefaultText>
  );
}

const styles = StyleSheet.create({ notice: { padding: 16, textAlign: 'center' } });
