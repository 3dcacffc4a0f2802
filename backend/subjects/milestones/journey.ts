import { daysOf, type AgeBracket } from '../../content/ageBrackets';
import type { Child } from '../../records/children';
import { isShown, OverdueKind } from '../../records/milestones';
import { ageInDays } from '../ages';
import { ownChild, type Context } from '../context';
import { ageWhenChecked, areaNumber, checkedDay, idPrefixes, mediaOf } from './milestone';
import { bracketAt, presentBracket, standingsOf, type Standing } from './standings';

const HIGHLIGHTED = 10;
const relevances = ['H', 'M', 'L'];

/** One milestone of the map, under the age bracket in which it is drawn */
interface Stop {
  standing: Standing;
  bracket: AgeBracket;
}

/**
 * All milestones of a child from the earliest on. The line at today's age follows the second list: behind it lies what
 * the child has shown and what is overdue, ahead of it everything else.
 */
export function journeyOf(childId: string, timezone: string | null, context: Context) {
  const child = ownChild(childId, context);
  const stops = standingsOf(child, context)
    .map(standing => ({ standing, bracket: drawnIn(standing, child) }))
    .sort(byAge);
  const highlighted = mostImportant(stops, presentBracket(child, context.now()));
  const item = (stop: Stop) => ({
    ...journeyItem(stop, child, timezone, context),
    isTop10: highlighted.includes(stop),
  });
  const isBehind = ({ standing }: Stop) => isShown(standing) || standing.overdueKind !== OverdueKind.none;
  return {
    pastCheckedMilestone: stops.filter(({ standing }) => standing.isPastChecked).map(item),
    notUncheckedMilestone: stops.filter(stop => !stop.standing.isPastChecked && isBehind(stop)).map(item),
    uncheckedMilestones: stops.filter(stop => !isBehind(stop)).map(item),
  };
}

/** What a child shows ahead of time belongs to the age at which it was shown */
function drawnIn(standing: Standing, child: Child): AgeBracket {
  const { bracket, answer } = standing;
  if (!isShown(standing) || !answer?.checkedDate) return bracket;
  const shownIn = bracketAt(ageInDays(child, new Date(answer.checkedDate)));
  return shownIn.ageMin < bracket.ageMin ? shownIn : bracket;
}

function byAge(a: Stop, b: Stop): number {
  return a.bracket.ageMin - b.bracket.ageMin || a.standing.milestone.typical[1] - b.standing.milestone.typical[1];
}

/** What is due now or overdue, and matters most */
function mostImportant(stops: Stop[], present: AgeBracket): Stop[] {
  return stops
    .filter(({ standing, bracket }) => !isShown(standing) && bracket.ageMin <= present.ageMin)
    .sort(
      (a, b) => relevances.indexOf(a.standing.milestone.relevance) - relevances.indexOf(b.standing.milestone.relevance),
    )
    .slice(0, HIGHLIGHTED);
}

function journeyItem({ standing, bracket }: Stop, child: Child, timezone: string | null, context: Context) {
  const { milestone, answer, status, overdueKind, isPastChecked } = standing;
  return {
    ID: idPrefixes.full + milestone.id,
    text: milestone.text,
    category: areaNumber(milestone),
    isPastChecked,
    overdueKind,
    currentBehaviourStatus: status,
    checkedDate: checkedDay(answer, timezone),
    checkedAgeGroupAgeMin: bracket.ageMin,
    checkedAgeGroupAgeMax: bracket.ageMax,
    scaleMin: daysOf(milestone.typical[0]),
    scaleMax: daysOf(milestone.typical[1]),
    scaleMarked: ageWhenChecked(child, answer, timezone),
    videoUrl: mediaOf(answer, context).at(-1)?.video_thumbnail ?? '',
  };
}
