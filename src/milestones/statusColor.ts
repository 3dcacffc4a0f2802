import { Enums } from '@/common/Enums';
import { Colors } from '@/theme/Colors';

const { NOT_AVAILABLE, OVERDUE_UNCHECKED } = Enums.BehaviourOverdueStatus;
const { SOMETIMES, FREQUENTLY } = Enums.BehaviourStatus;

type Answered = { readonly overdueKind?: number | null; readonly status?: number | null };

/** The colour of a child's answer; what was answered late is red, whatever the answer. */
export function getColorAccordingToStatus({ overdueKind, status }: Answered): string {
  if (overdueKind !== NOT_AVAILABLE && overdueKind !== OVERDUE_UNCHECKED) return Colors.mileOverdueLabelColor;
  if (status === SOMETIMES) return Colors.journeyStateOrange;
  if (status === FREQUENTLY) return Colors.themeGreen1;
  return '#E5E5EA';
}
