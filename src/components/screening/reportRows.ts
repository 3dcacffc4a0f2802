import { Enums } from '@/common/Enums';
import type { ReportItem } from '@/components/screening/screeningWindow';

const { COMPLETED, MISSED } = Enums.AssessmentStatus;
const SHOWN = 3;

export const isCompleted = ({ status }: ReportItem) => status === COMPLETED;
const isPast = (item: ReportItem) => isCompleted(item) || item.status === MISSED;

/** The ages that a section lists, the latest first, and whether the rest can be unfolded. */
export function reportRows(items: readonly ReportItem[], isSwycSec: boolean, isCollapsed: boolean) {
  if (!isSwycSec) return { rows: [...items].reverse(), canUnfold: false };
  const past = items.filter(isPast);
  if (past.length > 0) {
    return { rows: past.slice(isCollapsed ? -SHOWN : 0).reverse(), canUnfold: past.length > SHOWN };
  }
  return { rows: items.slice(0, isCollapsed ? SHOWN : undefined).reverse(), canUnfold: true };
}
