import { buildDateToSQLFmt, type DateValue } from '@/common/utils/dates';

/** An entry of the journal, or a milestone that was reached; each kind has its day under its own name. */
type JournalItem = {
  readonly __typename?: string;
  readonly date?: string | null;
  readonly date_behaviour?: string | null;
};

type DayGroup<Item> = { date: string; journalData: Item[] };

function dayOf(item: JournalItem): string | undefined {
  const date =
    item.__typename === 'JournalType'
      ? item.date
      : item.__typename === 'BehaviourDetailType'
        ? item.date_behaviour
        : undefined;
  return date ? buildDateToSQLFmt(date) : undefined;
}

/** The items of each day from the first to the last, latest day first; days without items are left out. */
export function getDateWiseJournalData<Item extends JournalItem>(
  items: readonly Item[],
  firstDay: DateValue,
  lastDay: DateValue,
): DayGroup<Item>[] {
  const first = buildDateToSQLFmt(firstDay);
  const last = buildDateToSQLFmt(lastDay);
  const days = new Map<string, Item[]>();
  for (const item of items) {
    const day = dayOf(item);
    if (day === undefined || day < first || day > last) continue;
    const sameDay = days.get(day);
    if (sameDay) sameDay.push(item);
    else days.set(day, [item]);
  }
  return [...days]
    .map(([date, journalData]) => ({ date, journalData }))
    .sort((one, other) => (one.date < other.date ? 1 : -1));
}
