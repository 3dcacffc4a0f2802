/*
 * Explains the three impact levels, each with a label, a row of dots and a paragraph. One list
 * drives both the rows and the dots within a row, while getClinicalRelevanceLevel says how many
 * dots are filled.
 */
import { View } from 'react-native';

import { Enums } from '@/common/Enums';
import { DefaultText } from '@/components/text/DefaultText';
import { getClinicalRelevanceLevel } from '@/milestones/milestoneHelpers';
import { PageTitle } from '@/milestones/research/PageTitle';
import { PoweredByConst } from '@/milestones/research/PoweredByConst';
import { poweredByStyles as styles } from '@/milestones/research/poweredByStyles';
import { FONT_SIZE } from '@/theme/StyleMetrics';

const texts = PoweredByConst.poweredBy3;
const { H, M, L } = Enums.ClinicalRelevance;

/**
 * The order here is the order on the page. The length is also the number of dots in each row, so a
 * fourth level would add a row and a fourth dot to all the others.
 */
const levels = [
  { level: H, label: 'High impact', context: texts.highImpact },
  { level: M, label: 'Medium impact', context: texts.mediumImpact },
  { level: L, label: 'Low impact', context: texts.lowImpact },
];

/** What the impact of a milestone means. */
export function PoweredBy3() {
  // Places count from 0: with coloredDots at 2, places 0 and 1 are filled and place 2 stays grey.
  // For the grey ones the comparison leaves false in the style list, which React Native ignores.
  return (
    <>
      <PageTitle>{texts.title}</PageTitle>
      <DefaultText style={styles.paragraph}>{texts.context}</DefaultText>
      {levels.map(({ level, label, context }) => (
        <View key={level} style={styles.impact}>
          <View style={styles.impactRow}>
            <DefaultText size={FONT_SIZE.LARGE}>{label}</DefaultText>
            <View style={styles.dots}>
              {levels.map((_, place) => (
                <View
                  key={place}
                  style={[styles.dot, place < getClinicalRelevanceLevel(level).coloredDots && styles.filledDot]}
                />
              ))}
            </View>
          </View>
          <DefaultText style={styles.paragraph}>{context}</DefaultText>
        </View>
      ))}
    </>
  );
}
