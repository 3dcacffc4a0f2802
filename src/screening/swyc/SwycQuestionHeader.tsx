/*
 * Heads a section with its title, its description where there is one, and for one section the time
 * span its questions refer to. The section's number is the key to both lookups, so a new section
 * needs an entry in `CHOICES`, while one in `DESCRIPTION_MAPPER` is optional.
 */
import { StyleSheet, View } from 'react-native';

import { DESCRIPTION_MAPPER } from '@/common/Constants';
import { Enums } from '@/common/Enums';
import { DefaultText } from '@/components/text/DefaultText';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';

const { CHOICES, EMOTIONAL } = Enums.SWYCSection;

export function SwycQuestionHeader({ swycSection }: { swycSection: number }) {
  const description = DESCRIPTION_MAPPER[swycSection];

  return (
    <View style={styles.header}>
      <DefaultText size={20} accessibilityRole="header">
        {CHOICES[swycSection]}
      </DefaultText>
      {description !== undefined && (
        <DefaultText type={FONT_TYPE.REGULAR} color={Colors.textCol} style={styles.text}>
          {description}
        </DefaultText>
      )}
      {swycSection === EMOTIONAL && <DefaultText>In the past seven days...</DefaultText>}
    </View>
  );
}

const styles = StyleSheet.create({ header: { gap: 8 }, text: { lineHeight: 20 } });
