/*
 * Finds a tab's pale colours from its label. The rows are keyed by tab number, and the label of
 * each number comes from `MilestoneUITabs.CHOICES`: "Language" matches number 2 and gives that
 * row. The match is exact, and an unknown label gives an empty object, so callers must cope with
 * missing colours.
 */
import { Enums } from '@/common/Enums';
import { Colors } from '@/theme/Colors';

const { MilestoneUITabs } = Enums;

type PaleColors = { id: number; labelColor: string; bgColor: string; selectedBgCol: string };

/**
 * `as const` keeps each row a tuple of four, so that the number and the colours keep their own
 * types when taken apart below.
 */
const colorSets: readonly PaleColors[] = (
  [
    [MilestoneUITabs.OVERVIEW, Colors.themeGreen, Colors.white, Colors.graphLightPurple],
    [MilestoneUITabs.SOCIAL, Colors.graphPillPurple, Colors.tipSafetyBehaviourSocialBG, Colors.graphLightPurple],
    [MilestoneUITabs.LANGUAGE, Colors.loaderBg, Colors.timelinePostBg, Colors.themeSkyBlue],
    [MilestoneUITabs.COGNITIVE, Colors.graphPillGreen, Colors.aquaSpring, Colors.graphLightGreen],
    [MilestoneUITabs.MOVEMENT, Colors.graphPillYellow, Colors.cumulus, Colors.themeBrightYellow],
    [MilestoneUITabs.OVERDUE, Colors.themeRed, Colors.themeRedLight, Colors.themeRedLight],
  ] as const
).map(([id, labelColor, bgColor, selectedBgCol]) => ({ id, labelColor, bgColor, selectedBgCol }));

/** The paler colours of an area, by its label: suggested milestones and favorite activities have them. */
export const getTabColor = (label: string): Partial<PaleColors> =>
  colorSets.find(({ id }) => MilestoneUITabs.CHOICES[id] === label) ?? {};
