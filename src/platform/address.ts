const HARMFUL_SCHEMES = new Set([
  'javascript',
  'vbscript',
  'data',
  'file',
  'content',
  'blob',
  'filesystem',
  'intent',
  'about',
]);

/** The scheme as the system would read it: blanks and line breaks inside it are skipped. */
function schemeOf(address: string): string | undefined {
  // oxlint-disable-next-line no-control-regex
  return /^([a-z][a-z0-9+.-]*):/i.exec(address.replace(/[\u0000-\u0020]/g, ''))?.[1].toLowerCase();
}

/** Whether an address that came from outside may be handed to the system at all. */
export function isOpenable(address: string): boolean {
  const scheme = schemeOf(address);
  return scheme !== undefined && !HARMFUL_SCHEMES.has(scheme);
}

/** What every phone has an app for, also where the system keeps to itself which apps there are. */
export function hasUsualScheme(address: string): boolean {
  return ['http', 'https', 'mailto', 'tel', 'sms', 'geo'].includes(schemeOf(address) ?? '');
}

export function isWebAddress(address: string): boolean {
  return ['http', 'https'].includes(schemeOf(address) ?? '');
}
