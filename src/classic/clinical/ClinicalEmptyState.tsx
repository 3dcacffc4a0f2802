import { StyleSheet, View } from 'react-native';

import type { PictureSource } from '@/assets/picture';
import { cards } from '@/classic/clinical/cards';
import { Faded } from '@/classic/clinical/Faded';
import { DefaultText } from '@/components/DefaultText';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

/** Announces a card that isn't there yet. */
export function ClinicalEmptyState({ bgImg, comingSoonText }: { bgImg: PictureSource; comingSoonText: string }) {
  return (
    <View style={[cards.card, cards.trend, styles.card]}>
      <Faded picture={bgImg} />
      <DefaultText type={FONT_TYPE.BOLD} size={FONT_SIZE.LARGE} style={styles.text}>
        {comingSoonText}
      </DefaultText>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', justifyContent: 'center' },
  text: { maxWidth: 245, textAlign: 'center' },
});
