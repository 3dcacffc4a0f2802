import type { ReactNode } from 'react';

import { type Assessment, useAssessment } from '@/reports/pieces/useAssessment';

type Props = { assessmentId: string; children: (assessment: Assessment | undefined) => ReactNode };

/** One screening as its report has it, for the cards of other features. */
export function WithAssessment({ assessmentId, children }: Props) {
  return children(useAssessment(assessmentId).data);
}
