/*
 * Draws a card with part of a child's milestone map, and opens the whole map when pressed. The
 * given columns are first narrowed by the card's age; the grid then draws the ones meant for a
 * card, while the full view receives the entire narrowed list. The size of a square is worked out
 * once from the window and handed to both the names and the columns.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { CardHeading } from '@/classic/clinical/CardHeading';
import { cards } from '@/classic/clinical/cards';
import { type Column, columnsFrom, onCard } from '@/classic/clinical/progressColumns';
import { AreaNames, ProgressColumn, ProgressLegend, squareFor } from '@/classic/clinical/ProgressGrid';
import { FeatureFlags } from '@/common/FeatureFlags';
import type { Navigation } from '@/common/routes';
import { Touchable } from '@/components/button/Touchable';
import { DefaultText } from '@/components/text/DefaultText';
import { FONT_SIZE } from '@/theme/StyleMetrics';

/** What a card leaves free at the sides, and for the card after it */
const AROUND_GRID = 124;

type Props = { milestoneProgressMapData: readonly Column[]; mileProgressCardAge: string; navigation: Navigation };

/** Whether the child was early, in time or late, from its present age on; a press opens the whole map. */
export function MilestonesProgress({ milestoneProgressMapData, mileProgressCardAge, navigation }: Props) {
  const { width } = useWindowDimensions();
  const columns = columnsFrom(milestoneProgressMapData, mileProgressCardAge);
  // A window 400 wide leaves 276 for the names and the columns together. Names and columns must
  // get the same size, or the rows no longer meet.
  const size = squareFor(width - AROUND_GRID);

  // Hands on `columns` and not the raw data, so the full view starts from the same list as the
  // card.
  const navigateToProgressMapFullView = () =>
    navigation.navigate('ClinicalDashBoardInternalNavigation', {
      screen: 'MilestoneProgressMap',
      params: { milestoneProgressMapData: columns },
    });

  return (
    <Touchable
      onPress={navigateToProgressMapFullView}
      accessibilityLabel="Milestone Progress Map"
      style={[cards.card, cards.milestones, FeatureFlags.shouldShowNewUI && cards.current]}
    >
      <CardHeading title="Milestone Progress Map" age={mileProgressCardAge} />
      <View style={styles.grid}>
        <AreaNames size={size} />
        {onCard(columns).map((column, place) => (
          <ProgressColumn key={place} column={column} size={size} />
        ))}
      </View>
      <DefaultText size={FONT_SIZE.SMALL} style={styles.axis}>
        Age (Months)
      </DefaultText>
      <View style={cards.foot}>
        <ProgressLegend size={8} />
      </View>
    </Touchable>
  );
}

/**
 * A column is taller than the names by the age under it. Aligning at the top keeps each name
 * beside its squares; centring would shift them against each other.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', alignItems: 'flex-start', paddingTop: 8 },
  axis: { textAlign: 'center' },
});
