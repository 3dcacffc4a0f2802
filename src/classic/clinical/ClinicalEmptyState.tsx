import { StyleSheet, View } from 'react-native';

import type { PictureSource } from '@/assets/picture';
import { cards } from '@/classic/clinical/cards';
import { Faded } from '@/classic/clinical/Faded';
import { navigateToJournalEntry } from '@/common/NavigationShortcuts';
import type { Navigation } from '@/common/routes';
import { ButtonPrimary } from '@/components/button/ButtonPrimary';
import { DefaultText } from '@/components/text/DefaultText';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

type Props = {
  bgImg: PictureSource;
  comingSoonText: string;
  /** Asks for data instead. No card does so yet. */
  showLogEntryData?: boolean;
  noDataText?: string;
  logBtnText?: string;
  /** There is no age to show data of. */
  isAgeEmpty?: boolean;
  /** Leads the button to a new entry of the journal; without it, it opens the sheet for height and weight. */
  navigation?: Navigation;
  setGrowthChartClicked?: (isClicked: boolean) => void;
};

/** Announces a card that isn't there yet, or says that it has nothing to show. */
export function ClinicalEmptyState({
  bgImg,
  comingSoonText,
  showLogEntryData = false,
  noDataText,
  logBtnText,
  isAgeEmpty = false,
  navigation,
  setGrowthChartClicked,
}: Props) {
  const missing = isAgeEmpty ? 'Not Available at this time' : noDataText;
  const log = () => (navigation ? navigateToJournalEntry(navigation) : setGrowthChartClicked?.(true));

  return (
    <View style={[cards.card, cards.trend, styles.card]}>
      <Faded picture={bgImg} />
      <DefaultText type={FONT_TYPE.BOLD} size={FONT_SIZE.LARGE} style={styles.text}>
        {showLogEntryData ? missing : comingSoonText}
      </DefaultText>
      {showLogEntryData && !(navigation && isAgeEmpty) && <ButtonPrimary text={logBtnText} onPress={log} />}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', justifyContent: 'center' },
  text: { maxWidth: 245, textAlign: 'center' },
});
