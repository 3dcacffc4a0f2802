import { Enums } from '@/common/Enums';
import { areaColors, type ColorSet } from '@/theme/areaColors';

export type AreaColors = Partial<ColorSet> & {
  /** `Enums.MilestoneUITabs` */
  id?: number;
};

const { OVERVIEW, SOCIAL, LANGUAGE, COGNITIVE, MOVEMENT, OVERDUE } = Enums.MilestoneUITabs;

const colorSets: readonly AreaColors[] = [
  { id: OVERVIEW, ...areaColors.none },
  { id: SOCIAL, ...areaColors.social },
  { id: LANGUAGE, ...areaColors.language },
  { id: COGNITIVE, ...areaColors.cognitive },
  { id: MOVEMENT, ...areaColors.movement },
  { id: OVERDUE, ...areaColors.overdue },
];

/** The colours of an area of development, or those of overdue milestones. */
export function getMilestoneTabColor(tab?: number | null): AreaColors {
  return colorSets.find(({ id }) => id === tab) ?? {};
}

export const overdueColors = getMilestoneTabColor(OVERDUE);

/** The full name of an area. */
export function areaName(area?: number | null): string {
  return Enums.MilestoneUITabs.CHOICES[area ?? ''] ?? '';
}

/** An area's name where room is short. */
export function shortAreaName(area?: number | null): string {
  return area === SOCIAL ? 'Soc/Emo' : areaName(area);
}
