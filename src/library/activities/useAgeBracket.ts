import { useState } from 'react';

import type { Missing } from '@/components/ageGroups/useAgeGroups';
import type { LibraryAgeGroup } from '@/store/ageGroupModel';
import { useStoreState } from '@/store/hooks';

/** The age bracket that a screen's picker has reported for the selected child. */
export function useAgeBracket() {
  const brackets = useStoreState(state => state.activitiesAgeGroup);
  const [choice, setChoice] = useState<{ ageGroup?: LibraryAgeGroup }>();
  const [missing, setMissing] = useState<Missing>();
  const [attempt, setAttempt] = useState(0);
  const { ageGroup } = choice ?? {};

  return {
    // Another child has other brackets, until the picker has reported one of them.
    ageGroup: ageGroup && brackets.includes(ageGroup) ? ageGroup : undefined,
    /** For `AgesWaiting` */
    waiting: {
      hasNoneOfChild: brackets.length > 0 && choice !== undefined && !ageGroup,
      missing,
      onRetry: () => setAttempt(attempt + 1),
    },
    picker: {
      pickerKey: attempt,
      onSelectAgeGroup: (chosen?: LibraryAgeGroup) => setChoice({ ageGroup: chosen }),
      onMissing: setMissing,
    },
  };
}
