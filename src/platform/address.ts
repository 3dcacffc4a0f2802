/** The scheme as the system would read it: blanks and line breaks inside it are skipped. */
function schemeOf(address: string): string | undefined {
  // oxlint-disable-next-line no-control-regex
  return /^([a-z][a-z0-9+.-]*):/i.exec(address.replace(/[\u0000-\u0020]/g, ''))?.[1].toLowerCase();
}

/** What may be opened of all that comes from outside: from the service, a notification, a link or an article. */
export function isOpenable(address: string): boolean {
  return ['http', 'https', 'mailto', 'tel'].includes(schemeOf(address) ?? '');
}

export function isWebAddress(address: string): boolean {
  return ['http', 'https'].includes(schemeOf(address) ?? '');
}
