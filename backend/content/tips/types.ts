/** In the order of their numbers on the wire, which begin with 1 */
export const tipTopics = ['social', 'family', 'language', 'nutrition', 'physical', 'safety', 'sleep'] as const;

export interface Tip {
  id: string;
  topic: (typeof tipTopics)[number];
  months: [number, number];
  /** up to three drawings, see scenes.ts; a tip can do without */
  picture: string[];
  title: string;
  body: string;
}
