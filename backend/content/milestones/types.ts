import type { ActivityId } from '../activities';
import type { Area } from '../areas';

export interface Milestone {
  id: string;
  area: Area;
  text: string;
  /** ages in months by which a quarter and three quarters of children show it; the second one decides its bracket */
  typical: [number, number];
  /** how much a delay matters: high, medium, low */
  relevance: 'H' | 'M' | 'L';
  /** up to three drawings, see scenes.ts */
  picture: string[];
  info: string;
  tip: string;
  activities: ActivityId[];
}
