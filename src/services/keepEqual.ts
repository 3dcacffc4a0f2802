/** Plain data as `next` has them, in the very objects of `former` wherever they say the same: what shows those stays. */
export function keepEqual<Data>(former: unknown, next: Data): Data {
  if (Object.is(former, next) || !isPlain(former) || !isPlain(next)) return next;
  if (Array.isArray(former) !== Array.isArray(next)) return next;
  const entries = Object.entries(next).map(([key, part]) => [key, keepEqual(former[key], part)] as const);
  const isSame = ([key, part]: readonly [string, unknown]) => key in former && Object.is(former[key], part);
  if (entries.length === Object.keys(former).length && entries.every(isSame)) return former as Data;
  if (entries.every(([key, part]) => Object.is(part, next[key]))) return next;
  return (Array.isArray(next) ? entries.map(([, part]) => part) : Object.fromEntries(entries)) as Data;
}

function isPlain(value: unknown): value is Record<string, unknown> {
  if (typeof value !== 'object' || value === null) return false;
  return Array.isArray(value) || Object.getPrototypeOf(value) === Object.prototype;
}
