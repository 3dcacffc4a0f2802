/*
 * Rewords the report sections that explain the second result and hands other sections back as the
 * same object. Changed sections are copies, so the shared content stays intact.
 */
import type { Section } from '@/reports/about/sections';

const needsReview = 'Needs Review';
/**
 * Replacement matches exact case and swaps the first occurrence alone, hence the lowercase form
 * inside sentences.
 */
const [current, quoted] = ['discuss with pediatrician', needsReview.toLowerCase()];

/** The classic page calls the second result by another name. */
export function inClassicWords(section: Section): Section {
  switch (section.section) {
    case 'interPreting':
      return {
        ...section,
        data: section.data.map(result =>
          result.isLowRisk
            ? result
            : {
                ...result,
                resTitle: needsReview,
                resultInfo: result.resultInfo.replace(current, quoted),
                isPlain: false,
              },
        ),
      };
    case 'tip':
      return {
        ...section,
        content: section.content.replace('receive flags on the SWYC', `receive the result “${quoted}”`),
      };
    default:
      return section;
  }
}
