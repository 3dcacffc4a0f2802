/*
 * Shows duration and frequency side by side, each as an icon with a label looked up from its enum.
 */
import { StyleSheet, View } from 'react-native';

import { ImageIconFiles } from '@/assets/Images';
import { Enums } from '@/common/Enums';
import { DefaultText } from '@/components/text/DefaultText';
import { Picture } from '@/platform/Picture';
import { FONT_TYPE } from '@/theme/Fonts';
import { widthPixel } from '@/theme/normalize';
import { FONT_SIZE } from '@/theme/StyleMetrics';

type Props = { frequencyVal?: number | null; durationVal?: number | null };

/** How long an activity takes, and how often it does a child good. */
export function FreqAndDurComponent({ frequencyVal, durationVal }: Props) {
  // Only null and undefined are replaced before the lookup, so a 0 is still looked up under its
  // own key. The order here is the order on screen.
  const facts = [
    [ImageIconFiles.DURATION_GRAY, Enums.ActivityDurations.CHOICES[durationVal ?? '']],
    [ImageIconFiles.FREQUENCY_GRAY, Enums.ActivityFrequencies.CHOICES[frequencyVal ?? '']],
  ] as const;

  // The position can serve as key because the pairs are fixed in number and order. The icon is
  // drawn even where the lookup finds no label.
  return (
    <View style={styles.row}>
      {facts.map(([icon, label], place) => (
        <View key={place} style={styles.half}>
          <Picture source={icon} resizeMode="contain" style={styles.icon} />
          <DefaultText type={FONT_TYPE.REGULAR} size={FONT_SIZE.SMALL} style={styles.label}>
            {label}
          </DefaultText>
        </View>
      ))}
    </View>
  );
}

/**
 * Computed once when the module loads and used for both sides, which keeps the icon square.
 */
const size = widthPixel(16);

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  half: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 10 },
  icon: { width: size, height: size },
  label: { flexShrink: 1 },
});
