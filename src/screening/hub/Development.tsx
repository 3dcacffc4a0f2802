/*
 * Shows the developmental tab of the hub, with one card for each past screening of a known kind
 * and the next one above them. Beginning a form and revising an old one go through the same
 * handler, told apart by whether an earlier id is given. In both cases a new assessment is created
 * first, and the question screen receives its id.
 */
import { useNavigation } from '@react-navigation/native';

import { Enums } from '@/common/Enums';
import type { Navigation, ScreeningRoutes } from '@/common/routes';
import { useOnFocus } from '@/common/useOnFocus';
import { lazyScreen } from '@/components/navigation/lazyScreen';
import { createScreening } from '@/components/screening/screeningStartHelpers';
import { nameScreen } from '@/platform/sessionRecording';
import { MissedScreeningCard } from '@/screening/hub/MissedScreeningCard';
import { NextScreening } from '@/screening/hub/NextScreening';
import { PastScreenings } from '@/screening/hub/PastScreenings';
import { SwycScreeningCard } from '@/screening/hub/SwycScreeningCard';
import { type PastScreening, useScreenings } from '@/screening/hub/useScreenings';
import trendReportQuery from '@/screening/operations/__generated__/ScreeningAPIsGetTrendReportQuery.graphql';
import { analyticsClient } from '@/services/analyticsClient';
import { useStoreState } from '@/store/hooks';
import { usePress } from '@/store/usePress';

const ASQCard = lazyScreen(
  () => import('@/reports/screens').then(m => m.ASQCard),
  () => null,
);

const { COMPLETED, REVIEW_COMPLETED, MISSED } = Enums.AssessmentStatus;
/**
 * ASQ is needed here just to draw its old results. New forms are begun with the other kind.
 */
const { ASQ, SWYC: kind } = Enums.AssessmentKind;
const statuses = [COMPLETED, REVIEW_COMPLETED, MISSED];
const tool = { kind, statuses, trendReportQuery, reportIndex: 0, availability: 'isSwycAvl' } as const;

/** The developmental screenings of the selected child. */
export function Development() {
  const navigation = useNavigation<Navigation<ScreeningRoutes>>();
  const child = useStoreState(state => state.child);
  const screenings = useScreenings(tool);

  useOnFocus(() => {
    nameScreen('Screenings - Development');
    analyticsClient.track('Screenings: Development', { type: 'View' });
  });

  // The optional id is that of the screening to revise. The next-screening block calls it through
  // an arrow without arguments, so that nothing passed by a button can be mistaken for an id.
  const { press: onStartScreening } = usePress(
    async (earlierId?: string) => {
      const newAssesId = await createScreening(kind, child);
      if (!newAssesId) return;
      analyticsClient.track('SWYC screening start', { type: 'Click' });
      const isModify = earlierId !== undefined;
      // Revising a with a newly created b opens the questions with assessmentId a, newAssesId b
      // and isModify true. A fresh start that creates b passes b twice and isModify false.
      navigation.navigate('SWYCQuestions', { assessmentId: earlierId ?? newAssesId, newAssesId, isModify });
    },
    { loader: 'progress' },
  );

  const renderCard = (assessment: PastScreening, isLatestCard: boolean) => {
    const { id } = assessment;
    // Checked before the kind, so a missed ASQ also gets the missed card and not a report without
    // answers.
    if (assessment.status === MISSED) return <MissedScreeningCard key={id} assessment={assessment} />;
    if (assessment.kind === ASQ) return <ASQCard key={id} report={assessment} child={child} navigation={navigation} />;
    // A kind that has no card here is left out of the list. It still counts as an entry, so if it
    // comes first, no other card is the latest.
    if (assessment.kind !== kind) return null;
    return (
      <SwycScreeningCard
        key={id}
        assessment={assessment}
        child={child}
        // Until it is known, no second form is begun.
        isSwycAvl={screenings.available.data !== false}
        isLatestCard={isLatestCard}
        modifyResponse={onStartScreening}
        navigation={navigation}
      />
    );
  };

  return (
    <PastScreenings screenings={screenings} renderCard={renderCard}>
      <NextScreening kind={kind} screenings={screenings} onBeginScreening={() => onStartScreening()} />
    </PastScreenings>
  );
}
