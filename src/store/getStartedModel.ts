/*
 * Loads the first steps of a child into the store. Each call asks the service again, and the
 * answer replaces the former list if the child is still selected.
 */
import { thunk, type Action, type Thunk } from 'easy-peasy';

import type { GetStartedItem } from '@/common/types';
import getStartedApi, {
  type HomeMainAPIsGetStartedQuery,
} from '@/home/operations/__generated__/HomeMainAPIsGetStartedQuery.graphql';
import { fetchQuery } from '@/services/GraphqlClient';
import type { AuthModel } from '@/store/authModel';
import { set } from '@/store/set';

export interface GetStartedModel {
  getStartedData: GetStartedItem[];
  setGetStartedData: Action<GetStartedModel, GetStartedItem[]>;
  getStartedApiData: Thunk<GetStartedModel, { childId?: string }, unknown, AuthModel>;
}

export const getStartedModel: GetStartedModel = {
  getStartedData: [],
  setGetStartedData: set('getStartedData'),
  getStartedApiData: thunk(async (actions, { childId }, { getStoreState }) => {
    // Without an id there is nothing to ask for, and the present list stays.
    if (!childId) return;
    const { getStarted } = await fetchQuery<HomeMainAPIsGetStartedQuery>(getStartedApi, { childId });
    // Keeps a late answer from appearing under another child.
    if (getStoreState().child.id !== childId) return;
    // A null answer empties the list.
    actions.setGetStartedData((getStarted ?? []).filter(item => item != null));
  }),
};
