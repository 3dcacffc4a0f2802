/*
 * Collects the notices that the tabs show, from two kinds of loads. Invitations, maintenance and
 * the notification count are asked for on focus; the new feature and the processing count depend
 * on the selected child and go through `useChildData`. The two counts are requested through store
 * actions and aren't part of the returned value.
 */
import { useState } from 'react';

import pendingDaycareInvitationQuery, {
  type apiHomePendingDaycareInvitationQuery,
} from '@/caregivers/operations/__generated__/apiHomePendingDaycareInvitationQuery.graphql';
import { useOnFocus } from '@/common/useOnFocus';
import getBannerQuery, {
  type HomeAPIsGetBannerQuery,
} from '@/home/operations/__generated__/HomeAPIsGetBannerQuery.graphql';
import getNewFeatureBannerQuery, {
  type HomeAPIsGetNewFeatureBannerQuery,
} from '@/home/operations/__generated__/HomeAPIsGetNewFeatureBannerQuery.graphql';
import { storage } from '@/platform/storage';
import { fetchQuery } from '@/services/GraphqlClient';
import { failureOf } from '@/services/outcome';
import { useStoreActions, useStoreState } from '@/store/hooks';
import { useChildData } from '@/store/useChildData';

/**
 * The generated types allow null for the list and for its entries; both are peeled off here, so
 * that consumers get plain values.
 */
type Invitations = NonNullable<apiHomePendingDaycareInvitationQuery['response']['pendingDaycareInvitations']>;
export type DaycareInvitation = NonNullable<Invitations[number]>;
export type Maintenance = NonNullable<HomeAPIsGetBannerQuery['response']['getBanner']>;
export type NewFeature = NonNullable<HomeAPIsGetNewFeatureBannerQuery['response']['getNewfeatureBanner']>;

/** What the service has to say over all tabs and on them. All of it can wait, so a failure is passed over. */
export function useServiceNews() {
  const { getNotificationCount, getSmartDetectionProcessingCount } = useStoreActions(actions => actions);
  const showSmartDetection = useStoreState(state => state.showSmartDetection);
  const [invitations, setInvitations] = useState<readonly DaycareInvitation[]>([]);
  const [maintenance, setMaintenance] = useState<Maintenance | null>(null);

  // Each answer replaces the whole list, and a null list becomes an empty one. If the request
  // throws, the setter isn't reached and the former list stays.
  const loadInvitations = async () => {
    const answer = await fetchQuery<apiHomePendingDaycareInvitationQuery>(pendingDaycareInvitationQuery);
    setInvitations((answer.pendingDaycareInvitations ?? []).filter(invitation => invitation != null));
  };
  // An answer without a banner takes the old notice down; a failed request leaves it up.
  const loadMaintenance = async () => {
    const { getBanner } = await fetchQuery<HomeAPIsGetBannerQuery>(getBannerQuery);
    setMaintenance(getBanner ?? null);
  };
  // The loads run side by side, each with its own `catch`, so one failure doesn't keep the others
  // from finishing.
  useOnFocus(() => {
    loadInvitations().catch(failureOf);
    loadMaintenance().catch(failureOf);
    void getNotificationCount();
  });

  // The tab's dot, which must not wait until the tab is opened.
  useChildData(async childId => showSmartDetection && getSmartDetectionProcessingCount({ childId }), {
    keys: [showSmartDetection],
  });

  const { data: newFeature } = useChildData(async id => {
    const { getNewfeatureBanner } = await fetchQuery<HomeAPIsGetNewFeatureBannerQuery>(getNewFeatureBannerQuery, {
      childId: id,
    });
    // Stored as text: `'false'` when there is a feature to announce, `'true'` when there is none.
    // The write isn't awaited and its failure is dropped, so storage can't hold back the banner.
    void storage.setItem('isCurved', String(!getNewfeatureBanner)).catch(() => undefined);
    return getNewfeatureBanner;
  });

  // `forgetInvitations` empties only the local list; the next focus asks the service again and may
  // fill it anew.
  return { invitations, forgetInvitations: () => setInvitations([]), maintenance, newFeature };
}
