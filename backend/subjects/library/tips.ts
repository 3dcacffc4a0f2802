/*
 * Answers queries for parenting tips and turns other content into tips. Queries filter the library
 * by age, topic and bookmark, and the helpers at the end work out pictures and topic numbers for
 * the query results as well as for the fields of a single tip. Ids inside the library are bare;
 * those that go out or are checked for bookmarks carry ID_PREFIX.
 */
import { daysOf, suitsAge } from '../../content/ageBrackets';
import { areas } from '../../content/areas';
import type { Milestone } from '../../content/milestones/types';
import { scenePath, type Ground } from '../../content/scenes';
import { tips as library } from '../../content/tips';
import { tipTopics, type Tip } from '../../content/tips/types';
import { ageInDays } from '../ages';
import { ownChild, type Context, type Resolvers } from '../context';
import { ownGroup } from './ageGroups';
import { isBookmarked } from './bookmarks';

const ID_PREFIX = 'ParentingTipType-';

interface Wanted {
  childId: string;
  ageMin: number;
  ageMax: number;
  category?: number | null;
  favOnly?: boolean | null;
  all?: boolean | null;
}

export const tips: Resolvers = {
  Query: {
    parentingTip(_, { childId }: { childId: string }, context) {
      const age = ageInDays(ownChild(childId, context), context.now());
      return library
        .filter(tip => suitsAge(tip.months, age, age))
        .map(tip => ({ ...tip, title: `${tip.title} ${tip.body}` }));
    },

    // `all` lifts only the age limit; category and favOnly still apply. The bookmark filter comes
    // last because is_fav is worked out in the map before it.
    showAllTips(_, { childId, ageMin, ageMax, category, favOnly, all }: Wanted, context) {
      ownChild(childId, context);
      return library
        .filter(tip => all || suitsAge(tip.months, ageMin, ageMax))
        .filter(tip => category === undefined || category === null || topicNumber(tip) === category)
        .map(tip => ({
          id: ID_PREFIX + tip.id,
          title: `${tip.title} ${tip.body}`,
          category: topicNumber(tip),
          image: imageOf(tip, context),
          is_fav: isBookmarked(ID_PREFIX + tip.id, childId, context),
        }))
        .filter(tip => !favOnly || tip.is_fav);
    },
  },

  ParentingTipType: {
    id: ({ id }: Tip) => ID_PREFIX + id,
    category: topicNumber,
    ageMin: ({ months }: Tip) => daysOf(months[0]),
    ageMax: ({ months }: Tip) => daysOf(months[1]),
    ageBracket: ownGroup('ParentingTipAgeBracketType'),
    imageUrl: (tip: Tip, _, context) => imageOf(tip, context),
    isFav: ({ id }: Tip, { childId }: { childId: string }, context) => isBookmarked(ID_PREFIX + id, childId, context),
  },
};

/**
 * Expects the prefixed id; a bare one finds nothing. Tips made by tipOn aren't in the library, so
 * they can't be found here.
 */
export function findTip(id: string): Tip | undefined {
  return library.find(tip => ID_PREFIX + tip.id === id);
}

/** What helps with one milestone; the library's tips are about more than that */
export function tipOn({ id, area, typical, picture, tip, info }: Milestone): Tip {
  // Topic numbers count from 1 and the list from 0, so number 3 picks tipTopics[2]; topicNumber
  // goes the other way.
  return { id: `on-${id}`, topic: tipTopics[areas[area].tip - 1], months: typical, picture, title: tip, body: info };
}

/**
 * Topics without an entry get the 'warm' ground in imageOf.
 */
const grounds: Partial<Record<Tip['topic'], Ground>> = {
  social: 'social',
  language: 'language',
  physical: 'movement',
  nutrition: 'cognitive',
  safety: 'care',
  sleep: 'language',
};

function imageOf({ topic, picture }: Tip, { address }: Context): string {
  return picture.length ? address + scenePath(grounds[topic] ?? 'warm', ...picture) : '';
}

/**
 * The number is the place in tipTopics, so reordering that list changes the category that readers
 * send and receive.
 */
function topicNumber({ topic }: Tip): number {
  return tipTopics.indexOf(topic) + 1;
}
