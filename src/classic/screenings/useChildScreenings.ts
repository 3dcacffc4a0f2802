/*
 * Loads a child's screenings and prepares them for a classic tab. The hook hands `load` to
 * `useWithAvailability`; `load` queries by id, keeps what the tab's own filter accepts, sorts it
 * newest first and adds whether the birth was premature. The predicates at the end serve as such
 * filters.
 */
import { useWithAvailability } from '@/clinical/useWithAvailability';
import { Enums } from '@/common/Enums';
import { newestFirst, nodesOf } from '@/common/utils/lists';
import childQuery, { type APIsChildQuery } from '@/screening/operations/__generated__/APIsChildQuery.graphql';
import { fetchQuery } from '@/services/GraphqlClient';

type ChildRecord = NonNullable<APIsChildQuery['response']['child']>;
type Connection = NonNullable<ChildRecord['assessments']>;
/**
 * Unwraps the nullable layers of the generated query type, so the type follows the query when that
 * is regenerated.
 */
export type Screening = NonNullable<NonNullable<NonNullable<Connection['edges']>[number]>['node']>;

/** In weeks of pregnancy */
const FULL_TERM = 37;

/** What a classic tab shows of the selected child: the screenings that `isShown` picks, newest first. */
export function useChildScreenings(isShown: (screening: Screening) => boolean) {
  const load = async (id: string) => {
    const { child } = await fetchQuery<APIsChildQuery>(childQuery, { id });
    // A missing week or 0 counts as not premature; 36 does count, 37 no longer.
    const week = child?.birthPrematureWeek;
    return {
      isPremature: Boolean(week && week < FULL_TERM),
      screenings: newestFirst(nodesOf(child?.assessments).filter(isShown)),
    };
  };

  return useWithAvailability(load, { loader: 'progress' });
}

const { COMPLETED, REVIEW_COMPLETED, MISSED } = Enums.AssessmentStatus;
/**
 * A missing status is compared as 0.
 */
const isOneOf = (status: number | null | undefined, ...wanted: number[]) => wanted.includes(status ?? 0);

export const isMissed = ({ status }: Screening) => status === MISSED;
export const isCompleted = ({ status }: Screening) => isOneOf(status, COMPLETED, REVIEW_COMPLETED);
export const isAutismResult = ({ kind, status }: Screening) =>
  kind === Enums.AssessmentKind.MCHAT && isOneOf(status, COMPLETED, MISSED);
/**
 * Takes in whatever is not MCHAT, a screening without a kind included.
 */
export const isDevelopmentResult = (screening: Screening) =>
  screening.kind !== Enums.AssessmentKind.MCHAT && (isCompleted(screening) || isMissed(screening));
