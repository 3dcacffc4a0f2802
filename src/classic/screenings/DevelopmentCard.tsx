/*
 * Picks one of three cards for a developmental screening: missed, ASQ or SWYC. The tab and the
 * list of previous results both use it, so a screening is drawn by the same rules in both places.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { MissedScreeningCard } from '@/classic/screenings/MissedScreeningCard';
import { SwycScreeningCard } from '@/classic/screenings/SwycScreeningCard';
import { isMissed, type Screening } from '@/classic/screenings/useChildScreenings';
import { useSwycStart } from '@/classic/screenings/useSwycStart';
import { Enums } from '@/common/Enums';
import type { Navigation, ScreeningRoutes } from '@/common/routes';
import { lazyScreen } from '@/components/navigation/lazyScreen';
import { useStoreState } from '@/store/hooks';

/**
 * Loaded through a dynamic import, so the report screens are not pulled in with this module.
 */
const ASQCard = lazyScreen(
  () => import('@/reports/screens').then(m => m.ASQCard),
  () => null,
);

type Props = {
  assessment: Screening;
  isSwycAvl: boolean;
  /** What can follow a result stands on the latest alone, once that is known. */
  showsNext: boolean;
};

/** The card that suits the instrument and the outcome. */
export function DevelopmentCard({ assessment, isSwycAvl, showsNext }: Props) {
  const navigation = useNavigation<Navigation<ScreeningRoutes>>();
  const child = useStoreState(state => state.child);
  // Like the other hooks, called before the returns below even though just the SWYC card uses it.
  const modifyResponse = useSwycStart();

  // Tested before the kind, so a missed ASQ gets the missed card and not an ASQ report.
  if (isMissed(assessment)) return <MissedScreeningCard assessment={assessment} />;
  if (assessment.kind === Enums.AssessmentKind.ASQ) {
    return (
      <View style={styles.asq}>
        <ASQCard report={assessment} child={child} navigation={navigation} />
      </View>
    );
  }
  // Whatever is neither missed nor an ASQ ends here.
  return (
    <SwycScreeningCard
      assessment={assessment}
      isSwycAvl={isSwycAvl}
      showNextStepItems={showsNext}
      showNextScreeningDate={showsNext}
      modifyResponse={modifyResponse}
      navigation={navigation}
    />
  );
}

const styles = StyleSheet.create({ asq: { marginTop: 20 } });
