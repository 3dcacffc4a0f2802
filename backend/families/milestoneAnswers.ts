/*
 * Fills in milestone answers for a child as a family would have given them over time. Each open
 * milestone gets a status and a day, or no answer at all if it is missing or its day hasn't come
 * yet. Afterwards the latest achievements receive notes, a clip and a detection by video.
 */
import { ageBrackets, daysOf } from '../content/ageBrackets';
import type { Milestone } from '../content/milestones/types';
import type { Child, Day } from '../records/children';
import { DetectionMethod, isShown, MilestoneStatus } from '../records/milestones';
import type { State } from '../records/state';
import { ageInDays, dayOfAge } from '../subjects/ages';
import { newAnswer } from '../subjects/milestones/milestone';
import { presentBracket, standingsOf } from '../subjects/milestones/standings';
import { addClip } from './clips';

const { notYet, sometimes, frequently } = MilestoneStatus;

/** How the sample family's children differ from the average; what they missed long ago they have caught up on */
const lately = new Map<string, MilestoneStatus>([
  ['looks-at-patterns', MilestoneStatus.none],
  ['small-sounds', sometimes],
  ['stacks-two', MilestoneStatus.none],
  ['helps-dressing', MilestoneStatus.none],
  ['scribbles', notYet],
  ['several-words', sometimes],
  ['two-words-together', sometimes],
  ['plays-alongside', notYet],
  ['copies-cross', MilestoneStatus.none],
  ['undoes-buttons', MilestoneStatus.none],
  ['draws-person', notYet],
  ['asks-to-play', sometimes],
  ['names-feelings', sometimes],
  ['hops', notYet],
]);
const late = ['lifts-head', 'pincer-grasp', 'first-steps', 'copies-chores', 'jumps', 'one-foot', 'says-rhymes'];

/** What a family that looks at the milestones every week or two has recorded: most in time, a few late or missing */
export function recordMilestones(child: Child, userId: string, state: State, now: Date): void {
  const today = now.toISOString().slice(0, 10);
  const age = ageInDays(child, now);
  // Brackets are compared by their place in the list, which needs `presentBracket` to return an
  // element of `ageBrackets` itself.
  const present = ageBrackets.indexOf(presentBracket(child, now));
  const open = standingsOf(child, { state, now: () => now }).filter(({ isPastChecked }) => !isPastChecked);
  const answers = open.flatMap(({ milestone, bracket }, i) => {
    // The exceptions in `lately` count from two brackets before the present one; in older brackets
    // the same milestones are taken as reached.
    const isLately = ageBrackets.indexOf(bracket) >= present - 2;
    const status = (isLately ? lately.get(milestone.id) : undefined) ?? frequently;
    const isLate = bracket.ageMax < age && (late.includes(milestone.id) || status === sometimes);
    // Late answers fall a little after the bracket's end, spread by `i`, but at least two days
    // before today: with an end at day 365 and i = 4 that is day 379, or day 368 for a child of
    // 370 days. The others fall within the typical time, at shares of 0, 0.7, 0.4, 0.1 and so on,
    // or at its start if not yet reached.
    const day = isLate
      ? dayOfAge(child, Math.min(bracket.ageMax + 10 + i, age - 2))
      : typicalDay(milestone, status === frequently ? ((i * 7) % 10) / 10 : 0, child);
    // Days are written year first, so comparing them as text compares them in time.
    if (status === MilestoneStatus.none || day >= today) return [];
    return newAnswer(state, {
      childId: child.id,
      milestoneId: milestone.id,
      userId,
      status,
      checkedDate: isShown({ status }) ? day : null,
      detectionMethod: DetectionMethod.manual,
      updatedAt: `${day}T18:30:00.000Z`,
    });
  });

  // Sorting by `checkedDate` relies on `frequently` counting as shown, since the date is null
  // otherwise. A very young child may have fewer than three such answers, hence the checks below.
  const [newest, second, third] = answers
    .filter(({ status }) => status === frequently)
    .sort((a, b) => b.checkedDate!.localeCompare(a.checkedDate!));
  if (newest) {
    newest.note = 'The first time was at Grandma’s. What a proud face!';
    addClip({ ownerId: newest.id, userId, childId: child.id, createdAt: newest.updatedAt }, state);
  }
  if (second) second.note = 'Twice today, and once more for Dad.';
  if (third) third.detectionMethod = DetectionMethod.video;
}

/** A day within the time in which most children get there */
function typicalDay({ typical: [from, to] }: Milestone, share: number, child: Child): Day {
  // A share of 0 is the start of the typical range and 1 its end: from 10 to 14 months, 0.7 gives
  // 12.8 months, which `daysOf` turns into days.
  return dayOfAge(child, daysOf(from + (to - from) * share));
}
