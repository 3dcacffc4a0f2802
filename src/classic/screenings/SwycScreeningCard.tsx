import dayjs from 'dayjs';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { nextDateText } from '@/classic/screenings/nextWindow';
import { ReportLinks } from '@/classic/screenings/ReportLinks';
import { SWYC } from '@/classic/screenings/SWYC';
import type { Screening } from '@/classic/screenings/useChildScreenings';
import { Enums } from '@/common/Enums';
import type { Navigation, ScreeningRoutes } from '@/common/routes';
import { lazyScreen } from '@/components/navigation/lazyScreen';
import { QMActionSheet } from '@/components/sheet/QMActionSheet';
import { DefaultText } from '@/components/text/DefaultText';
import { swycVerdict } from '@/screening/hub/swycVerdict';
import { Colors } from '@/theme/Colors';

const NextSteps = lazyScreen(() => import('@/reports/screens').then(m => m.NextSteps));

type Props = {
  assessment: Screening;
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
  const [isNextOpen, setNextOpen] = useState(false);
  const close = () => setNextOpen(false);
  const { id, nextScreeningDate } = assessment;
  const verdict = swycVerdict(assessment);
  const isDateReached = Boolean(nextScreeningDate) && !dayjs(nextScreeningDate).isAfter(dayjs());

  return (
    <View style={[styles.card, isDateReached && styles.rounded]}>
      <QMActionSheet open={isNextOpen} onClose={close} accessibilityLabel="Next Steps">
        <NextSteps type={Enums.AssessmentKind.SWYC} isPass={verdict.isWell} result={assessment} onClose={close} />
      </QMActionSheet>
      <View style={styles.content}>
        <ReportLinks assessmentId={id} onOpen={() => navigation.navigate('SWYCFullReport', { assessmentId: id })} />
        <SWYC
          assessment={assessment}
          verdict={verdict}
          canGoOn={showNextStepItems && !isSwycAvl}
          setShowNextStepSheet={setNextOpen}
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
