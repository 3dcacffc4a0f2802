/** What the phone shows, as engine/screen.js reads it. */
export type Item = {
  id: number;
  kind: string;
  name?: string;
  role?: string;
  value?: string;
  isDisabled?: boolean;
  isChosen?: boolean;
  children?: Item[];
};
export type Seen = {
  items: Item[];
  dialog?: { title: string; message: string; buttons: string[] };
  notifications: string[];
  /** A line that Android shows for some seconds */
  toast?: string;
  /** Where the parent was sent to */
  elsewhere?: string;
};

/** A part of a text, or a pattern. */
export type Wanted = string | RegExp;

const plain = (text = '') => text.replace(/\s+/g, ' ').trim();
export const matches = (text: string | undefined, wanted: Wanted) =>
  typeof wanted === 'string' ? plain(text) === plain(wanted) : wanted.test(plain(text));
export const holds = (text: string | undefined, wanted: Wanted) =>
  typeof wanted === 'string' ? plain(text).includes(plain(wanted)) : wanted.test(plain(text));

export const flat = (items: Item[]): Item[] => items.flatMap(item => [item, ...flat(item.children ?? [])]);

export function isShown({ items, dialog, notifications, toast, elsewhere }: Seen, wanted: Wanted): boolean {
  const texts = flat(items).flatMap(({ name, value }) => [name, value]);
  const ofSystem = [dialog?.title, dialog?.message, ...(dialog?.buttons ?? []), ...notifications, toast, elsewhere];
  return [...texts, ...ofSystem].some(text => text !== undefined && holds(text, wanted));
}

/** All that can be pressed by this name: its own, that of a text on it, or else a part of its own. */
export function buttons({ items }: Seen, wanted: Wanted, role?: string): Item[] {
  const all = flat(items).filter(item => /button|switch/.test(item.kind) && (!role || item.role === role));
  const ways: ((item: Item) => boolean)[] = [
    ({ name }) => matches(name, wanted),
    ({ children = [] }) => flat(children).some(({ kind, name }) => kind === 'text' && matches(name, wanted)),
    ({ name }) => holds(name, wanted),
  ];
  return ways.map(isWanted => all.filter(isWanted)).find(found => found.length > 0) ?? [];
}

function linesOf(item: Item, depth: number): string[] {
  const { kind, role, name, value, children = [], isDisabled, isChosen } = item;
  const title = plain(name);
  const own: Record<string, string> = { text: title, field: `field "${title}": ${value}`, layer: `layer ${title}` };
  const marks = `${isChosen ? ' (chosen)' : ''}${isDisabled ? ' (disabled)' : ''}`;
  // What a button reads out is mostly what stands on it.
  const rest = children.filter(child => child.kind !== 'text' || !title.includes(plain(child.name)));
  const line = `${'  '.repeat(depth)}${own[kind] ?? `${role ?? kind} "${title}"`}${marks}`;
  return [line, ...rest.flatMap(child => linesOf(child, depth + 1))];
}

/** For people. */
export function draw({ items, dialog, notifications, toast, elsewhere }: Seen): string {
  const lines = [
    ...(elsewhere ? [`(the parent is elsewhere: ${elsewhere})`] : []),
    ...(dialog ? [`dialog "${plain(`${dialog.title} ${dialog.message}`)}": ${dialog.buttons.join(' / ')}`] : []),
    ...(toast ? [`toast "${toast}"`] : []),
    ...notifications.map(text => `notification "${plain(text)}"`),
    ...items.flatMap(item => linesOf(item, 0)),
  ];
  const MOST = 60;
  return [...lines.slice(0, MOST), ...(lines.length > MOST ? [`… ${lines.length - MOST} more lines`] : [])].join('\n');
}
