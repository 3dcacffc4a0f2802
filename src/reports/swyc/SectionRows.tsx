/*
 * Draws the tappable rows of a SWYC result: sectionsOf supplies and orders the sections,
 * generateTitle draws what stands in a row.
 */
import { Touchable } from '@/components/button/Touchable';
import type { Answered } from '@/reports/pieces/reportTexts';
import type { Assessment } from '@/reports/pieces/useAssessment';
import { generateTitle } from '@/reports/swyc/generateTitle';
import { isWithoutRow, sectionsOf } from '@/reports/swyc/swycScores';

type Props = { result: Pick<Assessment, 'swycScores'> & Answered; onPress?: (section: number) => void };

/** A row for each section, in the order of the questionnaire. */
export function SectionRows({ result, onPress }: Props) {
  // The filter has to come before the map: generateTitle returns null for these same sections,
  // which would leave a Touchable with nothing in it.
  return sectionsOf(result)
    .filter(({ swycSection }) => !isWithoutRow(swycSection))
    .map(section => (
      <Touchable key={section.id} onPress={() => onPress?.(section.swycSection ?? 0)}>
        {generateTitle(section, result)}
      </Touchable>
    ));
}
