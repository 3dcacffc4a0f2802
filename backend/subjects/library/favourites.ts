/*
 * Keeps a child's bookmarks in one record, with activities and tips mixed in a single list of ids.
 * updateFavourite creates the record at the first change, and FavouriteType separates the two
 * kinds again by looking each id up in both libraries.
 */
import type { Favourites } from '../../records/library';
import { newId } from '../../records/state';
import { ownChild, type Resolvers } from '../context';
import { findActivity } from './activities';
import { findTip } from './tips';

interface BookmarkInput {
  childId: string;
  /**
   * Left out, it counts as removing.
   */
  isAddingFav?: boolean;
  activityId?: string | null;
  tipId?: string | null;
}

export const favourites: Resolvers = {
  Mutation: {
    updateFavourite(_, { input }: { input: BookmarkInput }, context) {
      const { state } = context;
      const child = ownChild(input.childId, context);
      const content = input.activityId ?? input.tipId ?? '';
      // Unknown content is refused before a record is created.
      if (!findActivity(content) && !findTip(content)) throw new Error('There is nothing to bookmark.');
      const now = context.now().toISOString();
      let record = state.favourites.find(({ childId }) => childId === child.id);
      if (!record) {
        record = {
          id: newId(state, 'FavouriteType'),
          childId: child.id,
          contentIds: [],
          createdAt: now,
          updatedAt: now,
        };
        state.favourites.push(record);
      }
      // Taken out first in either case, so an id can't appear twice. Adding a to [a, b] gives [b,
      // a].
      const others = record.contentIds.filter(id => id !== content);
      record.contentIds = input.isAddingFav ? [...others, content] : others;
      record.updatedAt = now;
      return { favourite: record };
    },
  },

  FavouriteType: {
    child: ({ childId }: Favourites, _, context) => ownChild(childId, context),
    activities: ({ contentIds }: Favourites) => edges(contentIds.map(findActivity)),
    tips: ({ contentIds }: Favourites) => edges(contentIds.map(findTip)),
  },
};

/**
 * Drops ids that the lookup didn't find, which is how tips stay out of the activities and the
 * other way round.
 */
function edges<Node>(nodes: (Node | undefined)[]) {
  return { edges: nodes.filter(node => node !== undefined).map(node => ({ node })) };
}
