declare const nothing: unique symbol;

type EmptyForm<T> = T extends null | undefined
  ? T
  : T extends number | boolean | Date | ((...args: never[]) => unknown)
    ? never
    : T & { readonly [nothing]: true };

/** Whether a value holds nothing. Numbers, booleans, dates and functions always hold something. */
export function isEmpty<T>(value: T): value is EmptyForm<T> {
  if (value === undefined || value === null) return true;
  if (typeof value === 'string') return value.length === 0;
  if (typeof value !== 'object' || value instanceof Date) return false;
  return (value as { length?: unknown }).length === 0 || Object.keys(value).length === 0;
}

/** Applied one after another, each to what the one before has left. */
const PRONOUNS: readonly [pattern: string | RegExp, female: string, male: string][] = [
  ['his/her', 'her', 'his'],
  ['he/she', 'she', 'he'],
  ['his or her', 'her', 'his'],
  ['he or she', 'she', 'he'],
  ['him or her', 'her', 'him'],
  ['him/herself', 'herself', 'himself'],
  [' he ', ' she ', ' he '],
  [' she ', ' she ', ' he '],
  [' his ', ' her ', ' his '],
  [' her ', ' her ', ' his '],
  [' him ', ' her ', ' him '],
  ['himself', 'herself', 'himself'],
  ['herself', 'herself', 'himself'],
  // Not the beginning of a longer word ("hers", "hero") or of a pair ("her/him").
  [/ her(?![A-Za-z/])/g, ' her', ' him'],
  [/ him(?![A-Za-z/])/g, ' her', ' him'],
  ["she's", "she's", "he's"],
  // Nor the end of "She's".
  [/(^|[^A-Za-z])he's/g, "$1she's", "$1he's"],
];

/** A question written for any child, in the words for a girl or for a boy. */
export function genderBasedText(text: string | null | undefined, isFemale: boolean): string {
  return PRONOUNS.reduce(
    (result, [pattern, female, male]) => result.replaceAll(pattern, isFemale ? female : male),
    text ?? '',
  );
}

export function capitalize(text: string): string {
  return text.charAt(0).toUpperCase() + text.slice(1).toLowerCase();
}

export function splitName(fullName: string): { firstName: string; lastName: string } {
  const [firstName] = fullName.split(' ', 1);
  return { firstName, lastName: fullName.slice(firstName.length).trim() };
}
