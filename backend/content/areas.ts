export type Area = 'social' | 'language' | 'cognitive' | 'movement';

/** The four areas of development. Milestones, activities, tips and articles each number them in their own way. */
export const areas: Record<Area, { title: string; milestone: number; activity: number; tip: number; article: number }> =
  {
    social: { title: 'Social and Emotional', milestone: 1, activity: 1, tip: 1, article: 2 },
    language: { title: 'Language', milestone: 2, activity: 3, tip: 3, article: 5 },
    cognitive: { title: 'Cognitive', milestone: 3, activity: 4, tip: 2, article: 3 },
    movement: { title: 'Movement', milestone: 4, activity: 2, tip: 5, article: 7 },
  };
