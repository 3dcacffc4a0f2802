import { Enums } from '@/common/Enums';

const { SOMETIMES, FREQUENTLY } = Enums.BehaviourStatus;
const { NOT_AVAILABLE, OVERDUE_SOMETIMES, OVERDUE_UNCHECKED, OVERDUE_CHECKED_OFF } = Enums.BehaviourOverdueStatus;

/** A milestone that is late stays so, whatever the parent answers; only the way in which it is late changes. */
export function overdueKindAfter(status: number, former?: number | null): number {
  if (!former) return NOT_AVAILABLE;
  if (status === FREQUENTLY) return OVERDUE_CHECKED_OFF;
  return status === SOMETIMES ? OVERDUE_SOMETIMES : OVERDUE_UNCHECKED;
}
