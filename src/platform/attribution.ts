import { config } from '@/common/config';
import { initialLink, listenToLinks } from '@/platform/system';
import { askVendor, hasVendor } from '@/platform/vendor';

export type ReferringParameters = { $canonical_url?: string; '~referring_link'?: string };
export type OpenEvent = { error?: string | null; params?: ReferringParameters };

let first: Promise<ReferringParameters> | undefined;

/** What is known of the link that brought the user to the app, also by way of the store. */
export function firstReferringParameters(): Promise<ReferringParameters> {
  first ??= hasVendor ? askVendor<ReferringParameters>('attribution', {}, PATIENCE) : Promise.resolve({});
  return first;
}

/** The first screen waits for these parameters, so a slow answer counts as none. */
const PATIENCE = 1000;

const isOwnLink = (link: string) =>
  config.linkHosts.some(host => /^https?:\/\/(.*)/.exec(link)?.[1].startsWith(`${host}/`));

/** Tells of each opening of the app, now or later, by a link of the attribution service. */
export function listenToOpenEvents(onOpen: (event: OpenEvent) => void): void {
  const open = (link: string | null) => {
    if (link && isOwnLink(link)) onOpen({ params: { '~referring_link': link } });
  };
  listenToLinks(open);
  void initialLink().then(open);
  firstReferringParameters().then(
    params => onOpen({ params }),
    (error: unknown) => onOpen({ error: String(error) }),
  );
}
