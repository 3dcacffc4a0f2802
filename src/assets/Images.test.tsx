/*
 * Walks through every table that Images exports and checks that each entry leads to a file under
 * public/pictures. Nested tables are flattened into pairs of path and entry, so that a failure
 * names the key at fault. A second test draws one tab icon and looks for the given colour in its
 * markup.
 */
import { existsSync } from 'node:fs';
import { renderToStaticMarkup } from 'react-dom/server';
import { expect, test } from 'vitest';

import type { Drawing } from '@/assets/drawing';
import * as tables from '@/assets/Images';
import type { PictureSource } from '@/assets/picture';

type Entry = PictureSource | Drawing;
type Table = { [key: string]: Entry | Table };

function entriesOf(table: Table, path: string): [string, Entry][] {
  // A drawing is a function without a uri; were it not caught first, the recursion would find no
  // keys in it and drop it silently.
  return Object.entries(table).flatMap(([key, value]) =>
    typeof value === 'function' || 'uri' in value
      ? [[`${path}.${key}`, value as Entry] as [string, Entry]]
      : entriesOf(value, `${path}.${key}`),
  );
}

/** Where an entry's picture lies in the browser's build. */
function fileOf(entry: Entry) {
  const Shown = typeof entry === 'function' ? entry : null;
  const markup = Shown ? renderToStaticMarkup(<Shown />) : (entry as PictureSource).uri;
  // The pattern stops before the ?v= part. Without a match the path becomes "publicundefined",
  // which does not exist, so the entry is reported.
  return `public${markup.match(/\/pictures\/[\w-]+\.svg/)?.[0]}`;
}

test('every entry shows a picture that is there', () => {
  const entries = Object.entries(tables).flatMap(([name, table]) => entriesOf(table as Table, name));
  // Counts keys, not files: a picture that stands under three keys counts three times.
  expect(entries).toHaveLength(234);
  expect(entries.filter(([, entry]) => !existsSync(fileOf(entry))).map(([path]) => path)).toEqual([]);
});

test('a drawing takes the colour that it is given', () => {
  const HomeTab = tables.DashboardTab.HOME;
  expect(renderToStaticMarkup(<HomeTab fill="#ffffff" />)).toContain('background-color:#ffffff');
});
