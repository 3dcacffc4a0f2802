/*
 * Joins the loaded journey, the age group bar and the detail modal on one screen. A journey is
 * drawn as a map, and without one the loading view takes its place. The tab holds the scroll ref,
 * so a click in the bar can move the map, and the map reports back through a counter handed to the
 * bar. A milestone chosen on the map opens the modal, and closing that loads the journey again.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';

import { ageInDays } from '@/common/utils/childAge';
import { getChildAgeDateFormat } from '@/common/utils/dates';
import { SelectAgeGroupBar } from '@/components/ageGroups/SelectAgeGroupBar';
import { LoadFailed } from '@/components/loading/LoadFailed';
import { LoadWaiting } from '@/components/loading/LoadWaiting';
import { MilestoneDetailModal } from '@/milestones/detail/MilestoneDetailModal';
import { JourneyMap } from '@/milestones/journey/JourneyMap';
import { JourneyWaiting } from '@/milestones/journey/JourneyWaiting';
import { ROW_HEIGHT } from '@/milestones/journey/mapLayout';
import { useJourney } from '@/milestones/journey/useJourney';
import { analyticsClient } from '@/services/analyticsClient';
import type { MilestoneAgeGroup } from '@/store/ageGroupModel';
import { useStoreState } from '@/store/hooks';

/** The child's milestones as one drawn way. */
export function MilestoneJourneyTab() {
  const isFocused = useIsFocused();
  const child = useStoreState(state => state.child);
  const { journey, failure, reload } = useJourney();
  const load = { what: 'the journey', failure, onRetry: reload };
  // The empty string means that no milestone is open.
  const [openMilestone, setOpenMilestone] = useState('');
  // Counted rather than kept as a flag, so that each further arrival is a new value for the bar.
  const [arrivals, setArrivals] = useState(0);
  const list = useRef<ScrollView>(null);

  // Tracks a view when the tab gains focus, and again if the child changes while it is focused.
  useEffect(() => {
    if (isFocused) analyticsClient.track('Milestone Journey Tab', { type: 'View' });
  }, [isFocused, child.id]);

  const onChangeAgeGroup = (group?: MilestoneAgeGroup, cause?: 'click') => {
    // Brackets without milestones are missing from layoutIdxArr, so choosing one finds no entry
    // and the map stays where it is.
    const entry = journey?.layoutIdxArr.find(({ ageGroupVal }) => ageGroupVal === group?.ageGroup);
    // Changes without a click must not scroll. An entry with mileIdx 12 scrolls to 12 *
    // ROW_HEIGHT.
    if (entry && cause === 'click') list.current?.scrollTo({ y: entry.mileIdx * ROW_HEIGHT, animated: false });
  };

  // A failure beside an existing journey adds a notice above the map instead of replacing it. The
  // picker comes after the map so that it is painted over it.
  return (
    <View style={styles.page}>
      {journey && failure && <LoadFailed {...load} style={styles.failedAboveMap} />}
      {journey && (
        <JourneyMap
          journey={journey}
          age={getChildAgeDateFormat(child.dob)}
          childAgeInDays={ageInDays(child)}
          list={list}
          onArrive={() => setArrivals(count => count + 1)}
          onShowDetailsModal={setOpenMilestone}
        />
      )}
      {!journey && (
        <LoadWaiting {...load}>
          <JourneyWaiting />
        </LoadWaiting>
      )}
      <View style={styles.picker}>
        <SelectAgeGroupBar
          tag="milestone"
          enableAllAgeBrackets={false}
          onSelectAgeGroup={onChangeAgeGroup}
          follows={arrivals}
        />
      </View>
      {openMilestone !== '' && (
        <MilestoneDetailModal
          behaviourId={openMilestone}
          onClose={() => {
            setOpenMilestone('');
            reload();
          }}
        />
      )}
    </View>
  );
}

/**
 * Shared by the page and the picker: the bar needs an opaque ground because the map scrolls
 * beneath it.
 */
const PAGE = '#F1EBE7';

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: PAGE },
  failedAboveMap: { flexGrow: 0, paddingTop: 80 },
  picker: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    paddingVertical: 8,
    paddingHorizontal: 16,
    backgroundColor: PAGE,
  },
});
