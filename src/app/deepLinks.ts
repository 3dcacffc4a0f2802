import type { LinkingOptions } from '@react-navigation/native';

import { config } from '@/common/config';
import { deepLinkRoutes } from '@/common/deepLinkRoutes';
import type { LinkedRoutes } from '@/common/routes';
import { firstReferringParameters, type OpenEvent } from '@/platform/attribution';
import { storage } from '@/platform/storage';
import { areLinksFollowed, initialLink, listenToLinks } from '@/platform/system';

/** The home screen opens the route that is kept here the next time it is shown. */
export function keepDeepLink({ error, params }: OpenEvent) {
  const link = params?.['~referring_link'];
  if (error || !link) return;
  const word = link.split('link/')[1] ?? '';
  const route = Object.entries(deepLinkRoutes).find(([known]) => known === word)?.[1];
  if (route) void storage.setItem('deepLink', route);
}

export const linking: LinkingOptions<LinkedRoutes> = {
  enabled: areLinksFollowed,
  // The system hands over no link without its scheme, so the bare host alone would match none.
  prefixes: config.linkHosts.flatMap(host => [`http://${host}/://`, `${host}/`, `https://${host}/`, `http://${host}/`]),
  getInitialURL: async () =>
    (await initialLink()) ?? (await firstReferringParameters().catch(() => undefined))?.$canonical_url ?? null,
  subscribe: listenToLinks,
  config: {
    // Lies below what a link opens, so that there is a way back.
    initialRouteName: 'Child',
    screens: {
      Login: 'login',
      SettingsNavigation: { screens: { Profile: 'users/:id' } },
      Notifications: 'noti',
      Child: { path: '/child', initialRouteName: 'Start', screens: { ClinicalDashBoard: '/clinical' } },
    },
  },
};
