import type { Area } from '../areas';

export const proes = ['Play', 'Relationships', 'Observe', 'Experience'] as const;
export const durations = ['5 min', '15 min', '30 min', '60 min', '30+ min', '60+ min'] as const;
export const difficulties = ['Too easy', 'Perfect', 'Too hard'] as const;
export const frequencies = [
  'Regularly',
  'Once a day',
  'Once a week',
  'Multiple times/day',
  'Multiple times/week',
] as const;
export const locations = [
  'Playtime',
  'Diaper Change',
  'Bed Time',
  'Bathtime',
  'Mealtime',
  'In the Community',
  'Anywhere',
  'Getting dressed',
  'Laundry',
] as const;

export interface Activity {
  title: string;
  area: Area;
  /** from and to which age */
  months: [number, number];
  proe: (typeof proes)[number];
  duration: (typeof durations)[number];
  frequency: (typeof frequencies)[number];
  location: (typeof locations)[number];
  /** up to three drawings, see scenes.ts */
  picture: string[];
  /** a line under the title that says what it is good for */
  context: string;
  materials: string;
  /** how most families have found it; left out while too few have tried it */
  difficulty?: (typeof difficulties)[number];
  steps: string[];
}
