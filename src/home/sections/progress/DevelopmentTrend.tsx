/*
 * Draws the trend graph with a pill per entry, the area names below it and a legend of the bands.
 * Without data to show, a blurred picture with an invitation takes the place of graph and names.
 * The info icon in the title opens a sheet with an explanation, whose open state is held here. The
 * parent decides between graph and empty state; the entries themselves are not checked.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { HomeTrendImages } from '@/assets/Images';
import type { Navigation } from '@/common/routes';
import type { Child } from '@/common/types';
import { wasAddedPastAnswers } from '@/common/utils/childAge';
import { QMTitledActionSheet } from '@/components/sheet/QMTitledActionSheet';
import { DefaultText } from '@/components/text/DefaultText';
import { AreaNames } from '@/home/sections/progress/AreaNames';
import { bands } from '@/home/sections/progress/bands';
import { DevTrendEmptyState } from '@/home/sections/progress/DevTrendEmptyState';
import { DevTrendInfo } from '@/home/sections/progress/DevTrendInfo';
import { graphWrapHeight, trendGraphHeight } from '@/home/sections/progress/homeProgressHelpers';
import { HomeTrendPill } from '@/home/sections/progress/HomeTrendPill';
import { ProgressSectionTitle } from '@/home/sections/progress/ProgressSectionTitle';
import type { TrendEntry } from '@/home/sections/progress/progressTypes';
import { Picture } from '@/platform/Picture';
import { analyticsClient } from '@/services/analyticsClient';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { fontPixel } from '@/theme/normalize';
import { FONT_SIZE } from '@/theme/StyleMetrics';

type Props = {
  child: Partial<Child>;
  navigation: Navigation;
  /**
   * One entry per column, in the order of the names in AreaNames, which gets the same list.
   */
  trendPillData: readonly TrendEntry[];
  /**
   * Decides alone: an empty trendPillData with this unset draws a graph without pills.
   */
  showEmptyState: boolean;
};

/** How the child is doing in each area of development, at a glance. */
export function DevelopmentTrend({ child, navigation, trendPillData, showEmptyState }: Props) {
  const [isInfoOpen, setInfoOpen] = useState(false);
  // Leaves out the whole block, title and legend included. It comes after useState because hooks
  // may not be skipped between renders.
  if (wasAddedPastAnswers(child)) return null;

  const showInfo = () => {
    analyticsClient.track('HomeScreen > Progress : Development Trend info icon', { type: 'Click' });
    setInfoOpen(true);
  };

  // The legend and the sheet stand outside the choice between graph and empty state, so the
  // explanation can be opened in both. Pills are keyed by index, since their position is what ties
  // them to an area.
  return (
    <View style={styles.block}>
      <ProgressSectionTitle sectionTitle="Development Trend" showInfoIcon onShowSecInfo={showInfo} />
      {showEmptyState ? (
        <View>
          <Picture source={HomeTrendImages.DEV_TREND_BLUR_BG_IMG} resizeMode="contain" style={styles.blurred} />
          <DevTrendEmptyState navigation={navigation} />
        </View>
      ) : (
        <View style={styles.graphArea}>
          <View style={styles.graph}>
            <View style={styles.middleBand} />
            {trendPillData.map((entry, index) => (
              <HomeTrendPill key={index} data={entry} navigation={navigation} />
            ))}
          </View>
          <AreaNames trendPillData={trendPillData} navigation={navigation} />
        </View>
      )}
      <Legend />
      <QMTitledActionSheet
        open={isInfoOpen}
        onClose={() => setInfoOpen(false)}
        headerTitle="Development Trend"
        iconSize={fontPixel(26)}
        noSpace
      >
        <DevTrendInfo />
      </QMTitledActionSheet>
    </View>
  );
}

/**
 * Built from the shared bands list, so a band added or recoloured there shows up here too. Labels
 * are the keys and have to differ.
 */
function Legend() {
  return (
    <View style={styles.legend}>
      {bands.map(({ label, color, Star }) => (
        <View key={label} style={styles.band}>
          <View style={[styles.bandColor, { backgroundColor: color }]}>
            <Star width={12} height={12} />
          </View>
          <DefaultText lines={1} type={FONT_TYPE.REGULAR} size={FONT_SIZE.SMALL}>
            {label}
          </DefaultText>
        </View>
      ))}
    </View>
  );
}

/**
 * Shared by the graph and its middle band, which gives both the same thin lines above and below.
 */
const line = { borderColor: Colors.brLineBgLight, borderTopWidth: 0.6, borderBottomWidth: 0.6 };

/**
 * The graph clips what reaches beyond graphWrapHeight. The middle band is derived from
 * trendGraphHeight instead, at 0.6 of it, so changing one of the two constants shifts their
 * proportion. The legend wraps onto further rows when its bands don't fit side by side.
 */
const styles = StyleSheet.create({
  block: { gap: 16 },
  blurred: { width: '100%', height: fontPixel(graphWrapHeight + 18) },
  graphArea: { alignItems: 'center' },
  graph: { ...line, width: '90%', height: graphWrapHeight, justifyContent: 'center', overflow: 'hidden' },
  middleBand: { ...line, height: 0.6 * trendGraphHeight },
  legend: {
    alignSelf: 'center',
    width: '90%',
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-evenly',
    rowGap: 6,
    paddingVertical: 8,
    borderRadius: 8,
    backgroundColor: Colors.inputBackground,
  },
  band: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  bandColor: { width: 18, height: 18, alignItems: 'center', justifyContent: 'center', borderRadius: 5 },
});
