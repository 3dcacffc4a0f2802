/*
 * Turns a child's standings into a grid of age brackets by areas, where windowOf judges each cell
 * and brackets without a milestone are left out.
 */
import { ageBrackets, type AgeBracket } from '../../content/ageBrackets';
import { areas, type Area } from '../../content/areas';
import { BracketChronology, isAchieved, OverdueKind, TimeframeWindow } from '../../records/milestones';
import { dayOfAge } from '../ages';
import { ownChild, type Resolvers } from '../context';
import { chronologyOf, standingsOf, type Standing } from './standings';

/** For each age and area, whether the child was early, in time or late */
export const progressMap: Resolvers = {
  Query: {
    clinicalDashboardMilestoneProgress(_, { childId }: { childId: string }, context) {
      const child = ownChild(childId, context);
      const standings = standingsOf(child, context);
      const isBegun = (bracket: AgeBracket) => chronologyOf(bracket, child, context.now()) !== BracketChronology.future;
      return ageBrackets
        .filter(bracket => standings.some(one => one.bracket === bracket))
        .map(bracket => ({
          age: bracket.label.replace(' Months', ''),
          age_bracket: bracket.label,
          status: (Object.keys(areas) as Area[])
            .toSorted((one, other) => areas[one].milestone - areas[other].milestone)
            .map(area => {
              const own = standings.filter(one => one.bracket === bracket && one.milestone.area === area);
              // A bracket that is still to come gives null, even if some of its milestones are
              // already reached.
              return isBegun(bracket) ? windowOf(own, dayOfAge(child, bracket.ageMin)) : null;
            }),
        }));
    },
  },
};

/**
 * One overdue milestone makes the whole cell late. Early needs a check date before the first day
 * on every reached milestone: with a first day of 2027-03-01, dates 2027-02-20 and 2027-03-01 give
 * in time.
 */
function windowOf(own: Standing[], firstDay: string): number | null {
  if (own.some(({ overdueKind }) => overdueKind !== OverdueKind.none)) return TimeframeWindow.delayed;
  const reached = own.filter(isAchieved);
  // Without this, every would hold for the empty list and the cell would count as early.
  if (reached.length === 0) return null;
  const isEarly = reached.every(({ answer }) => answer?.checkedDate && answer.checkedDate < firstDay);
  return isEarly ? TimeframeWindow.early : TimeframeWindow.inWindow;
}
