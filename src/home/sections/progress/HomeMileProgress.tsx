/*
 * Shows the milestones reached as a ring for the whole bracket and a bar for each area, with a
 * button to update them. Counts come in through the props, while the date of birth that decides
 * about the button comes from the store. Ring, bars and button all lead to the milestones, but
 * only the button's press is tracked. One helper turns counts into percentages for both ring and
 * bars.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { navigateToMilestones } from '@/common/NavigationShortcuts';
import type { Navigation } from '@/common/routes';
import { ageLimits } from '@/common/utils/childAge';
import { getChildAgeInDays } from '@/common/utils/dates';
import { PillButtonPrimary } from '@/components/button/PillButtonPrimary';
import { Touchable } from '@/components/button/Touchable';
import { Ring } from '@/components/progress/Ring';
import { DefaultText } from '@/components/text/DefaultText';
import { bandOf } from '@/home/sections/progress/bands';
import { ProgressSectionTitle } from '@/home/sections/progress/ProgressSectionTitle';
import type { AreaOverview, MilestoneOverview } from '@/home/sections/progress/progressTypes';
import { analyticsClient } from '@/services/analyticsClient';
import { useStoreState } from '@/store/hooks';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

/**
 * Keyed by the area number from the data. A number that isn't listed gets an empty name, and its
 * line then starts with the colon.
 */
const areaNames: Record<number, string | undefined> = {
  1: 'Social Emotional',
  2: 'Language',
  3: 'Cognitive',
  4: 'Movement',
};

type Props = { milestoneOverviewData: MilestoneOverview; navigation: Navigation };

/** How many milestones of the age bracket the child has reached. */
export function HomeMileProgress({ milestoneOverviewData, navigation }: Props) {
  // The button goes once the age in days exceeds ageLimits.lastAnswer; on that very day it is
  // still there. The test is written as a negation, so an age that can't be compared, such as NaN,
  // keeps the button.
  const dob = useStoreState(state => state.child.dob);
  const { width } = useWindowDimensions();
  const { overall_data, overview_data } = milestoneOverviewData;
  // Kept unrounded for the ring; only the text is floored. With 199 of 200 the ring gets 99.5 and
  // the text reads 99%.
  const percentage = percentageOf(overall_data);
  const openChecklist = () => navigateToMilestones(navigation);

  // Tracks before it navigates, and shares openChecklist with the ring and the bars.
  const updateMilestoneHandler = () => {
    analyticsClient.track('HomeScreen > Progress : Update milestones ', { type: 'Click' });
    openChecklist();
  };

  // The ring's radius follows the window: at a width of 390, 0.16 of it is 62.4, cut to 62.
  // Missing overview_data leaves the column of bars empty.
  return (
    <View style={styles.block}>
      <ProgressSectionTitle sectionTitle="Milestones" />
      <View style={styles.row}>
        <Touchable onPress={openChecklist} style={styles.overall}>
          <Ring
            share={percentage}
            radius={Math.trunc(0.16 * width)}
            color={Colors.themeGreen1}
            width={18}
            track={Colors.cyanPrimary}
            trackWidth={12}
          >
            {/* Rounded down: only a bracket without an open milestone is at 100. */}
            <DefaultText size={FONT_SIZE.SMALL} color={Colors.themeGreen}>{`${Math.floor(percentage)}%`}</DefaultText>
          </Ring>
        </Touchable>
        <View style={styles.areas}>
          {overview_data?.map((area, index) => (
            <AreaBar key={index} area={area} onPress={openChecklist} />
          ))}
        </View>
      </View>
      {!(getChildAgeInDays(dob) > ageLimits.lastAnswer) && (
        <PillButtonPrimary text="Update Milestones" bgColor={Colors.themeGreen1} onPress={updateMilestoneHandler} />
      )}
    </View>
  );
}

function AreaBar({ area, onPress }: { area: AreaOverview; onPress: () => void }) {
  // The colour comes from percentage_relevance and the length from checked and total, so two bars
  // of equal length can differ in colour.
  const backgroundColor = bandOf(area.percentage_relevance).color;
  return (
    <Touchable onPress={onPress} style={styles.area}>
      <DefaultText type={FONT_TYPE.MEDIUM}>
        {`${areaNames[area.area] ?? ''}: ${area.checked} / ${area.total}`}
      </DefaultText>
      <View style={styles.track}>
        <View style={[styles.track, { width: `${percentageOf(area)}%`, backgroundColor }]} />
      </View>
    </Touchable>
  );
}

/**
 * The default stands in for undefined only, as when overall_data is absent; null would still fail
 * at the destructuring.
 */
function percentageOf({ checked, total } = { checked: 0, total: 0 }): number {
  // Without the check, 0 / 0 would give NaN, which is no usable width. Otherwise 3 of 4 gives 75.
  // Nothing caps the result, so checked is expected not to exceed total.
  return total === 0 ? 0 : (checked / total) * 100;
}

const styles = StyleSheet.create({
  block: { gap: 16, paddingTop: 20, borderTopWidth: 1, borderColor: Colors.borderColor },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  overall: { width: '40%', alignItems: 'center' },
  areas: { width: '52%' },
  area: { minHeight: 44, justifyContent: 'center', gap: 6 },
  track: { height: 4, borderRadius: 2, backgroundColor: Colors.cyanPrimary },
});
