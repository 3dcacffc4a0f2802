import { ImageIconFiles } from '@/assets/Images';
import { Enums } from '@/common/Enums';
import { Colors } from '@/theme/Colors';

const { H, L } = Enums.ClinicalPercentageRelevance;

const advanced = { label: 'Advanced', color: Colors.pillGreenLight, Star: ImageIconFiles.EARLY_ADVANCED_STAR };
const typical = { label: 'Typical', color: Colors.pillGreenDark, Star: ImageIconFiles.AGE_APPROPRIATE_STAR };
const needsSupport = { label: 'Needs support', color: Colors.pillPink, Star: ImageIconFiles.GROWTH_OPPORTUNITY_STAR };

/** Where a child can stand in an area, in the order of the legend. */
export const bands = [advanced, typical, needsSupport];

/** `relevance`: `Enums.ClinicalPercentageRelevance` */
export function bandOf(relevance?: number | null) {
  if (relevance === H) return advanced;
  return relevance === L ? needsSupport : typical;
}
