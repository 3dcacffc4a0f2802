/*
 * Draws a card with one bar for each age at which a child was screened, coloured by the outcome,
 * and opens the screenings when pressed. The heading tells the kind of trend: it decides which
 * screenings open and how the bars are spread. One table of verdicts serves the bars and the
 * legend below them.
 */
import { StyleSheet, View } from 'react-native';

import { cards } from '@/classic/clinical/cards';
import { Enums } from '@/common/Enums';
import type { Navigation } from '@/common/routes';
import { Touchable } from '@/components/button/Touchable';
import { IconComponent } from '@/components/icon/IconComponent';
import type { ReportItem } from '@/components/screening/screeningWindow';
import { DefaultText } from '@/components/text/DefaultText';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE, IconType } from '@/theme/StyleMetrics';

export type Trend = {
  /** "Development Trend" or "Autism Trend" */
  heading?: string | null;
  /**
   * Without data the card still shows its heading, axis and legend, only with no bars.
   */
  data?: readonly (ReportItem & { id: string; age_group?: string | null })[] | null;
};

const { CHOICES, DEVELOPMENT, AUTISM } = Enums.AssessmentOptions;
/**
 * The order is that of the legend. `as const` keeps the icon names as exact strings instead of
 * widening them to any string.
 */
const verdicts = [
  { needsReview: true, color: Colors.themeRed, icon: 'error', text: 'Discuss with pediatrician' },
  { needsReview: false, color: Colors.themeGreen, icon: 'check-circle', text: 'Appears To Meet Expectation' },
] as const;

/** What a kind of screening has found at each age. */
export function TrendItems({ trendData: { heading, data }, navigation }: { trendData: Trend; navigation: Navigation }) {
  // Bars of the autism trend are packed at the left with a gap of 5; under another heading they
  // spread over the whole width.
  const isAutism = heading === 'Autism Trend';
  // Only the exact heading "Development Trend" selects the development screenings. Any other one,
  // and a missing one too, selects those for autism.
  const screen = CHOICES[heading === 'Development Trend' ? DEVELOPMENT : AUTISM];
  const open = () => navigation.navigate('ScreeningsNavigation', { screen: 'Screenings', params: { screen } });

  return (
    <Touchable onPress={open} accessibilityLabel={heading ?? 'Screenings'} style={[cards.card, cards.trend]}>
      <View style={styles.header}>
        <DefaultText size={FONT_SIZE.LARGE}>Screenings</DefaultText>
        <View style={cards.legend}>
          <DefaultText size={FONT_SIZE.SMALL}>Screening Report</DefaultText>
          <IconComponent type={IconType.FontAwesome} name="chevron-circle-right" size={18} color={Colors.themeGreen} />
        </View>
      </View>
      <DefaultText>{heading}</DefaultText>
      <View style={[styles.bars, isAutism && styles.packed]}>
        {data?.map(({ id, needs_review, age_group }) => {
          // The comparison is strict, so a screening whose `needs_review` is neither true nor
          // false finds no verdict: its bar stays grey and has no icon.
          const verdict = verdicts.find(({ needsReview }) => needsReview === needs_review);
          // The unit stands once under the axis, so "12 Months" is cut to "12". An item without an
          // age group keeps its bar and gets no text.
          return (
            <View key={id} style={styles.column}>
              <View style={[styles.bar, verdict && { backgroundColor: verdict.color }]}>
                {verdict && (
                  <IconComponent type={IconType.MaterialIcons} name={verdict.icon} size={14} color={Colors.white} />
                )}
              </View>
              <DefaultText type={FONT_TYPE.REGULAR} size={FONT_SIZE.EXTRA_SMALL} color={Colors.themeGreen}>
                {age_group?.replace(' Months', '')}
              </DefaultText>
            </View>
          );
        })}
      </View>
      <DefaultText size={FONT_SIZE.SMALL} style={styles.axis}>
        Age (Months)
      </DefaultText>
      <View style={cards.foot}>
        {verdicts.map(({ color, text }) => (
          <View key={text} style={cards.legend}>
            <View style={[styles.sample, { backgroundColor: color }]} />
            <DefaultText type={FONT_TYPE.REGULAR} size={FONT_SIZE.SMALL}>
              {text}
            </DefaultText>
          </View>
        ))}
      </View>
    </Touchable>
  );
}

/**
 * All bars are equally high, as the colour and the icon carry the outcome and not the length. The
 * grey of `bar` is for items without a verdict; the verdict's colour comes later in the style list
 * and so replaces it.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 4 },
  bars: { flexDirection: 'row', justifyContent: 'space-between' },
  packed: { justifyContent: 'flex-start', gap: 5 },
  column: { alignItems: 'center', gap: 4 },
  bar: {
    width: 16,
    height: 66,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: Colors.emptyGreyBox,
  },
  axis: { textAlign: 'center' },
  sample: { width: 10, height: 10 },
});
