/*
 * Connects two report routes with the shared tab layout: each reads its route parameters, settles
 * where the way back leads, and hands over functions that render the report and the page about the
 * instrument. A caller can replace the hub view and the about page, and the defaults apply
 * otherwise. The developmental route also remembers whether to open at a section, until one of the
 * other tabs calls back to clear that.
 */
import { type ComponentType, useState } from 'react';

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

/** What the classic reports have of their own */
type Classic = {
  /** The view of the hub that the way back leads to */
  hub?: string;
  /**
   * The callback is optional because the autism route renders its page without one.
   */
  About?: ComponentType<{ setFromTab?: () => void }>;
};

/** The route of a developmental screening's result. */
export function SwycDetailReportNav({
  navigation,
  route,
  hub,
  About = AboutSWYC,
}: ScreenProps<ScreeningRoutes, 'SWYCFullReport'> & Classic) {
  const { assessmentId, isTodo = false, fromClinical = false, isTabScreen = false, secId } = route.params;
  // The parameter only seeds the state. Later changes of the parameter are not picked up, and
  // leaveSection can only turn the flag off, so once left, the section is not returned to while
  // this screen stays mounted.
  const [isAtSection, setAtSection] = useState(isTabScreen);
  const leaveSection = () => setAtSection(false);
  // With pop, the navigator goes back to a Screenings screen that is already in the stack instead
  // of putting another on top.
  const toHub = () => navigation.navigate('Screenings', { screen: hub ?? DEVELOPMENT }, { pop: true });
  // The order matters: a report opened from a to-do leads home even if fromClinical is set as
  // well. From the clinical side no handler of its own is given.
  useWayBack(isTodo ? () => navigateToHome(navigation) : fromClinical ? undefined : toHub);
  useOnFocus(() => nameScreen('Detailed SWYC Report'));

  return (
    <ReportTabs
      report={() => (
        <ReportFrame assessmentId={assessmentId}>
          {assessment => <SWYC result={assessment} isTabScreen={isAtSection} secId={secId} />}
        </ReportFrame>
      )}
      about={() => <About setFromTab={leaveSection} />}
      faqType={Enums.FaqTypeChoice.SWYC}
      setFromTab={leaveSection}
    />
  );
}

/** The route of an autism screening's result. */
export function MchatDetailedReportNav({
  navigation,
  route,
  hub,
  About = AboutMCHAT,
}: ScreenProps<ScreeningRoutes, 'MCHATFullReport'> & Classic) {
  const { assessmentId, fromClinical = false } = route.params;
  const toHub = () => navigation.navigate('Screenings', { screen: hub ?? AUTISM }, { pop: true });
  useWayBack(fromClinical ? undefined : toHub);

  return (
    <ReportTabs
      report={() => <MCHATFullReport assessmentId={assessmentId} />}
      about={() => <About />}
      faqType={Enums.FaqTypeChoice.MCHAT}
    />
  );
}
