import { Enums } from '@/common/Enums';
import { areaColors, type ColorSet } from '@/theme/areaColors';

export type ActivityColors = ColorSet & {
  /** `Enums.ActivitiesCategory`, or "default" without one of an area */
  id: number | 'default';
};

const { SOCIAL_EMOTIONAL, MOVEMENT, LANGUAGE, COGNITIVE } = Enums.ActivitiesCategory;

const colorSets: readonly ActivityColors[] = [
  { id: SOCIAL_EMOTIONAL, ...areaColors.social },
  { id: MOVEMENT, ...areaColors.movement },
  { id: LANGUAGE, ...areaColors.language },
  { id: COGNITIVE, ...areaColors.cognitive },
];

const ofNoArea: ActivityColors = { id: 'default', ...areaColors.none };

/** The colours of an activity's area of development. */
export const getActivityTabColor = (category?: number | null): ActivityColors =>
  colorSets.find(({ id }) => id === category) ?? ofNoArea;
