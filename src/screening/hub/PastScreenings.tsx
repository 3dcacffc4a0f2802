import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { ClinicalStyles } from '@/components/ClinicalStyles';
import { DefaultText } from '@/components/DefaultText';
import { Disclaimer } from '@/components/Disclaimer';
import { LoadFailed } from '@/components/LoadFailed';
import type { PastScreening, useScreenings } from '@/screening/hub/useScreenings';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';

type Props = {
  screenings: ReturnType<typeof useScreenings>;
  /** What can be done now */
  children: ReactNode;
  renderCard: (assessment: PastScreening, isLatest: boolean) => ReactNode;
};

/** A tab of the hub: what can be done, then what was found. */
export function PastScreenings({ screenings: { data, failure, reload }, children, renderCard }: Props) {
  if (!data) {
    return failure ? <LoadFailed what="the screenings" onRetry={reload} /> : null;
  }
  return (
    <ScrollView contentContainerStyle={styles.page}>
      {children}
      <DefaultText style={ClinicalStyles.sideTitles} accessibilityRole="header">
        Past screenings
      </DefaultText>
      {data.past.length === 0 ? (
        <DefaultText type={FONT_TYPE.REGULAR} color={Colors.textCol}>
          There are no past screenings
        </DefaultText>
      ) : (
        <View style={styles.cards}>{data.past.map((assessment, i) => renderCard(assessment, i === 0))}</View>
      )}
      <Disclaimer />
    </ScrollView>
  );
}

const styles = StyleSheet.create({ page: { padding: 16 }, cards: { gap: 12 } });
