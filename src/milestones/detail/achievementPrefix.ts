import { Enums } from '@/common/Enums';
import { detailTexts } from '@/milestones/detail/detailTexts';

const { NOT_AVAILABLE, OVERDUE_SOMETIMES } = Enums.BehaviourOverdueStatus;
const { SOMETIMES } = Enums.BehaviourStatus;
const { achieved, partially, achievedLate, partiallyLate } = detailTexts.date;

type Answered = { readonly overdueKind?: number | null; readonly status?: number | null };

/** What stands before the day on which a child showed a milestone. */
export function achievementPrefix({ overdueKind, status }: Answered): string {
  if (overdueKind === OVERDUE_SOMETIMES) return partiallyLate;
  if (overdueKind && overdueKind !== NOT_AVAILABLE) return achievedLate;
  return status === SOMETIMES ? partially : achieved;
}
