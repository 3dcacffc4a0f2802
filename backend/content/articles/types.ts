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
  /** HTML: read inside the app, or on a page of its own when a site publishes it */
  content?: string;
  /** an article of somebody else */
  url?: string;
  /** who publishes it */
  hostSite?: string;
}
