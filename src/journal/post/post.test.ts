/*
 * Checks how posts of both types are named, pictured, read for media and turned into shared words.
 * The two builders make posts with just the fields a case needs and cast them, so the compiler
 * doesn't report what they lack.
 */
import { expect, test } from 'vitest';

import { Timeline } from '@/assets/Images';
import { iconOf, mediaOf, type Post, shareTextOf, titleOf } from '@/journal/post/post';

const entry = (given: object) => ({ __typename: 'JournalType', type: 0, description: 'At the lake', ...given }) as Post;
const milestone = (area: number, text: string, given = {}) =>
  ({ __typename: 'BehaviourDetailType', behaviour: { id: '1', area, text }, ...given }) as Post;

// Area 4 is an ordinary milestone and area 5 an age essential. "First Birthday Meal" fits two
// words of the icon list, so it also pins their order.
test.each([
  [entry({}), 'Journal Entry', Timeline.PENCIL_LARGE],
  [entry({ type: 1 }), 'At the lake', Timeline.MILESTONE],
  [milestone(4, 'Jumps'), 'Movement Milestone Reached!', Timeline.MILESTONE],
  [milestone(5, 'First Birthday Meal'), 'Age Essential Reached!', Timeline.BIRTHDAY],
  [milestone(5, 'Something else'), 'Age Essential Reached!', undefined],
])('has a title and an icon by its kind', (post, title, icon) => {
  expect(titleOf(post)).toBe(title);
  expect(iconOf(post)).toBe(icon);
});

test('an older post has its one file in itself', () => {
  expect(mediaOf(entry({ fileKind: 1, listJournalFileUrl: 'lake.jpg', uploadJournalFileUrls: [] }))).toMatchObject([
    { kind: 1, url: 'lake.jpg' },
  ]);
  // No upload list is given at all here, while the entry above has an empty one; both fall back to
  // the single file, whose "mp4" is derived from kind 2.
  const video = { fileKind: 2, behaviourThumbnailsUrls: { file_url: 'jump.mp4' } };
  expect(mediaOf(milestone(4, 'Jumps', video))).toMatchObject([{ kind: 2, url: 'jump.mp4', type: 'mp4' }]);
});

test('is shared with the child’s name and the way to the app', () => {
  const child = { firstName: 'Ella', lastName: 'Lind' };
  const way = ' \nTo download rarerodud click\n https://get.example';
  const shared = (post: Post) => shareTextOf(post, mediaOf(post), child, 'https://get.example');
  expect(shared(entry({}))).toBe(`Rarerodud Journal Entry of Ella Lind:  At the lake${way}`);
  expect(shared(milestone(4, 'Jumps'))).toBe(`Ella Lind has completed a milestone:  Jumps${way}`);
});
