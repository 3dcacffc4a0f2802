import { Colors } from '@/theme/Colors';

export type ColorSet = {
  /** Borders, the chosen answer, rings */
  labelColor: string;
  /** Cards, and the track of a bar */
  bgColor: string;
  /** Chevrons, pills, and the filled part of a bar */
  selectedBgCol: string;
  /** Words on what is filled */
  onFill: string;
  /** Small words on a card, for which some colours are too light */
  onCard: string;
};

const inOneColor = (color: string, bgColor: string): ColorSet => ({
  labelColor: color,
  bgColor,
  selectedBgCol: color,
  onFill: Colors.white,
  onCard: color,
});

/** By these colours parents know the areas of development, on every screen. */
export const areaColors = {
  social: inOneColor(Colors.mileSocialLabelColor, Colors.mileSocialBgColor),
  language: inOneColor(Colors.mileLanguageLabelColor, Colors.mileLanguageBgColor),
  // White can't be read on yellow.
  cognitive: {
    ...inOneColor(Colors.mileCognitiveLabelColor, Colors.cumulus),
    onFill: Colors.textPrimary,
    onCard: Colors.textPrimary,
  },
  movement: { ...inOneColor(Colors.mileMovementLabelColor, Colors.mileMovementBgColor), onCard: Colors.textPrimary },
  /** What belongs to no area, or to all of them */
  none: {
    ...inOneColor(Colors.themeGreen, Colors.white),
    selectedBgCol: Colors.graphLightPurple,
    onFill: Colors.textPrimary,
  },
  overdue: inOneColor(Colors.mileOverdueLabelColor, Colors.mileOverdueBgColor),
} satisfies Record<string, ColorSet>;
