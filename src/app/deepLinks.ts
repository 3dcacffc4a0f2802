import type { LinkingOptions, ParamListBase } from '@react-navigation/native';

import { config } from '@/common/config';
import { firstReferringParameters, type OpenEvent } from '@/platform/attribution';
import { storage } from '@/platform/storage';
import { initialLink, listenToLinks } from '@/platform/system';

/** The word at the end of a shared link, and the route that it leads to. */
export const deepLinkRoutes: Readonly<Record<string, string>> = {
  login: 'Login',
  clinical: 'ClinicalDashBoard',
  milestones: 'Milestones',
  resources: 'ResourcesEntry',
  activities: 'AllDevelopmentalActivities',
  tips: 'AllGuidanceTips',
  articles: 'ArticleNavigation',
  caregivers: 'CareGivers',
  journals: 'Timeline',
};

/** The home screen opens the route that is kept here the next time it is shown. */
export function keepDeepLink({ error, params }: OpenEvent) {
  const link = params?.['~referring_link'];
  if (error || !link) return;
  const word = link.split('link/')[1] ?? '';
  if (Object.hasOwn(deepLinkRoutes, word)) void storage.setItem('deepLink', deepLinkRoutes[word]);
}

export const linking: LinkingOptions<ParamListBase> = {
  prefixes: config.linkHosts.flatMap(host => [`http://${host}/://`, `${host}/`]),
  getInitialURL: async () =>
    (await initialLink()) ?? (await firstReferringParameters().catch(() => undefined))?.$canonical_url ?? null,
  subscribe: listenToLinks,
  // In a browser the address would otherwise spell out every parameter of the open screens.
  getPathFromState: () => '/',
  config: {
    // Lies below what a link opens, so that there is a way back.
    initialRouteName: 'Child',
    screens: {
      Login: 'login',
      Profile: 'users/:id',
      Notifications: 'noti',
      Child: { path: '/child', initialRouteName: 'Dashboard', screens: { ClinicalDashBoard: '/clinical' } },
    },
  } as LinkingOptions<ParamListBase>['config'],
};
