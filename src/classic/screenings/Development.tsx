/*
 * Builds the development tab from the selected child, the stored screenings and the service's word
 * on availability. One screening is chosen as the latest and gets a card; the others are reached
 * through View All. The banner to begin a SWYC appears when one is available, and also when the
 * completed results include none of that kind.
 */
import { useNavigation } from '@react-navigation/native';
import { ScrollView } from 'react-native';

import { BeginScreening } from '@/classic/screenings/BeginScreening';
import { DevelopmentCard } from '@/classic/screenings/DevelopmentCard';
import { ScreeningImage } from '@/classic/screenings/ScreeningImage';
import { tabStyles } from '@/classic/screenings/tabStyles';
import { whyNoDevelopmentScreening } from '@/classic/screenings/unavailable';
import { isCompleted, isDevelopmentResult, useChildScreenings } from '@/classic/screenings/useChildScreenings';
import { useSwycStart } from '@/classic/screenings/useSwycStart';
import { Enums } from '@/common/Enums';
import type { Navigation, ScreeningRoutes } from '@/common/routes';
import { useOnFocus } from '@/common/useOnFocus';
import { LoadFailed } from '@/components/loading/LoadFailed';
import { LoadWaiting } from '@/components/loading/LoadWaiting';
import { DefaultText } from '@/components/text/DefaultText';
import { Disclaimer } from '@/components/text/Disclaimer';
import { nameScreen } from '@/platform/sessionRecording';
import { analyticsClient } from '@/services/analyticsClient';
import { useStoreState } from '@/store/hooks';

const { SWYC, CHOICES } = Enums.AssessmentKind;

/** The developmental screenings of the selected child, with the results that a clinic has sent. */
export function Development() {
  const navigation = useNavigation<Navigation<ScreeningRoutes>>();
  const child = useStoreState(state => state.child);
  const { data, available, failure, reload } = useChildScreenings(isDevelopmentResult);
  const onStartScreening = useSwycStart();

  useOnFocus(() => {
    nameScreen('Screenings - Development');
    analyticsClient.track('Screenings: Development', { type: 'View' });
  });

  // A failure before any data fills the tab with the retry view; after that it becomes a notice
  // above the results.
  if (!data) return <LoadWaiting what="the screenings" failure={failure} onRetry={reload} />;

  const { screenings, isPremature } = data;
  // False also while availability is unknown, which is why the reason text further down tests
  // available as well.
  const { isSwycAvl = false } = available ?? {};
  // A SWYC wins over other kinds wherever it stands in the list: with an ASQ first and a SWYC
  // second, the SWYC is taken. Without any SWYC the first entry is used, and an empty list gives
  // undefined.
  const latest = screenings.find(({ kind }) => kind === SWYC) ?? screenings[0];
  const completed = screenings.filter(isCompleted);
  // The length test matters because every is true for an empty list, and a child without completed
  // screenings would otherwise count as having only ASQ results.
  const hasOnlyAsq = completed.length > 0 && completed.every(({ kind }) => kind !== SWYC);
  const viewAll = () => navigation.navigate('PreviousResultsDevelopment', { screenings, isSwycAvl });

  // The banner gets the latest screening for its dates just when a SWYC is available. If it shows
  // merely because of hasOnlyAsq, it gets undefined. The card's next steps wait until the service
  // has answered, whatever the answer is.
  return (
    <ScrollView style={tabStyles.ground} contentContainerStyle={tabStyles.page}>
      {failure && <LoadFailed what="the next screening" failure={failure} onRetry={reload} />}
      {!latest && <ScreeningImage />}
      {(isSwycAvl || hasOnlyAsq) && (
        <BeginScreening
          screeningTool={CHOICES[SWYC]}
          latestScreeningData={isSwycAvl ? latest : undefined}
          onPress={() => onStartScreening()}
        />
      )}
      {available && !isSwycAvl && !latest && (
        <DefaultText style={tabStyles.reason}>{whyNoDevelopmentScreening(child, isPremature)}</DefaultText>
      )}
      {latest && <DevelopmentCard assessment={latest} isSwycAvl={isSwycAvl} showsNext={available !== undefined} />}
      {screenings.length > 1 && (
        <DefaultText style={tabStyles.all} onPress={viewAll}>
          View All
        </DefaultText>
      )}
      <Disclaimer />
    </ScrollView>
  );
}
