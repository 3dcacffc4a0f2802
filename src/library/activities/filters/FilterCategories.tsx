/*
 * Draws one section of the sheet: a heading, and below it either a slider for the duration or a
 * set of pills. Nothing is remembered here. The current choice comes in through
 * `selectedFilterData`, and each press or drag goes out through `onSetFilters`, so a section
 * changes only once the owner passes the new data back.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { ImageIconFiles } from '@/assets/Images';
import { fingerReach, Touchable } from '@/components/button/Touchable';
import { DefaultText } from '@/components/text/DefaultText';
import { PROE_INFO_LINK } from '@/library/activities/activityUtils';
import { ActBtnPill } from '@/library/activities/cards/ActBtnPill';
import {
  type AdvancedFilters,
  type FilterCategory,
  type PillData,
  wholeRange,
} from '@/library/activities/filters/activityFilters';
import { RangeSlider } from '@/library/activities/filters/RangeSlider';
import { openUrl } from '@/services/share';
import { widthPixel } from '@/theme/normalize';
import { FONT_SIZE } from '@/theme/StyleMetrics';

type Props = {
  title: FilterCategory;
  /** The duration has none. */
  pillsData?: readonly PillData[];
  selectedFilterData: AdvancedFilters;
  /**
   * Receives only the category that changed, such as `{ Location: 0 }`, so the receiver has to
   * merge it into the other choices.
   */
  onSetFilters: (chosen: Partial<AdvancedFilters>) => void;
};

const isInOneLine = (title: FilterCategory) => title === 'Frequency' || title === 'Location';

/** One section of the "Filters" sheet. */
export function FilterCategories({ title, pillsData = [], selectedFilterData, onSetFilters }: Props) {
  // Without a chosen duration the thumbs stand at both ends, 0 and 60.
  const { DurationMin, DurationMax } = selectedFilterData.Duration ?? wholeRange;
  // The labels serve as keys and so must differ within a section. The strict comparison keeps a
  // choice of 0 apart from null. For the duration the list is empty and goes unused.
  const pills = pillsData.map(({ label, value }) => (
    <ActBtnPill
      key={label}
      btnPillText={label}
      isPillSelected={selectedFilterData[title] === value}
      onPress={() => onSetFilters({ [title]: value })}
    />
  ));

  return (
    <View style={styles.section}>
      <View style={styles.heading}>
        <DefaultText accessibilityRole="header" size={FONT_SIZE.LARGE}>
          {title}
        </DefaultText>
        {title === 'P.R.O.E.' && <ProeInfo />}
      </View>
      {title === 'Duration' ? (
        <View style={styles.inset}>
          <RangeSlider
            from={DurationMin}
            to={DurationMax}
            onRangeSelected={(from, to) => onSetFilters({ Duration: { DurationMin: from, DurationMax: to } })}
          />
        </View>
      ) : isInOneLine(title) ? (
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.inset}>
          {pills}
        </ScrollView>
      ) : (
        <View style={[styles.inset, styles.pills]}>{pills}</View>
      )}
    </View>
  );
}

/** Leads to an article about Play, Relationships, Observe and Experience. */
export function ProeInfo() {
  // The drawn size also goes into `fingerReach`, so the touchable area follows the icon when its
  // size changes.
  const size = widthPixel(16);
  return (
    <Touchable
      onPress={() => void openUrl(PROE_INFO_LINK)}
      accessibilityLabel="What is P.R.O.E.?"
      reach={fingerReach(size)}
    >
      <ImageIconFiles.INFO_ICON_BLACK width={size} height={size} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  section: { gap: 4 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 16 },
  inset: { paddingHorizontal: 16 },
  pills: { flexDirection: 'row', flexWrap: 'wrap' },
});
