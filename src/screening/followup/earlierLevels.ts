import type { APIsGetAllfollowupResponsesQuery } from '@/screening/operations/__generated__/APIsGetAllfollowupResponsesQuery.graphql';

export type Response = NonNullable<
  NonNullable<APIsGetAllfollowupResponsesQuery['response']['followupResponses2']>[number]
>;

const byTime = (one: Response, other: Response) => String(one.createdAt).localeCompare(String(other.createdAt));

/** The answers by level, oldest first. A level counts as old as its last answer in the service's list. */
export function earlierLevels(responses: readonly Response[]) {
  const levels = new Map<string, Response[]>();
  for (const response of responses) {
    const id = response.followupQuestion?.followupLevel?.id ?? '';
    levels.set(id, [...(levels.get(id) ?? []), response]);
  }
  return [...levels]
    .sort(([, one], [, other]) => byTime(one[one.length - 1], other[other.length - 1]))
    .map(([id, own]) => ({ id, text: own[0].followupQuestion?.followupLevel?.text, responses: [...own].sort(byTime) }));
}
