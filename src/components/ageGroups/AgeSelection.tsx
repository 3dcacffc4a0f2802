/*
 * Lists age brackets as rows under a heading and reports the one that is tapped. It draws the
 * contents alone; the sheet around them belongs to the caller, who closes it through `onClose`.
 */
import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/button/Touchable';
import { IconComponent } from '@/components/icon/IconComponent';
import { DefaultText } from '@/components/text/DefaultText';
import { Colors } from '@/theme/Colors';
import { FONT_SIZE, IconType } from '@/theme/StyleMetrics';

/**
 * `Card` can be of any type, as the component hands it back without looking inside.
 */
type Props<Card> = {
  /** The labels of the age brackets. */
  ageList?: readonly string[];
  /**
   * Receives the label and not its position. The labels are React keys as well, so they must
   * differ from one another.
   */
  selectedAgeGroup?: (label: string, selectedCard?: Card) => void;
  onClose?: () => void;
  /** Handed on to `selectedAgeGroup`, where several cards share one sheet. */
  selectedCard?: Card;
};

/** The age brackets to choose from, in a bottom sheet. */
export function AgeSelection<Card>({ ageList = [], selectedAgeGroup, onClose, selectedCard }: Props<Card>) {
  const choose = (label: string) => {
    // Closing comes first, so that a sheet which `selectedAgeGroup` opens in its turn isn't closed
    // again by this call.
    onClose?.();
    selectedAgeGroup?.(label, selectedCard);
  };

  // Without an `ageList` the heading stands alone, with no rows.
  return (
    <>
      <DefaultText size={FONT_SIZE.LARGE} accessibilityRole="header" style={styles.title}>
        Select Age Bracket
      </DefaultText>
      <View style={styles.list}>
        {ageList.map(label => (
          <Touchable key={label} onPress={() => choose(label)} style={styles.row}>
            <DefaultText color={Colors.themeGreen}>{label}</DefaultText>
            <IconComponent
              type={IconType.FontAwesome}
              name="chevron-circle-right"
              size={20}
              color={Colors.themeGreen}
            />
          </Touchable>
        ))}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  title: { textAlign: 'center', paddingBottom: 12 },
  list: { paddingBottom: 24 },
  row: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    borderBottomWidth: 1,
    borderColor: Colors.dragger,
  },
});
