/*
 * Tells whether a child's favourites include a piece of content, given by its prefixed id.
 */
import { ownChild, type Context } from '../context';

export function isBookmarked(contentId: string, childId: string, context: Context): boolean {
  const child = ownChild(childId, context);
  return context.state.favourites.some(
    favourites => favourites.childId === child.id && favourites.contentIds.includes(contentId),
  );
}
