/*
 * Adds a few tips to a child's favourites and marks articles as saved or read for one user and
 * that child.
 */
import type { Child } from '../records/children';
import type { State } from '../records/state';
import { newMark } from '../subjects/library/articles';

const keptTips = ['tantrums-pass', 'same-order', 'ten-seconds'];
const articles = {
  'power-of-play': { isSaved: true, isRead: true },
  'out-of-diapers': { isSaved: true, isRead: false },
  'fussy-eaters': { isSaved: true, isRead: false },
  'what-milestones-tell': { isSaved: false, isRead: true },
};

/** What one parent of a toddler has read, and what the family keeps to read again */
export function recordReadings(child: Child, userId: string, state: State): void {
  // The list of favourites must already exist for the child. Without one, the tips are skipped
  // silently and the article marks are still written.
  const favourites = state.favourites.find(({ childId }) => childId === child.id);
  favourites?.contentIds.push(...keptTips.map(id => `ParentingTipType-${id}`));
  for (const [id, marks] of Object.entries(articles)) {
    // `marks` is spread last, so its `isSaved` and `isRead` win over what `newMark` sets.
    state.articleMarks.push({ ...newMark(`ArticleType-${id}`, { userId, childId: child.id }), ...marks });
  }
}
