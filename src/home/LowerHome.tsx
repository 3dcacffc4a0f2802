/*
 * Shows the lower sections of the home: shortcuts, highlights, progress and the clinical team.
 * Progress and team are components of their own that fetch what they show, so new data draws just
 * that section again. The highlights need a selected child and the team a flag on the user.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Navigation } from '@/common/routes';
import { lazyScreen } from '@/components/navigation/lazyScreen';
import { HomeClinicalTeam } from '@/home/sections/HomeClinicalTeam';
import { HomeShortcuts } from '@/home/sections/HomeShortcuts';
import { HomeProgressSection } from '@/home/sections/progress/HomeProgressSection';
import { useProgressData, useScreeningData } from '@/home/useProgressData';
import { failureOf } from '@/services/outcome';
import { useStoreActions, useStoreState } from '@/store/hooks';
import { useHomeLoad } from '@/store/useHomeLoad';

type Props = { navigation: Navigation };

/**
 * Draws nothing while it loads, so the sections below it move down when it appears.
 */
const SmartHighLightReel = lazyScreen(
  () => import('@/smartdetection/screens').then(m => m.SmartHighLightReel),
  () => null,
);

/** What a parent scrolls down to. */
export function LowerHome({ navigation }: Props) {
  const childId = useStoreState(state => state.child.id);
  // Without the flag `Team` isn't mounted, so its data isn't asked for either. A user who isn't
  // there yet counts as without.
  const isTeamWanted = useStoreState(state => Boolean(state.currentUser?.is_show_clinical_team));
  const getSmartDetectionPromptData = useStoreActions(actions => actions.getSmartDetectionPromptData);

  // Smart detection opens with the week's idea at hand.
  useEffect(() => {
    // Runs again for each newly selected child. No section here waits for it, and a failure goes
    // to `failureOf` without changing what is drawn.
    if (childId) getSmartDetectionPromptData({ childId }).catch(failureOf);
  }, [childId, getSmartDetectionPromptData]);

  return (
    <View style={styles.sections}>
      <HomeShortcuts navigation={navigation} />
      {childId && <SmartHighLightReel />}
      <Progress navigation={navigation} />
      {isTeamWanted && <Team navigation={navigation} />}
    </View>
  );
}

/**
 * The props are spread in order: should both hooks return the same name, the screening data wins,
 * and the child and navigation win over both.
 */
function Progress({ navigation }: Props) {
  const child = useStoreState(state => state.child);
  return (
    <HomeProgressSection {...useProgressData()} {...useScreeningData()} currentChild={child} navigation={navigation} />
  );
}

function Team({ navigation }: Props) {
  const clinicalTeamData = useStoreState(state => state.clinicalTeamData);
  const getClinicalTeamData = useStoreActions(actions => actions.getClinicalTeamData);
  useHomeLoad(
    async () => {
      await getClinicalTeamData();
      // Reached only when the action has succeeded; if it rejects, the error goes on to
      // `useHomeLoad`.
      return true;
    },
    { onRefusal: 'silence' },
  );

  // Before the answer, after a failure and for an empty team alike, the section leaves no trace.
  // This stands after the hooks, which must run at each render.
  if (clinicalTeamData.length === 0) return null;
  return <HomeClinicalTeam clinicalTeamData={clinicalTeamData} navigation={navigation} dismiss />;
}

const styles = StyleSheet.create({ sections: { gap: 24 } });
