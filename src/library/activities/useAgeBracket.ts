import { useState } from 'react';

import type { LibraryAgeGroup } from '@/store/ageGroupModel';
import { useStoreState } from '@/store/hooks';

/** The age bracket that a screen's picker has reported for the selected child. */
export function useAgeBracket() {
  const brackets = useStoreState(state => state.activitiesAgeGroup);
  const [ageGroup, setAgeGroup] = useState<LibraryAgeGroup>();
  const [isMissing, setMissing] = useState(false);
  const [attempt, setAttempt] = useState(0);

  return {
    // Another child has other brackets, until the picker has reported one of them.
    ageGroup: ageGroup && brackets.includes(ageGroup) ? ageGroup : undefined,
    /** The brackets couldn't be loaded. */
    isMissing,
    retry: () => setAttempt(attempt + 1),
    picker: { pickerKey: attempt, onSelectAgeGroup: setAgeGroup, onMissing: setMissing },
  };
}
