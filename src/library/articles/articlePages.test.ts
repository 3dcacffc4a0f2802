/*
 * Checks how pages of articles are split into a banner and a list, and how later pages are joined
 * on. Entries are built from short names, which also serve as their ids, so the expected lists can
 * be read at a glance.
 */
import { expect, test } from 'vitest';

import { Enums } from '@/common/Enums';
import { addPage, sortData } from '@/library/articles/articlePages';
import type { ArticleEntry } from '@/library/articles/types';

/**
 * One ordinary category stands for all those that take the featured article out of the list.
 */
const { PHYSICIANSBLOG, FAMILY } = Enums.ArticleCategory;

/** "*": featured */
const page = (...names: string[]) =>
  names.map(name => ({ id: name, article: { id: name, isFeatured: name.endsWith('*') } }) as ArticleEntry);
const ids = (entries: readonly ArticleEntry[]) => entries.map(({ id }) => id);

test.each([
  ['the first one is featured', FAMILY, page('a*', 'b'), 'a*', ['b']],
  ['of two, the second stays in the list', FAMILY, page('a', 'b*', 'c*'), 'b*', ['a', 'c*']],
  ['none is featured', FAMILY, page('a', 'b'), undefined, ['a', 'b']],
  ['the clinician takes the banner', PHYSICIANSBLOG, page('a*', 'b'), 'a*', ['a*', 'b']],
])('the banner and the list: %s', (_, category, first, banner, listed) => {
  // The cases are read in the order category, first page, id of the banner, ids left in the list.
  const pages = sortData(first, category);
  expect(pages.banner?.id).toBe(banner);
  expect(ids(pages.entries)).toEqual(listed);
});

test('an empty page ends the list, and what has moved on to a later page is shown once', () => {
  const first = sortData(page('a*', 'b'), FAMILY);
  // "b" is already known and is dropped, while "c*" joins the list although it is featured,
  // because later pages never change the banner.
  const second = addPage(first, page('b', 'c*'));
  expect(ids(second.entries)).toEqual(['b', 'c*']);
  expect(addPage(second, [])).toEqual({ ...second, hasMore: false });
  expect(second).toMatchObject({ lastPage: 2, hasMore: true });
});
