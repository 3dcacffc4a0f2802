import { Enums } from '@/common/Enums';
import { Colors } from '@/theme/Colors';

type TipColors = {
  /** Words on `homeCardBG` */
  labelColor: string;
  /** Of a card */
  bgColor: string;
  /** A wash over a picture, from top to bottom */
  gradientColors: readonly [string, string];
  /** The bar at the foot of a tile */
  homeCardBG: string;
};

const purple: TipColors = {
  labelColor: Colors.white,
  bgColor: Colors.graphLightPurple,
  gradientColors: [Colors.goldenrod, Colors.goldenrod],
  homeCardBG: Colors.graphPillPurple,
};
const yellow: TipColors = {
  labelColor: Colors.textPrimary,
  bgColor: Colors.cumulus,
  gradientColors: [Colors.goldenrod, Colors.goldenrod],
  homeCardBG: Colors.dullYellow,
};
const blue: TipColors = {
  labelColor: Colors.textPrimary,
  bgColor: Colors.timelinePostBg,
  gradientColors: [Colors.paleBlue, Colors.paleBlue],
  homeCardBG: Colors.iceCold,
};
const green: TipColors = {
  labelColor: Colors.white,
  bgColor: Colors.tipFamilyNutritionBG,
  gradientColors: [Colors.paleSkyBlue, Colors.paleSkyBlue],
  homeCardBG: Colors.graphPillGreen,
};

const { BEHAVIOUR_AND_SOCIAL, LANGUAGE_AND_COMMUNICATION, NUTRITION, SAFETY, SLEEP } = Enums.ParentTipsCategory;

const colorSets: Readonly<Record<number, TipColors | undefined>> = {
  [BEHAVIOUR_AND_SOCIAL]: purple,
  [LANGUAGE_AND_COMMUNICATION]: blue,
  [NUTRITION]: green,
  [SAFETY]: purple,
  [SLEEP]: green,
};

/** The colours of a category of tips; the others and the favorites are yellow. */
export const getTabColor = (category: number): TipColors => colorSets[category] ?? yellow;
