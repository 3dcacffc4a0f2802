/*
 * Draws a short card for a screening that was not completed, with its kind and age group and no
 * links.
 */
import { StyleSheet, View } from 'react-native';

import { Enums } from '@/common/Enums';
import { inMonths } from '@/common/utils/screening';
import { ClinicalStyles } from '@/components/screening/ClinicalStyles';
import { DefaultText } from '@/components/text/DefaultText';
import type { PastScreening } from '@/screening/hub/useScreenings';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';

const { MCHAT, SWYC } = Enums.AssessmentKind;

/**
 * Just the two fields that are read, so a caller need not hold a whole screening.
 */
type Props = { assessment: Pick<PastScreening, 'kind' | 'assessmentAgeGroup'> };

/** A screening whose time has passed. */
export function MissedScreeningCard({ assessment: { kind, assessmentAgeGroup } }: Props) {
  // Whatever is neither MCHAT nor SWYC is titled ASQ-3, a missing kind included. The MCHAT age
  // group is printed as it comes, with N/A when empty, while the others pass through inMonths.
  const title =
    kind === MCHAT
      ? `MCHAT: ${assessmentAgeGroup || 'N/A'}`
      : `${kind === SWYC ? 'SWYC' : 'ASQ-3'}: ${inMonths(assessmentAgeGroup)}`;

  return (
    <View style={[ClinicalStyles.flexRow, styles.card]}>
      <DefaultText>{title}</DefaultText>
      <DefaultText type={FONT_TYPE.REGULAR} color={Colors.textCol}>
        Did not complete
      </DefaultText>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { padding: 16, borderWidth: 1, borderColor: Colors.borderColor, borderRadius: 8 },
});
