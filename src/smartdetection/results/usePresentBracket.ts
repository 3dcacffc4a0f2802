import { Enums } from '@/common/Enums';
import { tellFailure } from '@/smartdetection/tellFailure';
import { useStoreActions, useStoreState } from '@/store/hooks';
import { useChildData } from '@/store/useChildData';

const PRESENT = String(Enums.AgeBracketChronology.PRESENT);

/** The age bracket in which the child is now: null where there is none, undefined until that is known. */
export function usePresentBracket() {
  const getMilestoneAgeGroup = useStoreActions(actions => actions.getMilestoneAgeGroup);
  const ageGroupsOf = useStoreState(state => state.ageGroupsOf);

  return useChildData(
    async childId =>
      (await getMilestoneAgeGroup({ childId }))?.find(({ chronology }) => chronology === PRESENT) ?? null,
    { keys: [ageGroupsOf], onError: tellFailure },
  );
}
