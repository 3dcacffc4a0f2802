/*
 * Loads the milestones of an age bracket together with the ids the child has reached and the
 * recorded media, through three separate reads. Each goes through `readAfterSaves`, from the
 * module that also provides `saveInTurn` for the writes. The milestones decide whether there is
 * any data or a failure to return; the other two fill in when they arrive and have fallbacks until
 * then.
 */
import type { Milestone, MilestoneMedium } from '@/classic/milestones/types';
import type { MilestoneAgeGroup } from '@/common/routes';
import { nodesOf } from '@/common/utils/lists';
import { readAfterSaves } from '@/components/milestone/saves';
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
import { fetchQuery } from '@/services/GraphqlClient';
import { useChildData } from '@/store/useChildData';

/**
 * With 250 reached milestones, `loadResponded` makes three requests, for 100, 100 and 50.
 */
const PAGE = 100;

/** The milestones that the child has reached, page by page. */
async function loadResponded(id: string, after: string | null = null): Promise<string[]> {
  const answer = await fetchQuery<APIsBehaviourResponseAgeQuery>(behaviourAllResponsesAgeQuery, {
    id,
    first: PAGE,
    after,
  });
  const page = answer.behaviourResponse?.behaviourdetailSet;
  // An entry without a milestone or an id yields an empty array, which `flatMap` drops, so the
  // result holds only real ids.
  const ids = nodesOf(page).flatMap(({ behaviour }) => behaviour?.id ?? []);
  const { hasNextPage, endCursor } = page?.pageInfo ?? {};
  // Needs the cursor as well as the flag: going on with a null cursor would ask for the first page
  // again, without end. The pages load one after another, and if one fails, the whole read fails.
  return hasNextPage && endCursor ? [...ids, ...(await loadResponded(id, endCursor))] : ids;
}

async function loadMedia(id: string) {
  const answer = await fetchQuery<APIsBehaviourMediaResponseQuery>(behaviourResponseMediaQuery, { id });
  return (answer.reactBehaviourMediaDetails ?? []) as readonly MilestoneMedium[];
}

/** The milestones of one age bracket, and as soon as it is there, what the family has recorded of them. */
export function useCategories({ age_min: ageMin, age_max: ageMax }: MilestoneAgeGroup) {
  const load = async (childId: string) => {
    const range = { ageMin, ageMax, childId };
    const answer = await fetchQuery<APIsMilestoneCategoriesQuery>(milestoneCategoriesQuery, range);
    return (answer.getBehaviourDetailsOfChild ?? []) as readonly Milestone[];
  };

  // Only this read depends on the age bracket, so only it lists the two ages as keys.
  const milestones = useChildData(id => readAfterSaves(() => load(id)), { keys: [ageMin, ageMax], loader: 'progress' });
  // An error that didn't come from the service passes without an alert; either way the reached ids
  // fall back to the checked milestones.
  const responded = useChildData(id => readAfterSaves(() => loadResponded(id)), {
    onError: ({ message, fromService }) => fromService && showAlert('ERROR', message),
  });
  const media = useChildData(id => readAfterSaves(() => loadMedia(id)));

  const { data: behaviours, failure } = milestones;
  // Used until the reached ids are there, or if they fail to load. If only a of a and b is
  // checked, the set starts as just a.
  const checked = () => behaviours?.filter(({ isChecked }) => isChecked).map(({ id }) => id);
  return {
    data: behaviours && {
      behaviours,
      responded: new Set(responded.data ?? checked()),
      media: media.data ?? [],
    },
    failure,
    reload: () => [milestones, responded, media].forEach(({ reload }) => reload()),
  };
}
