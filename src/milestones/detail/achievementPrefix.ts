import { meaningOf, statusShown } from '@/components/milestone/answerMeanings';

type Answered = { readonly overdueKind?: number | null; readonly status?: number | null };

/** What stands before the day on which a child showed a milestone. */
export function achievementPrefix(answered: Answered): string {
  const { since, sinceLate } = meaningOf(statusShown(answered));
  return answered.overdueKind ? sinceLate : since;
}
