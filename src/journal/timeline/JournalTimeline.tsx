/*
 * Draws the journal of the selected child as one list, with the name, the date filter and the
 * entries still waiting to be sent in its header. The chosen dates pass through useDateRange,
 * which turns them into the days that usePosts loads; the posts come back as a listing. Waiting
 * entries come from a shared value that sendKeptEntries updates, so an entry that has been sent
 * leaves the header and at the same time changes what usePosts is given.
 */
import { useNavigation, useScrollToTop } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { swycScientificImg } from '@/assets/Images';
import type { Navigation } from '@/common/routes';
import { useOnFocus } from '@/common/useOnFocus';
import { fullName } from '@/common/utils/childNames';
import { Touchable } from '@/components/button/Touchable';
import { LoadFailed } from '@/components/loading/LoadFailed';
import { LoadWaiting } from '@/components/loading/LoadWaiting';
import { DefaultText } from '@/components/text/DefaultText';
import { FAB } from '@/journal/FAB';
import { IndividualJournalCard } from '@/journal/post/IndividualJournalCard';
import type { Post } from '@/journal/post/post';
import { useWaitingEntries } from '@/journal/saving/keptEntries';
import { sendKeptEntries } from '@/journal/saving/sendKeptEntries';
import { DateRangePicker } from '@/journal/timeline/DateRangePicker';
import { EmptyStateJournal } from '@/journal/timeline/EmptyStateJournal';
import type { DayRange } from '@/journal/timeline/readPage';
import { usePosts } from '@/journal/timeline/usePosts';
import { WaitingEntries } from '@/journal/timeline/WaitingEntries';
import { Picture } from '@/platform/Picture';
import { useStoreState } from '@/store/hooks';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

/** The journal of the selected child, the latest day first. */
export function JournalTimeline() {
  const navigation = useNavigation<Navigation>();
  const child = useStoreState(state => state.child);
  // The shared value holds the waiting entries of all children, so those of the others are left
  // out here.
  const waiting = useWaitingEntries().filter(({ childId }) => childId === child.id);
  const { days, picks, dates } = useDateRange();
  // A sent entry drops out of the ids and a range confirmed again raises picks: either changes
  // news while range stays as it was. What remains in cards goes to each card unchanged.
  const { listing, loading, failure, reload, seeMore, ...cards } = usePosts({
    range: days,
    // What was waiting has come into the journal.
    news: [picks, ...waiting.map(({ id }) => id)],
  });
  // The promise is dropped because nothing here waits for it: what it sends shows through
  // useWaitingEntries.
  useOnFocus(() => void sendKeptEntries());

  // Used twice: useScrollToTop scrolls this list when its active tab is pressed, and the button at
  // the bottom does so by hand.
  const list = useRef<FlatList<Post>>(null);
  useScrollToTop(list);
  // Before the first listing this is empty, so the list draws its empty component and the button
  // to the top is left out.
  const posts = listing?.posts ?? [];
  // Also when the last entry on show has been deleted: there may be others.
  const showsFooter = listing?.hasMore;

  // The same props serve both places where a failure can show: LoadWaiting while there is no
  // listing, and LoadFailed in the header once there is one.
  const load = { what: 'the journal', failure, onRetry: reload };
  // Drawn only when there are no posts. Without a listing it is the waiting view. With one that
  // has failed, is loading or has more to fetch it is nothing, as the journal can't be called
  // empty yet. Otherwise it is the invitation, after a line about the dates if a range is set.
  const empty = !listing ? (
    <LoadWaiting {...load} />
  ) : failure || loading || showsFooter ? null : (
    <>
      {days.startDate && <DefaultText style={styles.none}>There are no entries for these dates.</DefaultText>}
      <EmptyStateJournal />
    </>
  );

  return (
    <View style={styles.page}>
      <FlatList
        ref={list}
        data={posts}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => <IndividualJournalCard journal={item} {...cards} />}
        ItemSeparatorComponent={Separator}
        showsVerticalScrollIndicator={false}
        // Drawn one by one, well ahead: a batch of cards would hold up the scrolling.
        windowSize={11}
        maxToRenderPerBatch={1}
        updateCellsBatchingPeriod={16}
        decelerationRate="fast"
        contentContainerStyle={[styles.list, { paddingBottom: showsFooter ? 8 : 85 }]}
        ListHeaderComponent={
          <View style={styles.top}>
            <DefaultText size={FONT_SIZE.X_LARGE} isSensitive accessibilityRole="header" style={styles.name}>
              {fullName(child)}
            </DefaultText>
            <DateRangePicker {...dates} />
            <WaitingEntries entries={waiting} />
            {listing && failure && <LoadFailed {...load} />}
          </View>
        }
        ListEmptyComponent={empty}
        ListFooterComponent={showsFooter ? <SeeMore onPress={seeMore} /> : null}
      />
      {posts.length > 0 && (
        <Touchable
          onPress={() => list.current?.scrollToOffset({ offset: 0, animated: true })}
          accessibilityLabel="Back to the top"
          reach={2}
          style={styles.toTop}
        >
          <Picture source={swycScientificImg.SCROLL_TOP_IMG} style={styles.toTopPicture} />
        </Touchable>
      )}
      <FAB navigation={navigation} screenName="Timeline" showCirclePlus />
    </View>
  );
}

/**
 * Declared outside the component: made inside, it would be a new component type at each render,
 * and React would mount all separators again.
 */
const Separator = () => <View style={styles.separator} />;

function SeeMore({ onPress }: { onPress: () => void }) {
  return (
    <Touchable onPress={onPress} style={styles.more}>
      <DefaultText type={FONT_TYPE.BOLD} color={Colors.themeGreen}>
        See More
      </DefaultText>
    </Touchable>
  );
}

/**
 * fromDate and toDate are what the picker shows, days is what the list is loaded for. They differ
 * while only one date is chosen.
 */
type Range = { fromDate: string; toDate: string; days: DayRange; picks: number };

/** Two dates narrow the list, none shows all of it; with only one of them it stays as it was. */
function useDateRange() {
  const [range, setRange] = useState<Range>({ fromDate: '', toDate: '', days: {}, picks: 0 });

  // The updater form lets two calls in one press build on each other. Clear Filter calls twice:
  // the first empties fromDate and keeps days, the second finds both dates empty and resets days.
  const choose = (part: Partial<Range>) =>
    setRange(now => {
      const next = { ...now, ...part };
      const { fromDate, toDate, days } = next;
      if (!fromDate && !toDate) return { ...next, days: {} };
      // Half a range loads nothing: after picking only 2024-03-01 the list keeps its former days
      // until the other date follows.
      if (!fromDate || !toDate) return next;
      // Compared with the days in use, not with the former dates, so a date that was taken away
      // and picked again counts as the same range.
      const isSame = days.startDate === fromDate && days.endDate === toDate;
      // The same range keeps its days object and raises picks, say from 0 to 1. A different range
      // gets new days and leaves picks alone.
      return isSame ? { ...next, picks: now.picks + 1 } : { ...next, days: { startDate: fromDate, endDate: toDate } };
    });

  const { fromDate, toDate, days, picks } = range;
  return {
    days,
    /** Also a day that is confirmed once more loads the list again. */
    picks,
    dates: {
      fromDate,
      toDate,
      setFromDate: (day: string) => choose({ fromDate: day }),
      setToDate: (day: string) => choose({ toDate: day }),
    },
  };
}

/**
 * The button to the top lies over the list, from 20 to 60 above the bottom of the page. The bottom
 * padding of 85 that the list has without a footer lets the last card scroll clear of it.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  list: { flexGrow: 1 },
  top: { gap: 16, paddingVertical: 16 },
  name: { textAlign: 'center' },
  none: { paddingHorizontal: 16, paddingBottom: 16, textAlign: 'center' },
  separator: { height: 8 },
  more: { minHeight: 56, alignItems: 'center', justifyContent: 'center' },
  toTop: { position: 'absolute', right: 30, bottom: 20 },
  toTopPicture: { width: 40, height: 40 },
});
