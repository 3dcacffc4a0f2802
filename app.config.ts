import type { ConfigContext, ExpoConfig } from 'expo/config';
import { withEntitlementsPlist } from 'expo/config-plugins';

const { EXPO_PUBLIC_LINK_HOST_TEST, EXPO_PUBLIC_LINK_HOST, GOOGLE_SERVICES_FILE } = process.env;

/** A link host may go on with a path, which the phones want on its own. */
const linkPlaces = [...new Set([EXPO_PUBLIC_LINK_HOST_TEST, EXPO_PUBLIC_LINK_HOST])].flatMap(linkHost => {
  if (!linkHost) return [];
  const [host, ...path] = linkHost.split('/');
  return { host, pathPrefix: ['', ...path, ''].join('/') };
});

/** What depends on the build's settings; everything else stands in app.json. */
export default ({ config }: ConfigContext): ExpoConfig => {
  const settled = {
    ...config,
    ios: {
      ...config.ios,
      // An empty list would ask for the entitlement too, which Apple gives to paying developers only.
      associatedDomains: linkPlaces.length ? [...new Set(linkPlaces.map(({ host }) => `applinks:${host}`))] : undefined,
    },
    android: {
      ...config.android,
      googleServicesFile: GOOGLE_SERVICES_FILE,
      intentFilters: linkPlaces.map(place => ({
        action: 'VIEW',
        autoVerify: true,
        data: ['https', 'http'].map(scheme => ({ scheme, ...place })),
        category: ['BROWSABLE', 'DEFAULT'],
      })),
    },
  } as ExpoConfig;
  // Also for paying developers only, and of no use until the service can reach iPhones.
  return withEntitlementsPlist(settled, ios => {
    delete ios.modResults['aps-environment'];
    return ios;
  });
};
