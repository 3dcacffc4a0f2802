import type { Milestone, MilestoneMedium } from '@/classic/milestones/types';
import type { MilestoneAgeGroup } from '@/common/routes';
import { nodesOf } from '@/common/utils/lists';
import { readAfterSaves } from '@/milestones/answer/saves';
import behaviourResponseMediaQuery, {
  type APIsBehaviourMediaResponseQuery,
} from '@/milestones/operations/__generated__/APIsBehaviourMediaResponseQuery.graphql';
import behaviourAllResponsesAgeQuery, {
  type APIsBehaviourResponseAgeQuery,
} from '@/milestones/operations/__generated__/APIsBehaviourResponseAgeQuery.graphql';
import milestoneCategoriesQuery, {
  type APIsMilestoneCategoriesQuery,
} from '@/milestones/operations/__generated__/APIsMilestoneCategoriesQuery.graphql';
import { showAlert } from '@/platform/alert';
import { given } from '@/services/given';
import { fetchQuery } from '@/services/GraphqlClient';
import { useChildData } from '@/store/useChildData';

const PAGE = 100;

/** The milestones that the child has reached, page by page. */
async function loadResponded(id: string, after: string | null = null): Promise<string[]> {
  const answer = await fetchQuery<APIsBehaviourResponseAgeQuery>(behaviourAllResponsesAgeQuery, {
    id,
    first: PAGE,
    after,
  });
  const page = given(answer.behaviourResponse).behaviourdetailSet;
  const ids = nodesOf(page).flatMap(({ behaviour }) => behaviour?.id ?? []);
  const { hasNextPage, endCursor } = page?.pageInfo ?? {};
  return hasNextPage && endCursor ? [...ids, ...(await loadResponded(id, endCursor))] : ids;
}

/** The milestones of one age bracket, with what the family has recorded of them. */
export function useCategories({ age_min: ageMin, age_max: ageMax }: MilestoneAgeGroup) {
  const load = async (childId: string) => {
    const range = { ageMin, ageMax, childId };
    const [{ getBehaviourDetailsOfChild }, responded, { reactBehaviourMediaDetails }] = await Promise.all([
      fetchQuery<APIsMilestoneCategoriesQuery>(milestoneCategoriesQuery, range),
      loadResponded(childId),
      fetchQuery<APIsBehaviourMediaResponseQuery>(behaviourResponseMediaQuery, { id: childId }),
    ]);
    return {
      behaviours: given(getBehaviourDetailsOfChild) as readonly Milestone[],
      responded: new Set(responded),
      media: (reactBehaviourMediaDetails ?? []) as readonly MilestoneMedium[],
    };
  };

  return useChildData(childId => readAfterSaves(() => load(childId)), {
    keys: [ageMin, ageMax],
    loader: 'progress',
    onError: ({ message, fromService }) => fromService && showAlert('ERROR', message),
  });
}
