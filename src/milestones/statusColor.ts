import { Enums } from '@/common/Enums';
import { meaningOf } from '@/components/milestone/answerMeanings';
import { Colors } from '@/theme/Colors';

const { NOT_AVAILABLE, OVERDUE_UNCHECKED } = Enums.BehaviourOverdueStatus;

type Answered = { readonly overdueKind?: number | null; readonly status?: number | null };

/** The colour of a child's answer; what was answered late is red, whatever the answer. */
export function getColorAccordingToStatus({ overdueKind, status }: Answered): string {
  const isLate = overdueKind !== NOT_AVAILABLE && overdueKind !== OVERDUE_UNCHECKED;
  return isLate ? Colors.mileOverdueLabelColor : meaningOf(status).color;
}
