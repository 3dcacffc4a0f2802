import { Enums } from '@/common/Enums';
import { Colors } from '@/theme/Colors';

const { BEHAVIOURANDSOCIAL, COGNITIVE, LANGUAGE, PHYSICAL } = Enums.ArticleCategory;

const ofAreas: Readonly<Record<number, string>> = {
  [BEHAVIOURANDSOCIAL]: Colors.mileSocialLabelColor,
  [COGNITIVE]: Colors.mileCognitiveLabelColor,
  [LANGUAGE]: Colors.mileLanguageLabelColor,
  [PHYSICAL]: Colors.mileMovementLabelColor,
};

/** Articles on an area of development have its colour, all others the app's green. */
export const getArticleTabColor = (category?: number | null): string =>
  ofAreas[category ?? -1] ?? Colors.themeGreen1;
