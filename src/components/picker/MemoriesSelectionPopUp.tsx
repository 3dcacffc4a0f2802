/*
 * Loads the child's recent memories and shows them as a grid to choose from, below a notice that
 * leads to the app's settings. With isMultimedia a tap changes a selection that the caller owns
 * and passes back in; without it a tap hands over that one memory at once. No choice is kept in
 * here, so the caller decides when a selection is confirmed or emptied.
 */
import type { Dispatch, SetStateAction } from 'react';
import { StyleSheet, View } from 'react-native';

import { Enums } from '@/common/Enums';
import { Touchable } from '@/components/button/Touchable';
import { IconComponent } from '@/components/icon/IconComponent';
import { VideoMemories } from '@/components/picker/VideoMemories';
import { DefaultText } from '@/components/text/DefaultText';
import getChildMemoriesQuery, {
  type MemoriesAPIsGetChildMemoriesQuery,
} from '@/journal/operations/__generated__/MemoriesAPIsGetChildMemoriesQuery.graphql';
import type { Memory } from '@/journal/operations/MemoriesAPIs';
import { showAlert } from '@/platform/alert';
import { openAppSettings } from '@/platform/permissions';
import { fetchQuery } from '@/services/GraphqlClient';
import { useStoreState } from '@/store/hooks';
import { useChildData } from '@/store/useChildData';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE, IconType } from '@/theme/StyleMetrics';

const TEXTS = {
  title: 'Select Videos from Memories',
  notice: 'You’ve given Rarerodud access to a select number of videos.',
  settings: 'Manage settings',
};

/**
 * In the multimedia mode selectedMemories and setSelectedMemories belong together: with the
 * default setter, which does nothing, a tap leaves no trace.
 */
type Props = {
  selectedMemories?: Memory[];
  setSelectedMemories?: Dispatch<SetStateAction<Memory[]>>;
  onSelectSingleMedia?: (memories: Memory[]) => void;
  isMultimedia?: boolean;
};

async function loadRecentMemories(childId: string): Promise<Memory[]> {
  const { getChildMemories } = await fetchQuery<MemoriesAPIsGetChildMemoriesQuery>(getChildMemoriesQuery, {
    childId,
    ageMin: null,
    ageMax: null,
    fromDate: null,
    toDate: null,
    choice: Enums.MemoryCategory.RECENT,
  });
  // Both the answer and its list may be null; either gives an empty array.
  return getChildMemories?.recent_memories ?? [];
}

/** What the memories sheet of the media picker holds: the child's saved videos to choose from. */
export function MemoriesSelectionPopUp({
  selectedMemories = [],
  setSelectedMemories = () => undefined,
  onSelectSingleMedia = () => undefined,
  isMultimedia = true,
}: Props) {
  // VideoMemories flips this flag after it has saved a memory. As a key of the load below, only
  // its change matters, not whether it is true or false.
  const refreshMemories = useStoreState(state => state.refreshMemories);
  const { data: memories = [] } = useChildData(loadRecentMemories, {
    keys: [refreshMemories],
    loader: 'progress',
    onError: error => showAlert(error.message),
  });

  // With memories 1 and 2 chosen, a tap on 1 leaves 2, and a tap on 3 gives 1, 2, 3: the list
  // keeps the order of the taps. A new array is made for each change, as React would skip a state
  // that is the same object.
  const choose = (memory: Memory) => {
    // A list of one, because MemoriesSheet passes the same callback here and to its confirm
    // button.
    if (!isMultimedia) onSelectSingleMedia([memory]);
    else if (selectedMemories.includes(memory)) {
      setSelectedMemories(selectedMemories.filter(({ id }) => id !== memory.id));
    } else setSelectedMemories([...selectedMemories, memory]);
  };

  // VideoMemories can render a QMAddMoreMediaPicker, whose MemoriesSheet holds this component;
  // with showAddVideo off, no second picker appears inside the sheet.
  return (
    <View style={styles.page}>
      <DefaultText size={FONT_SIZE.X_LARGE} accessibilityRole="header">
        {TEXTS.title}
      </DefaultText>
      <Touchable onPress={() => void openAppSettings()} style={styles.notice}>
        <DefaultText type={FONT_TYPE.REGULAR} style={styles.noticeText}>
          {TEXTS.notice}{' '}
          <DefaultText type={FONT_TYPE.BOLD} color={Colors.themeGreen}>
            {TEXTS.settings}
          </DefaultText>
        </DefaultText>
        <IconComponent type={IconType.MaterialIcons} name="chevron-right" size={24} color={Colors.themeGreen} />
      </Touchable>
      <VideoMemories data={memories} showAddVideo={false} allowSelection getSelectedItems={choose} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { paddingHorizontal: 8, paddingBottom: 110, gap: 16 },
  notice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    padding: 12,
    borderRadius: 8,
    backgroundColor: Colors.themeGreenLight,
  },
  noticeText: { flex: 1, lineHeight: 20 },
});
