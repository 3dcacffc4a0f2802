/*
 * Turns a report of counts per mood into labelled, pictured percentages in a fixed order.
 */
import { moodImages } from '@/assets/Images';

export type MoodReport = Readonly<Record<string, number | undefined>>;

const moods = [
  { name: 'EXTREMELY_HAPPY', label: 'Extremely Happy', picture: moodImages.EXCITED },
  { name: 'HAPPY', label: 'Happy', picture: moodImages.HAPPY },
  { name: 'NEUTRAL', label: 'Neutral', picture: moodImages.OK },
  { name: 'SAD', label: 'Sad', picture: moodImages.SAD },
  { name: 'EXTREMELY_SAD', label: 'Extremely Sad', picture: moodImages.CRYING },
];

/** Each mood's share of all entries, in per cent; nothing without entries. */
export function moodShares(report: MoodReport | undefined) {
  const overall = report?.overall;
  if (!overall) return undefined;
  // A mood that the report lacks counts as 0. With 3 entries in all, HAPPY 1 and SAD 2 give 33.3
  // and 66.7.
  return moods.map(({ name, ...mood }) => ({ ...mood, share: ((report[name] ?? 0) / overall) * 100 }));
}
