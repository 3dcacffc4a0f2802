/*
 * Lays out a hub tab from three parts that load independently: past screenings, availability and
 * windows. Until one of them has data a single waiting state stands for the whole page. After that
 * the page is drawn, and each section deals with its own missing data.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { LoadWaiting } from '@/components/loading/LoadWaiting';
import { ClinicalStyles } from '@/components/screening/ClinicalStyles';
import { DefaultText } from '@/components/text/DefaultText';
import { Disclaimer } from '@/components/text/Disclaimer';
import type { PastScreening, useScreenings } from '@/screening/hub/useScreenings';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';

type Props = {
  screenings: ReturnType<typeof useScreenings>;
  /** What can be done now */
  children: ReactNode;
  /**
   * Called inside a map, so the returned element has to carry its own key.
   */
  renderCard: (assessment: PastScreening, isLatest: boolean) => ReactNode;
};

/** A tab of the hub: what can be done, then what was found. */
export function PastScreenings({ screenings, children, renderCard }: Props) {
  const { past, available, windows, reload } = screenings;
  const parts = [past, available, windows];
  if (parts.every(({ data }) => data === undefined)) {
    // A failure is shown for the page only when all three have failed. With one failed and two
    // under way it goes on waiting, as the page may yet be drawn.
    const failure = parts.every(part => part.failure) ? past.failure : undefined;
    return <LoadWaiting what="the screenings" failure={failure} onRetry={reload} />;
  }
  return (
    <ScrollView contentContainerStyle={styles.page}>
      {children}
      <DefaultText style={ClinicalStyles.sideTitles} accessibilityRole="header">
        Past screenings
      </DefaultText>
      <Results {...past} renderCard={renderCard} />
      <Disclaimer />
    </ScrollView>
  );
}

/**
 * Here reload is that of the past screenings alone, unlike the one for the whole page.
 */
function Results({ data, failure, reload, renderCard }: Props['screenings']['past'] & Pick<Props, 'renderCard'>) {
  // The first entry is taken for the latest, so the list has to come newest first. The offers to
  // rescreen and to modify depend on it.
  if (data?.length) return <View style={styles.cards}>{data.map((one, i) => renderCard(one, i === 0))}</View>;
  if (data) {
    return (
      <DefaultText type={FONT_TYPE.REGULAR} color={Colors.textCol}>
        There are no past screenings
      </DefaultText>
    );
  }
  return <LoadWaiting what="the past screenings" failure={failure} onRetry={reload} />;
}

const styles = StyleSheet.create({ page: { padding: 16 }, cards: { gap: 12 } });
