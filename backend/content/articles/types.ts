/** In the order of their numbers on the wire, which begin with 1 */
export const articleTopics = [
  'clinician',
  'social',
  'cognitive',
  'family',
  'language',
  'nutrition',
  'physical',
  'safety',
  'sleep',
] as const;

export interface Article {
  id: string;
  topic: (typeof articleTopics)[number];
  months: [number, number];
  /** up to three drawings, see scenes.ts */
  picture: string[];
  title: string;
  highlight: string;
  isFeatured?: boolean;
  isNew?: boolean;
  author?: string;
  /** HTML of an article that is read inside the app */
  content?: string;
  /** an article elsewhere, and who publishes it */
  url?: string;
  hostSite?: string;
}
