/*
 * Turns a flat list of activities into the rows of the library: headings, activities and a
 * placeholder. Within each group the order of the incoming list is kept.
 */
import { Enums } from '@/common/Enums';
import type { ListedActivity } from '@/library/activities/types';

const { MEDIUM, LOW, HIGH, CHOICES } = Enums.DIFFICULTY;

/** An activity with what the parent has last said of it. */
export type Told = {
  activity: ListedActivity;
  isTried: boolean;
  /** `Enums.DIFFICULTY` */
  rating: number | null;
};

export type LibraryRow =
  | { key: string; kind: 'heading'; title: string; isSmall?: boolean }
  | { key: string; kind: 'activity'; activity: ListedActivity }
  | { key: string; kind: 'none' };

/** First what is still to try, then what was tried, by how hard it was. */
export function libraryRows(list: readonly Told[], difficulty: number | null): LibraryRow[] {
  // The group is part of the key because an activity rated without having been tried appears
  // twice, for example as "try a" and "Difficulty: Perfect a".
  const cards = (group: string, members: readonly Told[]): LibraryRow[] =>
    members.map(({ activity }) => ({ key: `${group} ${activity.id}`, kind: 'activity', activity }));

  const toTry = cards(
    'try',
    list.filter(({ isTried }) => !isTried),
  );
  // Rated activities are left out here, since they follow under their rating.
  const tried = cards(
    'tried',
    list.filter(({ isTried, rating }) => isTried && rating === null),
  );
  // Null stands for all ratings, while 0 is a filter like the others. `isTried` plays no part
  // here.
  const rated = (difficulty === null ? [MEDIUM, LOW, HIGH] : [difficulty]).flatMap(value => {
    const group = `Difficulty: ${CHOICES[value]}`;
    const members = cards(
      group,
      list.filter(({ rating }) => rating === value),
    );
    // A rating without activities gets no heading.
    return members.length ? [{ key: group, kind: 'heading' as const, title: group, isSmall: true }, ...members] : [];
  });

  // An empty list still gives two rows, the first heading and the placeholder.
  return [
    { key: 'try', kind: 'heading', title: 'Try these activities' },
    ...(toTry.length ? toTry : [{ key: 'none', kind: 'none' as const }]),
    ...(tried.length + rated.length ? [{ key: 'tried', kind: 'heading' as const, title: 'Tried activities' }] : []),
    ...tried,
    ...rated,
  ];
}
