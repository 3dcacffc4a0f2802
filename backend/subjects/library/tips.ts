import { daysOf } from '../../content/ageBrackets';
import { areas } from '../../content/areas';
import type { Milestone } from '../../content/milestones/types';
import { scenePath } from '../../content/scenes';
import { tips as library, tipTopics, type Tip } from '../../content/tips';
import type { Resolvers } from '../context';
import { ownGroup } from './ageGroups';
import { isBookmarked } from './bookmarks';

const ID_PREFIX = 'ParentingTipType-';

export const tips: Resolvers = {
  ParentingTipType: {
    id: ({ id }: Tip) => ID_PREFIX + id,
    category: topicNumber,
    ageMin: ({ months }: Tip) => daysOf(months[0]),
    ageMax: ({ months }: Tip) => daysOf(months[1]),
    ageBracket: ownGroup('ParentingTipAgeBracketType'),
    imageUrl: ({ picture }: Tip, _, { address }) => address + scenePath('warm', ...picture),
    isFav: ({ id }: Tip, { childId }: { childId: string }, context) => isBookmarked(ID_PREFIX + id, childId, context),
  },
};

export function findTip(id: string): Tip | undefined {
  return library.find(tip => ID_PREFIX + tip.id === id);
}

/** What helps with one milestone; the library's tips are about more than that */
export function tipOn({ id, area, typical, picture, tip, info }: Milestone): Tip {
  return { id: `on-${id}`, topic: tipTopics[areas[area].tip - 1], months: typical, picture, title: tip, body: info };
}

function topicNumber({ topic }: Tip): number {
  return tipTopics.indexOf(topic) + 1;
}
