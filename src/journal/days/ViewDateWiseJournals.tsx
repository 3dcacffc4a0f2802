/*
 * Groups posts by day and lists the days, each with a heading and a card per post. The posts
 * belong to the caller: cards change them through the `setJournals` that is passed down, and the
 * days are worked out anew on each render.
 */
import dayjs from 'dayjs';
import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { getChildAgeString } from '@/common/utils/dates';
import { getDateWiseJournalData } from '@/common/utils/journal';
import { DefaultText } from '@/components/text/DefaultText';
import { JournalStyling } from '@/journal/days/JournalStyling';
import { IndividualJournalCard } from '@/journal/post/IndividualJournalCard';
import { isEntry, type Post } from '@/journal/post/post';
import type { SetJournals } from '@/journal/post/SetJournals';
import { useStoreState } from '@/store/hooks';

type Props = { journals: readonly Post[]; setJournals: SetJournals };

/**
 * An entry has its day in `date`, another kind of post in `date_behaviour`. Undefined passes
 * through.
 */
const dayOf = (post?: Post) => post && (isEntry(post) ? post.date : post.date_behaviour);

/** Posts under the days on which they were made, each day with the child's age. The posts come newest first. */
export function ViewDateWiseJournals({ journals, setJournals }: Props) {
  const dob = useStoreState(state => state.child.dob);
  // One flag shared by the cards of all days. `renderItem` is a new function on each render, so
  // the list, a pure component, passes a change on to them.
  const [refresh, setRefresh] = useState(false);
  // The earliest day goes first: posts of 9, 7 and 3 May give 3 May, then 9 May. Without posts
  // there is no range, so the call is skipped.
  const days = journals.length > 0 ? getDateWiseJournalData(journals, dayOf(journals.at(-1)), dayOf(journals[0])) : [];

  return (
    <FlatList
      data={days}
      keyExtractor={({ date }) => date}
      showsVerticalScrollIndicator={false}
      decelerationRate="fast"
      renderItem={({ item: { date, journalData } }) => (
        <View style={styles.day}>
          <View style={JournalStyling.itemHeading}>
            <DefaultText style={JournalStyling.itemDate} accessibilityRole="header">
              {dayjs(date).format('MMMM DD, YYYY')}
            </DefaultText>
            <DefaultText style={JournalStyling.yearText}>{getChildAgeString({ date, dob })}</DefaultText>
          </View>
          {journalData.map(post => (
            <IndividualJournalCard
              key={post.id}
              journal={post}
              setJournals={setJournals}
              refresh={refresh}
              setRefresh={setRefresh}
            />
          ))}
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({ day: { gap: 8, paddingBottom: 16 } });
