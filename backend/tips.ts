/*
 * Answers the API's questions about parenting tips from the content library, and finds a tip by
 * its id or by area and age. Ids go out with a prefix, and lookups and bookmarks use that same
 * long form.
 */
import { isBookmarked } from './bookmarks';
import { daysOf } from './content/ageBrackets';
import { areas, type Area } from './content/areas';
import { tips as library, tipTopics, type Tip } from './content/tips';
import { scenePath } from './scenes';
import type { Resolvers } from './types';

const ID_PREFIX = 'ParentingTipType-';

export const tips: Resolvers = {
  ParentingTipType: {
    id: ({ id }: Tip) => ID_PREFIX + id,
    category: topicNumber,
    ageMin: ({ months }: Tip) => daysOf(months[0]),
    ageMax: ({ months }: Tip) => daysOf(months[1]),
    ageBracket: ({ months: [from, to] }: Tip) => ({
      id: `ParentingTipAgeBracketType-${from}-${to}`,
      ageGroup: `${from}-${to} Months`,
    }),
    imageUrl: ({ picture }: Tip, _, { address }) => address + scenePath('warm', ...picture),
    isFav: ({ id }: Tip, { childId }: { childId: string }, context) =>
      isBookmarked(ID_PREFIX + id, childId, context),
  },
};

export function findTip(id: string): Tip | undefined {
  return library.find(tip => ID_PREFIX + tip.id === id);
}

/** The tip on an area of development that comes closest to an age */
export function tipAbout(area: Area, months: [number, number]): Tip | undefined {
  // Compares the middles of both ranges: for months 4 to 6 the age is 5, so a tip for 6 to 10 is 3
  // away.
  const age = (months[0] + months[1]) / 2;
  const distance = ({ months: [from, to] }: Tip) => Math.abs((from + to) / 2 - age);
  return library
    .filter(tip => topicNumber(tip) === areas[area].tip)
    .sort((a, b) => distance(a) - distance(b))[0];
}

/**
 * Counts from 1 in the order of `tipTopics`, so reordering that list changes the numbers; an
 * unlisted topic gives 0.
 */
function topicNumber({ topic }: Tip): number {
  return tipTopics.indexOf(topic) + 1;
}
