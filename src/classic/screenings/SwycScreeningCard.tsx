/*
 * Frames a developmental result as a card: links to the report on top, the summary below, and a
 * band with the next screening date at the foot. It computes the verdict and compares the next
 * date with the present, then passes the summary a single yes or no about going on. All presses
 * end in `navigation` or in the caller's `modifyResponse`.
 */
import dayjs from 'dayjs';
import { StyleSheet, View } from 'react-native';

import { nextDateText } from '@/classic/screenings/nextWindow';
import { ReportLinks } from '@/classic/screenings/ReportLinks';
import { SWYC } from '@/classic/screenings/SWYC';
import type { Screening } from '@/classic/screenings/useChildScreenings';
import type { Navigation, ScreeningRoutes } from '@/common/routes';
import { DefaultText } from '@/components/text/DefaultText';
import { swycVerdict } from '@/screening/hub/swycVerdict';
import { Colors } from '@/theme/Colors';

type Props = {
  assessment: Screening;
  /**
   * When true, it hides both the next steps and the date band, whatever the two `show` flags say.
   */
  isSwycAvl: boolean;
  showNextStepItems: boolean;
  showNextScreeningDate: boolean;
  modifyResponse: (assessmentId: string) => void;
  navigation: Navigation<ScreeningRoutes>;
};

/** The result of a developmental screening, with what can follow it. */
export function SwycScreeningCard({
  assessment,
  isSwycAvl,
  showNextStepItems,
  showNextScreeningDate,
  modifyResponse,
  navigation,
}: Props) {
  const { id, nextScreeningDate } = assessment;
  const verdict = swycVerdict(assessment);
  // Without a date this is false, so the band can still appear and reads "N/A". The test is "not
  // after now": a plain day such as 2027-03-04 is read as local midnight and counts as reached
  // from the start of that day.
  const isDateReached = Boolean(nextScreeningDate) && !dayjs(nextScreeningDate).isAfter(dayjs());

  // The base style rounds just the top corners, because the band closes the card below. Once the
  // date is reached the band goes, and `rounded` takes in the bottom corners too.
  return (
    <View style={[styles.card, isDateReached && styles.rounded]}>
      <View style={styles.content}>
        <ReportLinks assessmentId={id} onOpen={() => navigation.navigate('SWYCFullReport', { assessmentId: id })} />
        <SWYC
          assessment={assessment}
          verdict={verdict}
          canGoOn={showNextStepItems && !isSwycAvl}
          modifyResponse={modifyResponse}
          navigation={navigation}
        />
      </View>
      {showNextScreeningDate && !isSwycAvl && !isDateReached && (
        <View style={styles.next}>
          <DefaultText color={Colors.white}>Next screening date:</DefaultText>
          <DefaultText color={Colors.white}>{nextDateText(assessment)}</DefaultText>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    marginTop: 20,
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
    backgroundColor: Colors.themeGreenLight,
  },
  rounded: { borderRadius: 8 },
  content: { gap: 24, padding: 16 },
  next: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingVertical: 16,
    paddingHorizontal: 24,
    backgroundColor: Colors.themeGreen,
  },
});
