import { useState } from 'react';

import { Enums } from '@/common/Enums';
import { navigateToHome } from '@/common/NavigationShortcuts';
import type { ScreeningRoutes, ScreenProps } from '@/common/routes';
import { useOnFocus } from '@/common/useOnFocus';
import { useWayBack } from '@/components/navigation/useWayBack';
import { nameScreen } from '@/platform/sessionRecording';
import { AboutMCHAT, AboutSWYC } from '@/reports/about/AboutScreenings';
import { MCHATFullReport } from '@/reports/mchat/MCHATFullReport';
import { ReportTabs } from '@/reports/nav/ReportTabs';
import { ReportFrame } from '@/reports/pieces/ReportFrame';
import { SWYC } from '@/reports/swyc/SWYC';

const { DEVELOPMENT, AUTISM } = Enums.AssessmentOptions;

/** The route of a developmental screening's result. */
export function SwycDetailReportNav({ navigation, route }: ScreenProps<ScreeningRoutes, 'SWYCFullReport'>) {
  const { assessmentId, isTodo = false, fromClinical = false, isTabScreen = false, secId } = route.params;
  const [isAtSection, setAtSection] = useState(isTabScreen);
  const toHub = () => navigation.navigate('Screenings', { screen: DEVELOPMENT }, { pop: true });
  useWayBack(isTodo ? () => navigateToHome(navigation) : fromClinical ? undefined : toHub);
  useOnFocus(() => nameScreen('Detailed SWYC Report'));

  return (
    <ReportTabs
      report={() => (
        <ReportFrame assessmentId={assessmentId}>
          {assessment => <SWYC result={assessment} isTabScreen={isAtSection} secId={secId} />}
        </ReportFrame>
      )}
      about={AboutSWYC}
      faqType={Enums.FaqTypeChoice.SWYC}
      setFromTab={() => setAtSection(false)}
    />
  );
}

/** The route of an autism screening's result. */
export function MchatDetailedReportNav({ navigation, route }: ScreenProps<ScreeningRoutes, 'MCHATFullReport'>) {
  const { assessmentId, fromClinical = false } = route.params;
  const toHub = () => navigation.navigate('Screenings', { screen: AUTISM }, { pop: true });
  useWayBack(fromClinical ? undefined : toHub);

  return (
    <ReportTabs
      report={() => (
        <ReportFrame assessmentId={assessmentId}>
          {assessment => <MCHATFullReport assessment={assessment} />}
        </ReportFrame>
      )}
      about={AboutMCHAT}
      faqType={Enums.FaqTypeChoice.MCHAT}
    />
  );
}
