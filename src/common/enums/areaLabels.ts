/** Colours, tabs and headings of the areas are found by these texts in four of the sets. */
export const areaLabels = {
  SOCIAL: 'Social and Emotional',
  LANGUAGE: 'Language',
  COGNITIVE: 'Cognitive',
  MOVEMENT: 'Movement',
} as const;
