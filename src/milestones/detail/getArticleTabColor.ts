import { Enums } from '@/common/Enums';
import { areaColors, type ColorSet } from '@/theme/areaColors';
import { Colors } from '@/theme/Colors';

const { BEHAVIOURANDSOCIAL, COGNITIVE, LANGUAGE, PHYSICAL } = Enums.ArticleCategory;

const ofAreas: Readonly<Record<number, ColorSet>> = {
  [BEHAVIOURANDSOCIAL]: areaColors.social,
  [COGNITIVE]: areaColors.cognitive,
  [LANGUAGE]: areaColors.language,
  [PHYSICAL]: areaColors.movement,
};

const others = { selectedBgCol: Colors.themeGreen1, onFill: Colors.white };

/** Articles on an area of development have its colour, all others the app's green. */
export const getArticleTabColor = (category?: number | null): Pick<ColorSet, 'selectedBgCol' | 'onFill'> =>
  ofAreas[category ?? -1] ?? others;
