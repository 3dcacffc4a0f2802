import { Enums } from '@/common/Enums';
import { Colors } from '@/theme/Colors';

export type AreaColors = {
  /** `Enums.MilestoneUITabs` */
  id?: number;
  /** Borders, the chosen answer, rings */
  labelColor?: string;
  /** Cards, and the track of a bar */
  bgColor?: string;
  /** Chevrons, and the filled part of a bar */
  selectedBgCol?: string;
  /** Words on a filled control */
  onFill?: string;
};

const { OVERVIEW, SOCIAL, LANGUAGE, COGNITIVE, MOVEMENT, OVERDUE } = Enums.MilestoneUITabs;

const colorSets: AreaColors[] = [
  { ...inOneColor(OVERVIEW, Colors.themeGreen, Colors.white), selectedBgCol: Colors.graphLightPurple },
  inOneColor(SOCIAL, Colors.mileSocialLabelColor, Colors.mileSocialBgColor),
  inOneColor(LANGUAGE, Colors.mileLanguageLabelColor, Colors.mileLanguageBgColor),
  // White can't be read on yellow.
  { ...inOneColor(COGNITIVE, Colors.mileCognitiveLabelColor, '#FFFBEB'), onFill: Colors.textPrimary },
  inOneColor(MOVEMENT, Colors.mileMovementLabelColor, Colors.mileMovementBgColor),
  inOneColor(OVERDUE, Colors.mileOverdueLabelColor, Colors.mileOverdueBgColor),
];

function inOneColor(id: number, color: string, bgColor: string): AreaColors {
  return { id, labelColor: color, bgColor, selectedBgCol: color, onFill: Colors.white };
}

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
