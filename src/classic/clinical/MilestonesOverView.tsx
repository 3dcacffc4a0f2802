/*
 * Draws the card that tells how much of one age bracket's milestones is reached, as a ring for the
 * whole and a ring or bar for each area. A feature flag picks one of two layouts, which take the
 * same props and share the helpers that turn a pair of counts into a share and a text. The counts,
 * the age and the press on that age come from the parent. The classic layout also loads the
 * child's age groups, so that a press on an area can open that area directly.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { CardHeading } from '@/classic/clinical/CardHeading';
import { cards } from '@/classic/clinical/cards';
import { milestones } from '@/classic/clinical/ClinicalCardData';
import { Enums } from '@/common/Enums';
import { FeatureFlags } from '@/common/FeatureFlags';
import { navigateToMilestones } from '@/common/NavigationShortcuts';
import type { MilestoneAgeGroup, Navigation } from '@/common/routes';
import { Touchable } from '@/components/button/Touchable';
import { ChevronIcon } from '@/components/icon/ChevronIcon';
import { Ring } from '@/components/progress/Ring';
import { DefaultText } from '@/components/text/DefaultText';
import queryAllAgeGroup, {
  type APIsChildAllAgeGroupQuery,
} from '@/milestones/operations/__generated__/APIsChildAllAgeGroupQuery.graphql';
import { fetchQuery } from '@/services/GraphqlClient';
import { useChildData } from '@/store/useChildData';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

type Counts = { checked: number; total: number };
/**
 * Both fields may be absent: the layouts then show 0% overall and no areas. Their defaults stand
 * in for undefined, not for null.
 */
export type Overview = {
  overall_data?: Counts;
  /** `Enums.BehaviourArea` */
  overview_data?: readonly (Counts & { area: number })[];
};

type Props = {
  mileOverviewCardAge: string;
  milestoneOverviewData: Overview;
  choose: () => void;
  navigation: Navigation;
};

/**
 * A bracket of no milestones counts as 0; dividing would give NaN for the ring, the bar and the
 * text. With 3 of 8 reached the share is 37.5, which the ring gets as it is while the text says
 * 37%. With 199 of 200 the text stays at 99%, where rounding to the nearest would claim 100%.
 */
const shareOf = ({ checked, total }: Counts) => (total === 0 ? 0 : (checked / total) * 100);
/** Rounded down: only a bracket without an open milestone is at 100. */
const percent = (counts: Counts) => `${Math.floor(shareOf(counts))}%`;
/**
 * Stands in for missing overall counts in both layouts; they only read it, so one object is
 * enough.
 */
const none: Counts = { checked: 0, total: 0 };

/**
 * Each layout is a component of its own, so the hooks of one never run for the other: the age
 * groups are fetched only where the classic layout is shown.
 */
export const MilestonesOverView = (props: Props) =>
  FeatureFlags.shouldShowNewUI ? <CurrentOverview {...props} /> : <ClassicOverview {...props} />;

/** How much of a bracket is reached, altogether and by area. */
function ClassicOverview({ mileOverviewCardAge: age, milestoneOverviewData, choose, navigation }: Props) {
  // The rings grow with the window: 400 wide gives a radius of 56.8 for the whole and 32 for an
  // area.
  const { width } = useWindowDimensions();
  const { overall_data: overall = none, overview_data: areas = [] } = milestoneOverviewData;
  // Stays undefined until an answer is there, and an answer without a list becomes an empty one.
  // The card draws without waiting for it, since only a press on an area needs the groups.
  const { data: allAgeGroup } = useChildData(async id => {
    const answer = await fetchQuery<APIsChildAllAgeGroupQuery>(queryAllAgeGroup, { id });
    return (answer.reactAgeMilestoneDashboard ?? []) as MilestoneAgeGroup[];
  });

  // Takes the first group whose name contains the card's age. While the groups are still loading,
  // or if none fits, the press leads to the milestones in general, so it has an effect in either
  // case.
  const openArea = (area: number) => {
    const item = allAgeGroup?.find(({ age_group }) => age_group.includes(age));
    // The area's number is an index here as it is in `milestones`, so the two lists must keep the
    // same order for the opened area to be the one whose name was pressed.
    const initialRoute = Enums.BehaviourArea.CHOICES[area];
    if (item) navigation.navigate('MileStoneCategories', { item, fromClinical: true, initialRoute });
    else navigateToMilestones(navigation);
  };

  // An area with 5 of 8 reached shows 62% and "3 Pending". The pending line depends on the counts
  // being different, not on the percentage, so an area with 0 of 0 shows 0% and nothing pending.
  return (
    <View style={[cards.card, cards.milestones]}>
      <CardHeading title="Milestone Overview" age={age} onPress={choose} />
      <Touchable onPress={() => navigateToMilestones(navigation)} accessibilityLabel="Overall" style={styles.overall}>
        <Ring share={shareOf(overall)} radius={0.142 * width} color={Colors.themeGreen} width={8}>
          <DefaultText size={FONT_SIZE.X_LARGE}>{percent(overall)}</DefaultText>
        </Ring>
        <DefaultText>Overall</DefaultText>
      </Touchable>
      <View style={styles.areas}>
        {areas.map(({ area, ...counts }) => (
          <Touchable
            key={area}
            onPress={() => openArea(area)}
            accessibilityLabel={milestones[area]}
            style={styles.area}
          >
            <Ring share={shareOf(counts)} radius={0.08 * width} color={Colors.themeGreen} width={6}>
              <DefaultText size={FONT_SIZE.SMALL}>{percent(counts)}</DefaultText>
            </Ring>
            <DefaultText size={FONT_SIZE.EXTRA_SMALL} color={Colors.themeGreen}>
              {milestones[area]}
            </DefaultText>
            {counts.checked !== counts.total && (
              <DefaultText type={FONT_TYPE.REGULAR} size={FONT_SIZE.EXTRA_SMALL} color={Colors.themeRed}>
                {`${counts.total - counts.checked} Pending`}
              </DefaultText>
            )}
          </Touchable>
        ))}
      </View>
    </View>
  );
}

/** The same in the look of the current app. */
function CurrentOverview({ mileOverviewCardAge: age, milestoneOverviewData, choose, navigation }: Props) {
  const { width } = useWindowDimensions();
  const { overall_data: overall = none, overview_data: areas = [] } = milestoneOverviewData;
  // The ring and the areas all lead to the same place here, which is why this layout needs no age
  // groups.
  const open = () => navigateToMilestones(navigation);

  // A bar is a track inside a track: the inner one keeps the height and the rounding, takes the
  // other colour from the later style, and its width is a percentage of the outer one. With 3 of 8
  // reached it fills 37.5% of it.
  return (
    <View style={[cards.card, cards.milestones, cards.current]}>
      <Touchable onPress={choose} reach={12} style={cards.legend}>
        <DefaultText size={FONT_SIZE.LARGE} color={Colors.themeGreen}>
          {age}
        </DefaultText>
        <ChevronIcon collapsed />
      </Touchable>
      <View style={styles.halves}>
        <Touchable onPress={open} accessibilityLabel="Overall" style={[styles.overall, { width: '40%' }]}>
          <Ring share={shareOf(overall)} radius={0.12 * width} color={Colors.themeGreen} width={10}>
            <DefaultText size={FONT_SIZE.SMALL} color={Colors.themeGreen}>
              {percent(overall)}
            </DefaultText>
          </Ring>
          <DefaultText size={FONT_SIZE.SMALL} style={styles.counts}>
            {`${overall.checked} Complete of\n${overall.total} Overall`}
          </DefaultText>
        </Touchable>
        <View style={{ width: '50%' }}>
          {areas.map(({ area, ...counts }) => (
            <Touchable key={area} onPress={open} style={styles.row}>
              <DefaultText type={FONT_TYPE.REGULAR}>
                <DefaultText type={FONT_TYPE.BOLD}>{`${milestones[area]}: `}</DefaultText>
                {`${counts.checked} / ${counts.total}`}
              </DefaultText>
              <View style={styles.track}>
                <View style={[styles.track, styles.bar, { width: `${shareOf(counts)}%` }]} />
              </View>
            </Touchable>
          ))}
        </View>
      </View>
    </View>
  );
}

/**
 * `halves` sets its two parts, 40% and 50% wide, at opposite edges, so the remaining tenth becomes
 * the space between them.
 */
const styles = StyleSheet.create({
  overall: { alignItems: 'center', gap: 8, paddingVertical: 8 },
  areas: { flexDirection: 'row', justifyContent: 'space-between' },
  area: { alignItems: 'center', gap: 4 },
  halves: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  counts: { textAlign: 'center', lineHeight: 18 },
  row: { minHeight: 48, justifyContent: 'center', gap: 6 },
  track: { height: 4, borderRadius: 2, backgroundColor: Colors.white },
  bar: { backgroundColor: Colors.themeGreen },
});
