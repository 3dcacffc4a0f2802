import type { Child } from '@/common/types';
import type { Assessment } from '@/reports/pieces/useAssessment';
import { useStoreState } from '@/store/hooks';

/** The child of the report, whoever is selected by now. Without a report, the selected one. */
export function useReportChild(result?: Partial<Pick<Assessment, 'child'>>): Partial<Child> {
  const selected = useStoreState(state => state.child);
  const children = useStoreState(state => state.allChild);
  const reported = result?.child;
  if (!reported || reported.id === selected.id) return selected;
  return children?.find(({ id }) => id === reported.id) ?? (reported as Child);
}
