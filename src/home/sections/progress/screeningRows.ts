import { Enums } from '@/common/Enums';
import { isSwycSec } from '@/home/sections/progress/homeProgressHelpers';
import type { ScreeningReport, ScreeningResult } from '@/home/sections/progress/progressTypes';

const FIRST_ROWS = 3;
const { COMPLETED, MISSED } = Enums.AssessmentStatus;

const isDone = (result: ScreeningResult | null) => result?.status === COMPLETED || result?.status === MISSED;

/** The newest age comes first. Until the first development screening is done, the ages to come stand in its place. */
export function screeningRows({ reportType, data }: ScreeningReport, isCollapsed: boolean) {
  const all = data ?? [];
  if (!isSwycSec(reportType)) return { rows: [...all].reverse(), canCollapse: false };
  const done = all.filter(isDone);
  if (done.length === 0) {
    const shown = isCollapsed ? all.slice(0, FIRST_ROWS) : all;
    return { rows: [...shown].reverse(), canCollapse: true };
  }
  const newest = [...done].reverse();
  return { rows: isCollapsed ? newest.slice(0, FIRST_ROWS) : newest, canCollapse: done.length > FIRST_ROWS };
}
