/*
 * Lays the parent's answers over the three lists of a reply and returns new lists, leaving the
 * reply untouched. Each answered milestone is copied with its new status and overdue kind, then
 * the copies are sorted to their side of the line.
 */
import { Enums } from '@/common/Enums';
import { isAchieved, isShown, overdueKindAfter } from '@/components/milestone/answerMeanings';
import type { Answer } from '@/components/milestone/answers';
import type { JourneyMilestone, JourneyReply } from '@/milestones/journey/buildJourney';

const { NOT_AVAILABLE, OVERDUE_UNCHECKED } = Enums.BehaviourOverdueStatus;

/** What the parent has said since the journey was asked for moves milestones across the line at the child's age. */
export function withAnswers(
  reply: JourneyReply,
  answerTo: (milestone: JourneyMilestone) => Answer | undefined,
): JourneyReply {
  const answered = (milestone: JourneyMilestone): JourneyMilestone => {
    const status = answerTo(milestone)?.status;
    // The same object is returned when there is no answer; the filters below tell answered
    // milestones from the others by that identity.
    if (!status) return milestone;
    const isPastChecked = milestone.isPastChecked && isAchieved(status);
    // What is taken back from before the family joined is overdue by now.
    const former = milestone.isPastChecked && !isPastChecked ? OVERDUE_UNCHECKED : milestone.overdueKind;
    return {
      ...milestone,
      isPastChecked,
      currentBehaviourStatus: status,
      overdueKind: overdueKindAfter(status, former),
    };
  };
  const isBehind = ({ currentBehaviourStatus, overdueKind = NOT_AVAILABLE }: JourneyMilestone) =>
    isShown(currentBehaviourStatus) || overdueKind !== NOT_AVAILABLE;

  const behind = reply.notUncheckedMilestone.map(answered);
  const ahead = reply.uncheckedMilestones.map(answered);
  // Only a copy, so an answered milestone, can cross. One without an answer stays where the
  // service put it, even if isBehind would say otherwise.
  const reached = ahead.filter(one => !reply.uncheckedMilestones.includes(one) && isBehind(one));
  const takenBack = behind.filter(one => !reply.notUncheckedMilestone.includes(one) && !isBehind(one));
  // Milestones of the first list never leave it, even when taken back; only their state changes.
  return {
    pastCheckedMilestone: reply.pastCheckedMilestone.map(answered),
    notUncheckedMilestone: [...behind.filter(one => !takenBack.includes(one)), ...reached],
    uncheckedMilestones: [...takenBack, ...ahead.filter(one => !reached.includes(one))],
  };
}
