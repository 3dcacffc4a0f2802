import { useEffect, useState } from 'react';

import { LoadFailed } from '@/components/LoadFailed';
import { ProgressLoader } from '@/components/ProgressLoader';
import type { Failure } from '@/services/outcome';

/** After this, waiting looks like a dead end. */
const PATIENCE = 8000;

type Props = { hasFailed: boolean; failure?: Failure; onRetry: () => void };

/** Stands in for the list until it is there. */
export function ChecklistWaiting({ hasFailed, failure, onRetry }: Props) {
  const [isLate, setLate] = useState(false);
  useEffect(() => {
    if (isLate) return undefined;
    const timer = setTimeout(() => setLate(true), PATIENCE);
    return () => clearTimeout(timer);
  }, [isLate]);
  const retry = () => {
    setLate(false);
    onRetry();
  };

  if (!hasFailed && !isLate) return <ProgressLoader />;
  return <LoadFailed what="the milestones" failure={failure} onRetry={retry} />;
}
