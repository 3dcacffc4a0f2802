/*
 * Draws a card around the text of `windowText`, which decides whether there is a card at all.
 * `isScreeningAvl` then governs the rest: an open window gets the red background and the start
 * button, a coming one is grey and can't be started from here.
 */
import { StyleSheet, View } from 'react-native';

import { ButtonPrimary } from '@/components/button/ButtonPrimary';
import { ClinicalStyles } from '@/components/screening/ClinicalStyles';
import { type ScreeningWindow, windowText } from '@/components/screening/screeningWindow';
import { DefaultText } from '@/components/text/DefaultText';
import { Colors } from '@/theme/Colors';

type Props = ScreeningWindow & { onBeginScreening: () => void };

/** The screening that can be taken, now or next. */
export function SwycAndAutismCtaCard({ onBeginScreening, ...window }: Props) {
  // `window` holds every prop except the callback, and here it hides the global of that name.
  const text = windowText(window);
  // No text means no window to announce, so the heading is left out too.
  if (!text) return null;

  const { isScreeningAvl, isScreeningTab } = window;
  const backgroundColor = isScreeningAvl ? Colors.themeRedLight : Colors.themeLightGray;
  return (
    <View>
      {isScreeningTab && (
        <DefaultText style={ClinicalStyles.sideTitles} accessibilityRole="header">
          Upcoming screening
        </DefaultText>
      )}
      <View style={[ClinicalStyles.screeningInfoCard, { backgroundColor }]}>
        <DefaultText
          color={isScreeningAvl ? Colors.textCol : Colors.textGrey}
          style={ClinicalStyles.screeningAvailableDates}
        >
          {text}
        </DefaultText>
        {isScreeningAvl && (
          <View style={styles.button}>
            <ButtonPrimary text="Start Screening" onPress={onBeginScreening} />
          </View>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ button: { width: '80%', marginTop: 16 } });
