/*
 * Loads a screening by its id and hands it to the render function, with a waiting view that can
 * retry until then.
 */
import type { ReactNode } from 'react';

import { LoadWaiting } from '@/components/loading/LoadWaiting';
import { type Assessment, useAssessment } from '@/reports/pieces/useAssessment';

type Props = { assessmentId: string; children: (assessment: Assessment) => ReactNode };

/** Draws a report as soon as its screening is there. */
export function ReportFrame({ assessmentId, children }: Props) {
  const { data, failure, reload } = useAssessment(assessmentId);

  // Data goes before failure: once there is a screening, the report is drawn even if a failure is
  // set too.
  return data ? children(data) : <LoadWaiting what="this report" failure={failure} onRetry={reload} />;
}
