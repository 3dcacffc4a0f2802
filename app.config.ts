import type { ConfigContext, ExpoConfig } from 'expo/config';
import { CodeGenerator, withEntitlementsPlist, withMainActivity } from 'expo/config-plugins';

const { EXPO_PUBLIC_LINK_HOST_TEST, EXPO_PUBLIC_LINK_HOST, GOOGLE_SERVICES_FILE } = process.env;

/** A link host may go on with a path, which the phones want on its own. */
const linkPlaces = [...new Set([EXPO_PUBLIC_LINK_HOST_TEST, EXPO_PUBLIC_LINK_HOST])].flatMap(linkHost => {
  if (!linkHost) return [];
  const [host, ...path] = linkHost.split('/');
  return { host, pathPrefix: ['', ...path, ''].join('/') };
});

/**
 * Android starts an app that it had ended by the link or push of its first start, also when the parent comes from the
 * list of recent apps. And a link that wakes the app up is handed over too early for React Native.
 */
const followedOnce = [
  {
    tag: 'old-link',
    anchor: /super\.onCreate\(null\)/,
    offset: 0,
    newSrc: `    val isFromRecentApps = (intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
    if (savedInstanceState != null || isFromRecentApps) setIntent(android.content.Intent())`,
  },
  {
    tag: 'new-link',
    anchor: /class MainActivity/,
    offset: 1,
    newSrc: `  override fun onNewIntent(intent: android.content.Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }
`,
  },
];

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
  const withoutPush = withEntitlementsPlist(settled, ios => {
    delete ios.modResults['aps-environment'];
    return ios;
  });
  return withMainActivity(withoutPush, android => {
    for (const code of followedOnce) {
      const src = android.modResults.contents;
      android.modResults.contents = CodeGenerator.mergeContents({ ...code, src, comment: '    //' }).contents;
    }
    return android;
  });
};
