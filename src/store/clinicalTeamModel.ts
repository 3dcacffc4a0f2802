/*
 * Loads the clinicians of the current user once and answers later calls with the list already in
 * the store.
 */
import { thunk, type Action, type Thunk } from 'easy-peasy';

import type { Clinician } from '@/common/types';
import getcliniciansAPI, {
  type HomeMainAPIsCliniciansQuery,
} from '@/home/operations/__generated__/HomeMainAPIsCliniciansQuery.graphql';
import { fetchQuery } from '@/services/GraphqlClient';
import type { AuthModel } from '@/store/authModel';
import { set } from '@/store/set';

export interface ClinicalTeamModel {
  clinicalTeamData: Clinician[];
  setClinicalTeamData: Action<ClinicalTeamModel, Clinician[]>;
  getClinicalTeamData: Thunk<ClinicalTeamModel, void, unknown, AuthModel & ClinicalTeamModel>;
}

export const clinicalTeamModel: ClinicalTeamModel = {
  clinicalTeamData: [],
  setClinicalTeamData: set('clinicalTeamData'),
  getClinicalTeamData: thunk(async (actions, _payload, { getStoreState }) => {
    const { clinicalTeamData, currentUser } = getStoreState();
    // An empty list doesn't count as loaded, so the next call asks again.
    if (clinicalTeamData.length) return;
    const { clinicians } = await fetchQuery<HomeMainAPIsCliniciansQuery>(getcliniciansAPI);
    // Someone may have logged out during the wait. The user from before is compared with the
    // present one, and an answer for the former is dropped.
    if (!clinicians?.length || getStoreState().currentUser?.id !== currentUser?.id) return;
    actions.setClinicalTeamData([...clinicians] as Clinician[]);
  }),
};
