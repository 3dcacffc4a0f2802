import { isEmpty } from '@/common/utils/text';

/** A kind of content and the weekdays on which it is shown. */
const groups = ['[Sunday,Wednesday]', '[Tuesday]', '[Saturday,Monday]', '[Thursday]', '[Friday]'] as const;

type Group = (typeof groups)[number];

/** What the service has sent for a day, with the name of its type. */
export type SplashContent = { readonly __typename?: string; readonly id?: string };

export type SplashItem<Content = SplashContent> = {
  data: Content;
  /** How often it is still shown today, this time included */
  count: number;
  /** Which of a card's two looks it has */
  screen: boolean;
};

type SplashRecord = Record<Group, SplashItem>;

const groupOf = (day: string) => groups.find(group => group.includes(day))!;

/** The record as it lies on the phone; undefined for none, or for one that can't be used. */
export function readRecord(text: string | null): SplashRecord | undefined {
  try {
    const record = JSON.parse(text ?? 'null') as SplashRecord | null;
    return groups.every(group => typeof record?.[group]?.count === 'number') ? record! : undefined;
  } catch {
    return undefined;
  }
}

type Next = { item?: SplashItem; toFetch?: Pick<SplashItem, 'screen'> };

/** What a day still has to show: something that is here already, something to ask for, or nothing. */
export function nextSplash(record: SplashRecord | undefined, day: string): Next {
  if (!record) return { toFetch: { screen: true } };
  const { data, count, screen } = record[groupOf(day)];
  if (!isEmpty(data) && count > 0) return { item: { data, count, screen } };
  return isEmpty(data) && count === 1 ? { toFetch: { screen } } : {};
}

/** The record once an item is shown; what the parent has finished doesn't come back that day. */
export function afterShowing(
  record: SplashRecord | undefined,
  day: string,
  { data, count, screen }: SplashItem,
  isFinished: boolean,
): SplashRecord {
  const turnsOver = ['Thursday', 'Saturday', 'Sunday'].includes(day) && count === 1;
  const entries = groups.map(group => {
    if (group !== groupOf(day)) return [group, { data: {}, count: 1, screen: record?.[group].screen ?? true }];
    const left = isFinished ? { data: {}, count: 0 } : { data, count: count - 1 };
    return [group, { ...left, screen: turnsOver ? !screen : screen }];
  });
  return Object.fromEntries(entries) as SplashRecord;
}
