/*
 * Keeps five lists of age brackets and loads each when it is first asked for. The thunks go
 * through `cached`, which answers from a filled list or else asks the service and stores the
 * result with `keepAgeGroup`. All lists belong to one owner, `ageGroupsOf`, made of the child's id
 * and age in days, and a listener on `setChild` empties them when it changes. A child has to be
 * selected before its brackets are loaded, or the answer is dropped.
 */
import { action, actionOn, thunk, type Action, type ActionOn, type Thunk } from 'easy-peasy';

import { Enums } from '@/common/Enums';
import { ageInDays } from '@/common/utils/childAge';
import getArticlesAgeBrackets, {
  type APIsArticlesGetArticlesAgeBracketQuery,
} from '@/library/operations/__generated__/APIsArticlesGetArticlesAgeBracketQuery.graphql';
import getAgeGroupsForActivitiesQuery, {
  type APIsDashboardGetAgeGroupsForActivitiesQuery,
} from '@/library/operations/__generated__/APIsDashboardGetAgeGroupsForActivitiesQuery.graphql';
import getAgeGroupsForTipsQuery, {
  type APIsDashboardGetAgeGroupsForTipsQuery,
} from '@/library/operations/__generated__/APIsDashboardGetAgeGroupsForTipsQuery.graphql';
import getMilestoneAgeBracketsAPI, {
  type MilestoneAPIsgetAgeBracketsQuery,
} from '@/milestones/operations/__generated__/MilestoneAPIsgetAgeBracketsQuery.graphql';
import { fetchQuery } from '@/services/GraphqlClient';
import type { AuthModel } from '@/store/authModel';
import { set } from '@/store/set';

/** A bracket of the activities, tips and articles. */
export type LibraryAgeGroup = {
  id: string;
  age_group: string;
  age_min?: number | null;
  age_max?: number | null;
  current?: boolean;
};

/** A bracket of the milestones and of smart detection. */
export type MilestoneAgeGroup = {
  id: string;
  ageGroup: string | null;
  ageMin: number | null;
  ageMax: number | null;
  /** `Enums.AgeBracketChronology` as decimal text */
  chronology: string | null;
  toShowBracket: boolean | null;
  /** `Enums.AgeBracketCategory` */
  validAgeBrackets: number | null;
};

type ForChild = { childId: string };
/**
 * Resolves with undefined when there was no list to keep or the selection changed during the wait,
 * so callers have to allow for it.
 */
type ListThunk<Entry> = Thunk<
  AgeGroupModel,
  ForChild,
  unknown,
  AuthModel & AgeGroupModel,
  Promise<Entry[] | undefined>
>;

/**
 * Only the lists, apart from the actions: its keys limit what `cached` can fill, and one object of
 * this type can empty them all.
 */
interface AgeGroups {
  activitiesAgeGroup: LibraryAgeGroup[];
  tipsAgeGroup: LibraryAgeGroup[];
  articlesAgeGroup: LibraryAgeGroup[];
  milestoneAgeGroup: MilestoneAgeGroup[];
  smartDetectionAgeGroup: MilestoneAgeGroup[];
}

export interface AgeGroupModel extends AgeGroups {
  /** The child and the age that the lists belong to */
  ageGroupsOf: string;
  forgetFormerAgeGroups: ActionOn<AgeGroupModel, AuthModel>;
  /**
   * Takes some of the lists and leaves the others as they are.
   */
  keepAgeGroup: Action<AgeGroupModel, Partial<AgeGroups>>;
  setActivitiesAgeGroup: Action<AgeGroupModel, LibraryAgeGroup[]>;
  setTipsAgeGroup: Action<AgeGroupModel, LibraryAgeGroup[]>;
  setArticlesAgeGroup: Action<AgeGroupModel, LibraryAgeGroup[]>;
  setMilestoneAgeGroup: Action<AgeGroupModel, MilestoneAgeGroup[]>;
  setSmartDetectionAgeGroup: Action<AgeGroupModel, MilestoneAgeGroup[]>;
  resetAgeGroup: Action<AgeGroupModel>;
  getActivitiesAgeGroup: ListThunk<LibraryAgeGroup>;
  getTipsAgeGroup: ListThunk<LibraryAgeGroup>;
  getArticlesAgeGroup: ListThunk<LibraryAgeGroup>;
  getMilestoneAgeGroup: ListThunk<MilestoneAgeGroup>;
  getSmartDetectionAgeGroup: ListThunk<MilestoneAgeGroup>;
}

const noAgeGroups: AgeGroups = {
  activitiesAgeGroup: [],
  tipsAgeGroup: [],
  articlesAgeGroup: [],
  milestoneAgeGroup: [],
  smartDetectionAgeGroup: [],
};

/**
 * Answers from the filled list. An answer of the service is kept only while the child that it was
 * asked for is still the selected one, at the same age; a late one must not fill the pickers of another child.
 */
const cached = <Key extends keyof AgeGroups>(
  key: Key,
  load: (variables: ForChild) => Promise<AgeGroups[Key] | null | undefined>,
) =>
  thunk<AgeGroupModel, ForChild, unknown, AuthModel & AgeGroupModel, Promise<AgeGroups[Key] | undefined>>(
    async (actions, variables, { getStoreState }) => {
      // The list isn't compared with the `childId` asked for. It belongs to the selected child
      // because `forgetFormerAgeGroups` has emptied those of the former one.
      const known = (getStoreState() as AgeGroups)[key];
      // An empty list counts as unknown, so a service that has no brackets is asked again at the
      // next call.
      if (known.length) return known;
      // Remembered before the wait, to be compared with the owner afterwards.
      const { ageGroupsOf } = getStoreState();
      const list = await load(variables);
      // Read afresh, because the selection may have changed while the service was answering.
      const now = getStoreState();
      // The id alone would not do: if the owner goes from 'ChildType-1 400' to 'ChildType-1 401',
      // the child is the same but the brackets were chosen for another age.
      if (!list || now.child.id !== variables.childId || now.ageGroupsOf !== ageGroupsOf) return undefined;
      actions.keepAgeGroup({ [key]: list });
      return list;
    },
  );

/**
 * Shared by the milestones and smart detection. Each of them asks for itself, so neither list
 * depends on the other being loaded.
 */
async function loadMilestoneBrackets(variables: ForChild) {
  const { getMilestoneAgeBrackets } = await fetchQuery<MilestoneAPIsgetAgeBracketsQuery>(
    getMilestoneAgeBracketsAPI,
    variables,
  );
  // Undefined makes `cached` store nothing.
  if (!getMilestoneAgeBrackets?.length) return undefined;
  // Null entries fall out here as well. If none of the brackets is to be shown, the result is an
  // empty list and not undefined.
  return getMilestoneAgeBrackets.filter(bracket => bracket?.toShowBracket) as MilestoneAgeGroup[];
}

/** Smart detection offers it whether or not the others are known. */
export const allBrackets: MilestoneAgeGroup = {
  ageGroup: 'All',
  ageMax: null,
  ageMin: null,
  chronology: String(Enums.AgeBracketChronology.PAST),
  id: 'all',
  toShowBracket: true,
  validAgeBrackets: Enums.AgeBracketCategory.PAST,
};

export const ageGroupModel: AgeGroupModel = {
  ...noAgeGroups,
  ageGroupsOf: '',
  forgetFormerAgeGroups: actionOn(
    (_own, { setChild }) => setChild,
    (state, { payload: child }) => {
      // The age also changes when somebody corrects the birth, and with every new day.
      const ageGroupsOf = child?.id ? `${child.id} ${ageInDays(child)}` : '';
      // Setting the same child again on the same day gives the same text and keeps the lists.
      // Without a child the owner is the empty text.
      if (ageGroupsOf !== state.ageGroupsOf) Object.assign(state, noAgeGroups, { ageGroupsOf });
    },
  ),
  keepAgeGroup: action((state, lists) => {
    Object.assign(state, lists);
  }),
  setActivitiesAgeGroup: set('activitiesAgeGroup'),
  setTipsAgeGroup: set('tipsAgeGroup'),
  setArticlesAgeGroup: set('articlesAgeGroup'),
  setMilestoneAgeGroup: set('milestoneAgeGroup'),
  setSmartDetectionAgeGroup: set('smartDetectionAgeGroup'),
  resetAgeGroup: action(state => {
    // The owner stays as it is, so an answer that is under way for the same child and age is still
    // accepted after this.
    Object.assign(state, noAgeGroups);
  }),
  getActivitiesAgeGroup: cached('activitiesAgeGroup', async variables => {
    const answer = await fetchQuery<APIsDashboardGetAgeGroupsForActivitiesQuery>(
      getAgeGroupsForActivitiesQuery,
      variables,
    );
    // May be null, which `cached` takes for no answer.
    return answer.devActivitiesAgeGroups;
  }),
  getTipsAgeGroup: cached('tipsAgeGroup', async variables => {
    const answer = await fetchQuery<APIsDashboardGetAgeGroupsForTipsQuery>(getAgeGroupsForTipsQuery, variables);
    return answer.tipsAgeGroups;
  }),
  getArticlesAgeGroup: cached('articlesAgeGroup', async variables => {
    const answer = await fetchQuery<APIsArticlesGetArticlesAgeBracketQuery>(getArticlesAgeBrackets, variables);
    return answer.getAgeBracketsForArticles;
  }),
  getMilestoneAgeGroup: cached('milestoneAgeGroup', loadMilestoneBrackets),
  getSmartDetectionAgeGroup: cached('smartDetectionAgeGroup', async variables => {
    const brackets = await loadMilestoneBrackets(variables);
    // Undefined is passed on, so that `allBrackets` isn't stored alone when no brackets came. Two
    // brackets make a list of three, with `allBrackets` in front.
    return brackets && [allBrackets, ...brackets];
  }),
};
