/*
 * Renders one row of a SWYC report, the title on the left and the outcome on the right.
 * SectionValue picks the form of the outcome: sub-scores if there are any, else a mark for
 * sections numbered above POSI and the plain score for the others. That choice rests on the
 * numeric order of Enums.SWYCSection. Nothing is calculated here; scores and review flags arrive
 * with the section.
 */
import { StyleSheet, View } from 'react-native';

import { Enums } from '@/common/Enums';
import { NOT_AVAILABLE } from '@/common/utils/screening';
import { ResultMark } from '@/components/screening/ResultMark';
import { DefaultText } from '@/components/text/DefaultText';
import type { Answered } from '@/reports/pieces/reportTexts';
import { isWithoutRow, rowTitle, type SectionScore } from '@/reports/swyc/swycScores';
import { Colors } from '@/theme/Colors';
import { FONT_SIZE } from '@/theme/StyleMetrics';

const colorOf = (needsReview?: boolean | null) => (needsReview ? Colors.themeRed : Colors.textPrimary);

/** The row of one section, with its score or a mark; nothing for a section that has none. */
export function generateTitle(section: SectionScore, result: Answered) {
  if (isWithoutRow(section.swycSection)) return null;
  return (
    <View style={styles.row}>
      <DefaultText style={styles.title}>{rowTitle(section.swycSection, result)}</DefaultText>
      <SectionValue section={section} />
    </View>
  );
}

function SectionValue({ section: { swycSection, swycSubScore, needsReview, score } }: { section: SectionScore }) {
  // Null parts are dropped first, so that index and length count what is really shown: 4, null, 2
  // reads "4-2". A part that is there but has no score keeps its place as a dash.
  const parts = swycSubScore?.flatMap(part => part ?? []) ?? [];
  if (parts.length)
    return (
      <DefaultText>
        {parts.map((part, index) => (
          <DefaultText key={part.id} color={colorOf(part.needsReview)}>
            {`${part.score ?? '–'}${index < parts.length - 1 ? '-' : ''}`}
          </DefaultText>
        ))}
      </DefaultText>
    );
  const hasMark = (swycSection ?? 0) > Enums.SWYCSection.POSI;
  // Compared with null and not by truthiness, because a score of 0 and a needsReview of false are
  // results to show.
  if ((hasMark ? needsReview : score) == null) return <DefaultText color={Colors.textCol}>{NOT_AVAILABLE}</DefaultText>;
  if (hasMark) return <ResultMark isFlagged={needsReview === true} size={FONT_SIZE.XX_LARGE} />;
  return <DefaultText color={colorOf(needsReview)}>{score}</DefaultText>;
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    minHeight: 48,
    paddingVertical: 8,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Colors.borderColor,
  },
  title: { flexShrink: 1 },
});
