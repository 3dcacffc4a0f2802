/*
 * Loads the milestone suggestions of one age group for the current child and splits them into two
 * collapsible cards. `useChildData` runs the query and gives back the list, a failure and
 * `reload`, which the cards, the retry button and the outgoing videos share. The split is made at
 * each render, so reloaded suggestions are sorted anew.
 */
import { StyleSheet, View } from 'react-native';

import { Enums } from '@/common/Enums';
import { LoadFailed } from '@/components/loading/LoadFailed';
import { readAfterSaves } from '@/components/milestone/saves';
import { useOutgoingVideos } from '@/components/milestone/videoOutbox';
import { useTouchPause } from '@/platform/useTouchPause';
import { fetchQuery } from '@/services/GraphqlClient';
import getMilestoneSuggestion, {
  type SmartDetectionApisGetMilestoneSuggestionQuery,
} from '@/smartdetection/operations/__generated__/SmartDetectionApisGetMilestoneSuggestionQuery.graphql';
import { smartTexts } from '@/smartdetection/smartTexts';
import { SmartSuggestedMilestones } from '@/smartdetection/suggestions/SmartSuggestedMilestones';
import { tellFailure } from '@/smartdetection/tellFailure';
import type { Suggestion } from '@/smartdetection/types';
import { useStoreState } from '@/store/hooks';
import { useChildData } from '@/store/useChildData';
import { Colors } from '@/theme/Colors';

const texts = smartTexts.suggestions;
/**
 * A string because `isNow` compares with `===`, which never equates a number with a string.
 */
const PRESENT = String(Enums.AgeBracketChronology.PRESENT);

async function getSuggestedMilestones(childId: string, ageGroupId: string): Promise<readonly Suggestion[]> {
  // The fetch is handed over as a function, so it starts when `readAfterSaves` calls it and not
  // before.
  const { getSuggestedBehaviours } = await readAfterSaves(() =>
    fetchQuery<SmartDetectionApisGetMilestoneSuggestionQuery>(getMilestoneSuggestion, { childId, ageGroupId }),
  );
  // A null list becomes an empty one and null entries are dropped: [a, null, b] gives [a, b].
  return getSuggestedBehaviours?.filter(one => one != null) ?? [];
}

/** What the child may show already, and what comes next. */
export function SmartToggleMilestones({ ageGroupId }: { ageGroupId: string }) {
  const isBoy = useStoreState(state => state.child.gender) === Enums.Gender.MALE;
  const {
    data: suggestions = [],
    failure,
    reload,
  } = useChildData(childId => getSuggestedMilestones(childId, ageGroupId), {
    keys: [ageGroupId],
    onError: tellFailure,
  });
  // Also of a card that has been closed meanwhile.
  useOutgoingVideos(useStoreState(state => state.child.id) ?? '', undefined, reload);
  // What lies below moves when they come.
  useTouchPause(suggestions.length > 0);
  // Loading and an empty answer both draw nothing; a failure is drawn only while there are no
  // suggestions to show.
  if (suggestions.length === 0)
    return failure ? <LoadFailed what="the suggested milestones" failure={failure} onRetry={reload} /> : null;

  // A suggestion without an age group yields undefined, which isn't PRESENT, so it lands in the
  // second card. That card negates this same test, which puts each suggestion in exactly one of
  // the two.
  const isNow = ({ ageGroup }: Suggestion) => ageGroup?.chronology === PRESENT;
  return (
    <View style={styles.cards}>
      <SmartSuggestedMilestones
        title={texts.now}
        color={Colors.graphLightPurple}
        milestones={suggestions.filter(isNow)}
        reload={reload}
      />
      <SmartSuggestedMilestones
        title={texts.next(isBoy)}
        color={Colors.graphLightGreen}
        milestones={suggestions.filter(one => !isNow(one))}
        reload={reload}
      />
    </View>
  );
}

const styles = StyleSheet.create({ cards: { gap: 12 } });
