/*
 * Checks the words and the address that go to the share sheet for activities, tips and articles.
 * The platform is a switch that the tests flip, and the sheet itself is replaced by a mock, so
 * only the built content is compared.
 */
import { beforeEach, expect, test, vi } from 'vitest';

import { SHAREBODY } from '@/common/Constants';
import { ShareArticle } from '@/library/articles/ShareArticle';
import { shareContent } from '@/library/cards/shareContent';
import { openShareSheet } from '@/platform/share';
import { inOneText } from '@/platform/shareText';

/**
 * Vitest lifts `vi.mock` above the imports, so the state its factory reads has to be lifted too.
 */
const phone = vi.hoisted(() => ({ isAndroid: true }));
vi.mock('@/platform/system', async original => ({
  ...(await original<object>()),
  // A getter, so that each read sees the current value; a copied one would ignore the switch to
  // iPhone.
  get isAndroid() {
    return phone.isAndroid;
  },
}));
vi.mock('@/platform/share', () => ({ openShareSheet: vi.fn(async () => undefined) }));

const link = SHAREBODY.STORE_LINK;
beforeEach(() => {
  phone.isAndroid = true;
});

test('a shared activity or tip is named, and an iPhone adds the address by itself', () => {
  expect(shareContent(true, { activity: 'Build a tower', title: 'Towers' })).toEqual({
    title: 'Hey Checkout this Activity',
    message:
      'Try this activity from Rarerodud Vadezo!\n Build a tower \n\n' +
      `To see more activities for your child, download Rarerodud Vadezo app.\n ${link}`,
    url: link,
  });
  phone.isAndroid = false;
  // With an empty `title`, the text comes from `_title`, and the message ends without the link
  // because `url` carries it.
  expect(shareContent(false, { title: '', _title: 'Sing' })).toEqual({
    title: 'Hey Checkout this Tip',
    message:
      'Try this tip from Rarerodud Vadezo!\n Sing \n\n' +
      'To see more tips for your child, download Rarerodud Vadezo app.\n ',
    url: link,
  });
});

test('where the share sheet takes one text, the address stands in it once', () => {
  const { message, url } = shareContent(true, { activity: 'Build a tower' });
  // Splitting at the link gives exactly two parts only if it occurs once, and the empty second
  // part shows that it stands last.
  expect(inOneText(message, url).split(link)).toEqual([expect.stringMatching(/app\.\n $/), '']);
  expect(inOneText('Come and see', url)).toBe(`Come and see\n${link}`);
});

test.each([
  ['https://example.com/a', 'Naps (https://example.com/a) \n\n'],
  ['', ''],
])('an article with the address "%s" is shared with its title only where there is one', async (url, where) => {
  // The odd capitals are deliberate input: the message is expected to start with "Maya".
  await ShareArticle('mAYA', { title: 'Naps', url });
  expect(openShareSheet).toHaveBeenLastCalledWith({
    title: '',
    message: `Maya shared an article with you, ${where} check it out at Rarerodud Vadezo.\n ${link}`,
  });
});
