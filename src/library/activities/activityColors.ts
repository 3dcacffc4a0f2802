/*
 * Gives each area of development its set of colours, looked up by the category of an activity. A
 * category that has no set gets the default one, so callers always receive colours.
 */
import { Enums } from '@/common/Enums';
import { Colors } from '@/theme/Colors';

export type ActivityColors = {
  /** `Enums.ActivitiesCategory`, or "default" without one of an area */
  id: number | 'default';
  labelColor: string;
  bgColor: string;
  selectedBgCol: string;
};

const { SOCIAL_EMOTIONAL, MOVEMENT, LANGUAGE, COGNITIVE } = Enums.ActivitiesCategory;

/**
 * `inOneColor` can be called above its own place because function declarations are hoisted; as a
 * `const` arrow it would fail here.
 */
const colorSets: readonly ActivityColors[] = [
  inOneColor(SOCIAL_EMOTIONAL, Colors.mileSocialLabelColor, Colors.mileSocialBgColor),
  inOneColor(MOVEMENT, Colors.mileMovementLabelColor, Colors.mileMovementBgColor),
  inOneColor(LANGUAGE, Colors.mileLanguageLabelColor, Colors.mileLanguageBgColor),
  inOneColor(COGNITIVE, Colors.mileCognitiveLabelColor, Colors.cumulus),
];

/**
 * Also the answer for null, undefined and unknown numbers.
 */
const ofNoArea: ActivityColors = {
  id: 'default',
  labelColor: Colors.themeGreen,
  bgColor: Colors.white,
  selectedBgCol: Colors.graphLightPurple,
};

/**
 * Label and selected background are the same colour, so text on a selected one needs another
 * colour than `labelColor`.
 */
function inOneColor(id: number, color: string, bgColor: string): ActivityColors {
  return { id, labelColor: color, bgColor, selectedBgCol: color };
}

/** The colours of an activity's area of development. */
export const getActivityTabColor = (category?: number | null): ActivityColors =>
  colorSets.find(({ id }) => id === category) ?? ofNoArea;
