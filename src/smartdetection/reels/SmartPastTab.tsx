/*
 * Lists the child's past reels as cards, with a countdown to the next reel above them. The reels
 * come from one query through `useChildData`, and whether they are undefined, empty or filled
 * decides between the waiting part, the empty screen and the cards. A press on the tab or on the
 * button at the end scrolls back to the top.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import type { SmartDetectionTabs, TabPageProps } from '@/common/routes';
import { Touchable } from '@/components/button/Touchable';
import { LoadWaiting } from '@/components/loading/LoadWaiting';
import { DefaultText } from '@/components/text/DefaultText';
import { Disclaimer } from '@/components/text/Disclaimer';
import { analyticsClient } from '@/services/analyticsClient';
import { fetchQuery } from '@/services/GraphqlClient';
import getSmartPastReels, {
  type SmartDetectionApisGetSmartPastReelsQuery,
} from '@/smartdetection/operations/__generated__/SmartDetectionApisGetSmartPastReelsQuery.graphql';
import { nextReel } from '@/smartdetection/reels/nextReel';
import { PastReelCard } from '@/smartdetection/reels/PastReelCard';
import { PastEmptyScreen } from '@/smartdetection/results/EmptyScreens';
import { smartTexts } from '@/smartdetection/smartTexts';
import { tellFailure } from '@/smartdetection/tellFailure';
import type { HighlightReel } from '@/smartdetection/types';
import { useStoreState } from '@/store/hooks';
import { useChildData } from '@/store/useChildData';
import { Colors } from '@/theme/Colors';

const texts = smartTexts.past;
/** More than fit on a screen. */
const MANY = 4;

/**
 * A null list becomes an empty one, so that the page can tell "loaded, but none" from "not loaded
 * yet". Null entries are dropped because the list reads `id` from each reel for its key.
 */
async function getPastReels(childId: string): Promise<HighlightReel[]> {
  const { getPastHighlights } = await fetchQuery<SmartDetectionApisGetSmartPastReelsQuery>(getSmartPastReels, {
    childId,
  });
  return (getPastHighlights ?? []).filter(reel => reel != null);
}

/** The films of all former months. */
export function SmartPastTab({ navigation }: TabPageProps<SmartDetectionTabs, 'Past Reels'>) {
  const list = useRef<FlatList<HighlightReel>>(null);
  const isFocused = useIsFocused();
  const child = useStoreState(state => state.child);
  const { data: reels, failure, reload } = useChildData(getPastReels, { loader: 'progress', onError: tellFailure });

  // Sent when the tab gains focus and when the child changes while it has it. Losing focus runs
  // the effect too, but sends nothing.
  useEffect(() => {
    if (isFocused) analyticsClient.track('Smart Detection: Past Tab', { type: 'View' });
  }, [isFocused, child.id]);

  const toTop = () => list.current?.scrollToOffset({ offset: 0, animated: true });
  // `addListener` returns the function that unsubscribes, and the effect hands it back as its
  // cleanup; otherwise old listeners would pile up. The `toTop` of an earlier render serves as
  // well, since it reads the ref only when pressed.
  useEffect(() => navigation.addListener('tabPress', toTop), [navigation]);

  // The countdown needs just the date of birth and so also stands above an empty or loading list.
  // The footer needs at least one reel, and its button more than `MANY`: 4 reels have none, 5 have
  // it.
  return (
    <FlatList
      ref={list}
      data={reels}
      keyExtractor={reel => reel.id}
      renderItem={({ item, index }) => <PastReelCard reel={item} place={index} />}
      contentContainerStyle={styles.list}
      ListHeaderComponent={child.dob ? <Countdown dob={child.dob} /> : null}
      ListEmptyComponent={
        reels ? <PastEmptyScreen /> : <LoadWaiting what="this page" failure={failure} onRetry={reload} />
      }
      ListFooterComponent={
        reels?.length ? (
          <View>
            {reels.length > MANY && (
              <Touchable onPress={toTop} style={styles.top} accessibilityLabel={texts.top}>
                <DefaultText color={Colors.themeGreen}>{texts.top}</DefaultText>
              </Touchable>
            )}
            <Disclaimer />
          </View>
        ) : null
      }
    />
  );
}

/**
 * With 12 days and month 7 from `nextReel` it reads "12 Days to 7 Months Highlight Reel".
 */
function Countdown({ dob }: { dob: string }) {
  const { days, month } = nextReel(dob);
  return (
    <View style={styles.countdown}>
      <DefaultText color={Colors.themeGreen1}>{`${days} Days to ${month} Months Highlight Reel`}</DefaultText>
    </View>
  );
}

/**
 * The least height of 44 keeps the button easy to hit although its text is lower.
 */
const styles = StyleSheet.create({
  list: { gap: 12, padding: 16 },
  countdown: { alignItems: 'center', padding: 12, borderRadius: 12, backgroundColor: Colors.themeSkyBlue },
  top: { alignSelf: 'center', minHeight: 44, justifyContent: 'center', paddingHorizontal: 24 },
});
