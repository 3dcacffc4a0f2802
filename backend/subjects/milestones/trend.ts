import { areas, type Area } from '../../content/areas';
import type { Milestone } from '../../content/milestones/types';
import type { Child } from '../../records/children';
import { isAchieved, answerMeanings, MilestoneStatus } from '../../records/milestones';
import { ageInDays, DAY_MS, dayOfAge } from '../ages';
import { ownChild, type Context, type Resolvers } from '../context';
import { standingsOf, type Standing } from './standings';

const DAYS_A_MONTH = 30.5;
const Band = { advanced: 1, typical: 2, needsSupport: 3 } as const;
/** How much a delay matters */
const weights = { H: 3, M: 2, L: 1 } as const;
/** After so many days without an answer nobody knows how the child is doing now */
const INACTIVE_AFTER_DAYS = 60;

interface OfBracket {
  childId: string;
  ageMin: number;
  ageMax: number;
}

/** How a child is doing in each area, worked out from the milestones that the family has recorded */
export const developmentTrend: Resolvers = {
  Query: {
    homeDevelopmentTrend(_, { childId, ...range }: OfBracket, context) {
      const child = ownChild(childId, context);
      const trends = areaTrends(child, range, context);
      return JSON.stringify(
        trends.map(({ area, percentage, band }) => ({
          area: areas[area].milestone,
          percentage,
          percentage_relevance: band,
          comp_dq: percentage + 50,
        })),
      );
    },

    clinicalDashboardMilestoneOverview(_, { childId, ...range }: OfBracket, context) {
      const child = ownChild(childId, context);
      const inBracket = standingsOf(child, context).filter(isWithin(range));
      if (inBracket.length === 0) return {};
      const trends = areaTrends(child, range, context);
      return {
        overall_data: counts(inBracket),
        overview_data: (Object.keys(areas) as Area[]).map(area => ({
          area: areas[area].milestone,
          ...counts(inBracket.filter(({ milestone }) => milestone.area === area)),
          percentage_relevance: trends.find(trend => trend.area === area)?.band ?? Band.typical,
        })),
      };
    },

    showMilestoneButton: (_, { childId }: { childId: string }, context) => [ownChild(childId, context)],
  },

  ChildType: {
    isChildInactive: ({ id }: Child, _, { state, now }) =>
      !state.milestoneAnswers.some(
        ({ childId, updatedAt }) =>
          childId === id && now().getTime() - Date.parse(updatedAt) < INACTIVE_AFTER_DAYS * DAY_MS,
      ),
  },
};

function counts(standings: Standing[]) {
  return {
    checked: standings.filter(isAchieved).length,
    total: standings.length,
  };
}

/**
 * The middle of the scale is where most children are at this age; a past bracket is seen from its last day. Nothing is
 * said about a bracket of which nobody has told anything yet.
 */
function areaTrends(child: Child, range: Pick<OfBracket, 'ageMin' | 'ageMax'>, context: Context) {
  const standings = standingsOf(child, context);
  const own = standings.filter(isWithin(range));
  if (!own.some(({ status }) => status !== MilestoneStatus.none)) return [];
  const age = Math.min(ageInDays(child, context.now()), range.ageMax);
  const nextBracket = standings.find(({ bracket }) => bracket.ageMin > range.ageMax)?.bracket;
  const aheadOfTime = standings.filter(({ bracket }) => bracket === nextBracket);

  return (Object.keys(areas) as Area[]).map(area => {
    const sum = (list: Standing[], value: (standing: Standing) => number) =>
      list
        .filter(({ milestone }) => milestone.area === area)
        .reduce((total, one) => total + value(one) * weights[one.milestone.relevance], 0);
    const shown = sum([...own, ...aheadOfTime], one => shownAt(age, one, child));
    const usual = sum(own, ({ milestone }) => shareOfChildren(age, milestone));
    const ahead = (shown - usual) / (sum(own, () => 1) || 1);
    const percentage = Math.round(Math.min(100, Math.max(0, 50 + 100 * ahead)));
    return { area, percentage, band: bandOf(percentage) };
  });
}

function bandOf(percentage: number): number {
  if (percentage > 80) return Band.advanced;
  return percentage < 20 ? Band.needsSupport : Band.typical;
}

function shownAt(age: number, { status, answer, bracket }: Standing, child: Child): number {
  const wasShown = answer?.checkedDate ? answer.checkedDate <= dayOfAge(child, age) : bracket.ageMin <= age;
  return wasShown ? answerMeanings[status].shown : 0;
}

/** A quarter of all children show a milestone at the first of its ages, three quarters at the second */
function shareOfChildren(age: number, { typical: [from, to] }: Milestone): number {
  const share = 0.25 + (0.5 * (age / DAYS_A_MONTH - from)) / (to - from);
  return Math.min(1, Math.max(0, share));
}

function isWithin({ ageMin, ageMax }: Pick<OfBracket, 'ageMin' | 'ageMax'>) {
  return ({ bracket }: Standing) => bracket.ageMin >= ageMin && bracket.ageMax <= ageMax;
}
