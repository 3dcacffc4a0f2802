/*
 * Joins the picker of the age bracket with the sheet of advanced filters. The icon in the picker's
 * bar opens the sheet, and the sheet's content hands its choice straight to the parent through
 * setFilters. Only whether the sheet is open is kept here; bracket and filters belong to the
 * parent.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { isEmpty } from '@/common/utils/text';
import { SelectAgeGroupBar } from '@/components/ageGroups/SelectAgeGroupBar';
import type { OnMissing } from '@/components/ageGroups/useAgeGroups';
import { QMTitledActionSheet } from '@/components/sheet/QMTitledActionSheet';
import { ActAdvanceFilters } from '@/library/activities/filters/ActAdvanceFilters';
import type { AppliedFilters } from '@/library/activities/filters/activityFilters';
import { analyticsClient } from '@/services/analyticsClient';
import type { LibraryAgeGroup } from '@/store/ageGroupModel';
import { Colors } from '@/theme/Colors';

type Props = {
  ageGroup?: LibraryAgeGroup;
  /** A new one asks for the brackets again. */
  pickerKey: number;
  onSelectAgeGroup: (group?: LibraryAgeGroup, cause?: 'click') => void;
  onMissing: OnMissing;
  filters: AppliedFilters;
  setFilters: (filters: AppliedFilters) => void;
  /** For the bookmarked activities only. */
  isFavSec?: boolean;
};

/** The age bracket, and the way to the advanced filters. */
export function ActivityFilterBar({ ageGroup, pickerKey, filters, setFilters, isFavSec, ...picker }: Props) {
  const [isOpen, setOpen] = useState(false);
  // Shown by the icon's colors: white on green with filters, green on the input background
  // without.
  const isFiltered = !isEmpty(filters);
  const close = () => setOpen(false);

  const openFilters = () => {
    analyticsClient.track('Activities: Click on Filter icon', { type: 'Click' });
    setOpen(true);
  };

  // A changed pickerKey mounts the picker anew, so it starts over with fresh state. The sheet's
  // own scrolling is off because ActAdvanceFilters scrolls the categories itself and keeps its
  // buttons in view below them.
  return (
    <View style={styles.bar}>
      <SelectAgeGroupBar
        key={pickerKey}
        tag="activity"
        {...picker}
        showIcon
        onIconPress={openFilters}
        iconStyles={{ backgroundColor: isFiltered ? Colors.themeGreen1 : Colors.inputBackground }}
        iconFillColor={isFiltered ? Colors.white : Colors.themeGreen1}
      />
      <QMTitledActionSheet open={isOpen} onClose={close} headerTitle="Filters" noSpace scrollEnabled={false}>
        <ActAdvanceFilters
          selectedAdvanceFilters={filters}
          setSelectedAdvanceFilters={setFilters}
          ageGroup={ageGroup}
          isFavSec={isFavSec}
          onClose={close}
        />
      </QMTitledActionSheet>
    </View>
  );
}

const styles = StyleSheet.create({ bar: { paddingHorizontal: 16, paddingVertical: 12 } });
