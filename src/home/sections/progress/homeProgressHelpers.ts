import { Enums } from '@/common/Enums';
import type { Navigation } from '@/common/routes';
import type { Child } from '@/common/types';
import { isEmpty } from '@/common/utils/text';
import { onStartScreening } from '@/components/screening/screeningStartHelpers';

export const trendGraphHeight = 168;
/** Of the graph's height. */
export const pillHeightPercent = 32;
/** The graph with room above and below, so that a pill at either end is seen whole. */
export const graphWrapHeight = (1 + pillHeightPercent / 100) * trendGraphHeight;

export function onBeginScreening(isSwyc: boolean, navigation: Navigation, child: Partial<Child>): Promise<void> {
  return isSwyc
    ? onStartScreening('SWYCQuestions', Enums.AssessmentKind.SWYC, navigation, child)
    : onStartScreening('MchatQuestion', Enums.AssessmentKind.MCHAT, navigation, child);
}

/** Whether a report is about development; the others are about autism. */
export function isSwycSec(reportType?: string | null): boolean | undefined {
  if (isEmpty(reportType)) return undefined;
  return reportType === Enums.ReportType.CHOICES[Enums.ReportType.SCREENING_REPORT];
}
