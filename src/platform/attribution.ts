import { config } from '@/common/config';
import { storage } from '@/platform/storage';
import { REFERRAL_KEY } from '@/platform/storageKeys';
import { initialLink, listenToLinks } from '@/platform/system';
import { askVendor, hasVendor } from '@/platform/vendor';

export type ReferringParameters = { $canonical_url?: string; '~referring_link'?: string };
export type OpenEvent = { error?: string | null; params?: ReferringParameters };

/** The first screen waits for these parameters, so a slow answer counts as none. */
const PATIENCE = 1000;

let first: Promise<ReferringParameters> | undefined;

/** What is known of the link that brought the user to the app, also by way of the store. Later starts get nothing. */
export function firstReferringParameters(): Promise<ReferringParameters> {
  first ??= hasVendor ? askForNews() : Promise.resolve({});
  return first;
}

/** The service gives the same answer at every start. */
async function askForNews(): Promise<ReferringParameters> {
  const params = await askVendor<ReferringParameters>('attribution', {}, PATIENCE);
  const text = JSON.stringify(params);
  if (text === (await storage.getItem(REFERRAL_KEY))) return {};
  await storage.setItem(REFERRAL_KEY, text);
  return params;
}

const isOwnLink = (link: string) =>
  config.linkHosts.some(host => /^https?:\/\/(.*)/.exec(link)?.[1].startsWith(`${host}/`));

/** Tells once of each opening of the app, now or later, by a link of the attribution service. */
export function listenToOpenEvents(onOpen: (event: OpenEvent) => void): void {
  let hasNewer = false;
  const open = (link: string | null) => {
    if (!link || !isOwnLink(link)) return;
    hasNewer = true;
    onOpen({ params: { '~referring_link': link } });
  };
  listenToLinks(open);
  const start = initialLink().then(open);
  firstReferringParameters().then(
    async params => {
      await start;
      // The link to the store is older than one that has opened the app itself.
      if (!hasNewer) onOpen({ params });
    },
    (error: unknown) => onOpen({ error: String(error) }),
  );
}
