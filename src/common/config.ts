import { defaultHost } from '@/common/defaultHost';

const apiHost: string = process.env.EXPO_PUBLIC_API_HOST ?? defaultHost();
const localLinks = `${apiHost.replace(/^https?:\/\//, '')}/link`;

/** Every address and key that a build may set, with values that work against the local backend. */
export const config = {
  apiHost,
  graphqlAddress: `${apiHost}/graphql`,
  journeyAddress: `${apiHost}/journey/`,
  /** Analytics, crash reports, remote configuration, version check …; empty: they stay quiet. */
  vendorAddress: process.env.EXPO_PUBLIC_VENDOR_ADDRESS ?? `${apiHost}/vendor`,
  analyticsToken: process.env.EXPO_PUBLIC_ANALYTICS_TOKEN ?? '0'.repeat(32),
  sessionRecordingKey: process.env.EXPO_PUBLIC_RECORDING_KEY ?? '0'.repeat(15),
  /** The public bucket of the app's own pictures and documents. */
  fileBucket: process.env.EXPO_PUBLIC_FILE_BUCKET ?? `${apiHost}/bucket`,
  storeLink: process.env.EXPO_PUBLIC_STORE_LINK ?? `${apiHost}/link/get-the-app`,
  /** Hosts of the links that open the app, the test host first. Each ends in "link". See also app.config.ts. */
  linkHosts: [process.env.EXPO_PUBLIC_LINK_HOST_TEST ?? localLinks, process.env.EXPO_PUBLIC_LINK_HOST ?? localLinks],
  supportEmail: process.env.EXPO_PUBLIC_SUPPORT_EMAIL ?? 'support@rarerodud.example',
  /** Tells parents what detection in videos is, by its id at the video service; empty: there is none. */
  explainerVideo: process.env.EXPO_PUBLIC_EXPLAINER_VIDEO ?? '',
  videoService: process.env.EXPO_PUBLIC_VIDEO_SERVICE ?? 'https://www.youtube.com',
  /** Shown where the service names no video of its own. */
  defaultVideo: process.env.EXPO_PUBLIC_DEFAULT_VIDEO ?? '',
  websites: {
    publicHealthAgency: 'https://www.cdc.gov',
    educationStatistics: 'https://nces.ed.gov',
    helpline: 'https://www.samhsa.gov',
    therapists: 'https://www.psychologytoday.com',
    own: process.env.EXPO_PUBLIC_WEBSITE ?? `${apiHost}/pages`,
  },
  /** Who chooses and sums up the articles. */
  clinician: {
    firstName: process.env.EXPO_PUBLIC_CLINICIAN_FIRST_NAME ?? 'Amara',
    /** With credentials */
    name: process.env.EXPO_PUBLIC_CLINICIAN ?? 'Amara Osei, MD',
    about:
      process.env.EXPO_PUBLIC_CLINICIAN_ABOUT ??
      'Amara is a developmental pediatrician who has cared for young children and their families for eighteen years. She reads the research so that you can read to your child.',
  },
  /** The service's own web app, where a forgotten PIN is set anew. */
  webApp: {
    beta: process.env.EXPO_PUBLIC_WEB_APP_BETA ?? apiHost,
    production: process.env.EXPO_PUBLIC_WEB_APP ?? apiHost,
  },
} as const;
