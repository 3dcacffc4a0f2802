/*
 * Builds the checklist screens: the age brackets to choose from, the milestones of one bracket,
 * and the overdue ones outside it. Both lists settle the bracket with chosenBracket, filter the
 * child's standings by it, group them with byArea and shape each entry with checklistItem. Nothing
 * is stored here; counts and sections are worked out from the standings on each request.
 */
import { ageBrackets, lastBracket, type AgeBracket } from '../../content/ageBrackets';
import { areas, type Area } from '../../content/areas';
import { DetectionMethod, isAchieved, OverdueKind } from '../../records/milestones';
import { ageInDays } from '../ages';
import { ownChild, type Context, type Resolvers } from '../context';
import { areaNumber, idPrefixes } from './milestone';
import { categoryOf, chronologyOf, presentBracket, standingsOf, type Standing } from './standings';

interface OfChild {
  childId: string;
}

interface OfBracket extends OfChild {
  ageGroupId?: string | null;
}

/** The age brackets, and the milestones of each to check off */
export const milestoneChecklist: Resolvers = {
  Query: {
    // Includes the last bracket even for children it isn't meant for; toShowBracket on each
    // bracket tells whether to show it.
    getMilestoneAgeBrackets: () => ageBrackets,

    /** Those with milestones; a child who is too young or too old for them is in none */
    getBehaviourAgeGroups(_, { childId }: OfChild, context) {
      // Age is compared in days, with both bounds of a bracket counted in. The last bracket is
      // left out of the answer, so it can never be the current one.
      const age = ageInDays(ownChild(childId, context), context.now());
      return ageBrackets
        .filter(bracket => bracket !== lastBracket)
        .map(bracket => ({
          id: bracket.id,
          age_group: bracket.label,
          age_min: bracket.ageMin,
          age_max: bracket.ageMax,
          current: bracket.ageMin <= age && age <= bracket.ageMax,
        }));
    },

    milestonesForChildChecklistpage(_, { childId, ageGroupId }: OfBracket, context) {
      const bracket = chosenBracket(childId, ageGroupId, context);
      // Brackets are compared as objects, not by id. This works as long as standings and
      // chosenBracket both take theirs from the same ageBrackets list.
      const standings = standingsOf(ownChild(childId, context), context).filter(one => one.bracket === bracket);
      const completed = standings.filter(isAchieved).length;
      // Each section splits its milestones in two: with 5 in an area and 2 achieved, `data` holds
      // 3, `checkedData` holds 2, and the counts are 5, 2 and 3. The overall counts cover the
      // whole bracket in the same way.
      const sections = byArea(standings).map(({ area, inArea }) => {
        const checked = inArea.filter(isAchieved);
        return {
          ...sectionHead(area),
          data: inArea.filter(one => !isAchieved(one)).map(checklistItem),
          checkedData: checked.map(checklistItem),
          total_milestones_count: inArea.length,
          completed_milestones_count: checked.length,
          pending_milestones_count: inArea.length - checked.length,
        };
      });
      return {
        milestoneData: sections,
        overall: {
          overall_total_milestones_count: standings.length,
          overall_completed_milestones_count: completed,
          overall_pending_milestones_count: standings.length - completed,
        },
      };
    },

    /** Those of the chosen bracket are in its own list already */
    overdueMilestonesForChildByCategoryChecklistpage(_, { childId, ageGroupId }: OfBracket, context) {
      const bracket = chosenBracket(childId, ageGroupId, context);
      const overdue = standingsOf(ownChild(childId, context), context).filter(
        one => one.overdueKind !== OverdueKind.none && !isAchieved(one) && one.bracket !== bracket,
      );
      // checkedData is empty because achieved milestones were already filtered out; the key stays
      // so that sections look like those of the list above.
      return {
        milestoneData: byArea(overdue).map(({ area, inArea }) => ({
          ...sectionHead(area),
          data: inArea.map(checklistItem),
          checkedData: [],
        })),
        overall: { overall_overdue_milestone_count: overdue.length },
      };
    },
  },

  BehaviourAgeBracketType: {
    ageGroup: (bracket: AgeBracket) => bracket.label,
    chronology: (bracket: AgeBracket, { childId }: OfChild, context) =>
      String(chronologyOf(bracket, ownChild(childId, context), context.now())),
    toShowBracket: (bracket: AgeBracket, { childId }: OfChild, context) => isShown(bracket, childId, context),
    validAgeBrackets: (bracket: AgeBracket, { childId }: OfChild, context) =>
      categoryOf(bracket, ownChild(childId, context), context.now()),
  },
};

/** The bracket past the last milestone is for children who are in it */
function isShown(bracket: AgeBracket, childId: string, context: Context): boolean {
  // For other brackets the first test settles it and the child isn't looked up at all.
  return bracket !== lastBracket || ageInDays(ownChild(childId, context), context.now()) >= bracket.ageMin;
}

/**
 * Without an id, which includes an empty one, the bracket of the child's present age is taken. An
 * unknown id is an error rather than a silent fall back to that bracket.
 */
function chosenBracket(childId: string, id: string | null | undefined, context: Context): AgeBracket {
  if (!id) return presentBracket(ownChild(childId, context), context.now());
  const bracket = ageBrackets.find(other => other.id === id);
  if (!bracket) throw new Error('We couldn’t find this age group.');
  return bracket;
}

/**
 * Sections follow the order of the keys in `areas`, and milestones keep the order of the
 * standings. An area with no milestones gets no section, so callers may receive an empty list.
 */
function byArea(standings: Standing[]) {
  return (Object.keys(areas) as Area[])
    .map(area => ({ area, inArea: standings.filter(({ milestone }) => milestone.area === area) }))
    .filter(({ inArea }) => inArea.length > 0);
}

function sectionHead(area: Area) {
  return { category: areas[area].milestone, title: areas[area].title };
}

/** Readers know the overdue kind by either name */
function checklistItem({ milestone, answer, status, overdueKind }: Standing) {
  // A milestone nobody has answered for yet has no `answer`: its date is then null and its
  // detection method `none`, while status and overdue kind still come from the standing.
  return {
    ID: idPrefixes.full + milestone.id,
    text: milestone.text,
    area: areaNumber(milestone),
    status,
    checkedDate: answer?.checkedDate ?? null,
    detectionMethod: answer?.detectionMethod ?? DetectionMethod.none,
    overdueKind,
    overdue_kind: overdueKind,
  };
}
