/*
 * Wraps the shared SWYC and MCHAT report screens for the classic routes, giving each its hub label
 * and its own "About" page. The screens come from a single module that is imported lazily, so it
 * loads when one of them is first needed.
 */
import { inClassicWords } from '@/classic/reports/inClassicWords';
import { Enums } from '@/common/Enums';
import type { ScreeningRoutes, ScreenProps } from '@/common/routes';
import { useOnFocus } from '@/common/useOnFocus';
import { lazyScreen } from '@/components/navigation/lazyScreen';
import { Colors } from '@/theme/Colors';

/**
 * All four lazy screens call this, yet the module is loaded once, as repeated dynamic imports
 * share the same instance.
 */
const reports = () => import('@/reports/screens');
const SwycDetailReportNav = lazyScreen(() => reports().then(m => m.SwycDetailReportNav));
const MchatDetailedReportNav = lazyScreen(() => reports().then(m => m.MchatDetailedReportNav));
const AboutSWYC = lazyScreen(() => reports().then(m => m.AboutSWYC));
const AboutMCHAT = lazyScreen(() => reports().then(m => m.AboutMCHAT));

const { CHOICES, DEVELOPMENT, AUTISM } = Enums.AssessmentOptions;

export const SwycFullReportTabNav = (props: ScreenProps<ScreeningRoutes, 'SWYCFullReport'>) => (
  <SwycDetailReportNav {...props} hub={CHOICES[DEVELOPMENT]} About={ScientificDetails} />
);

export const MchatFullReportTabNav = (props: ScreenProps<ScreeningRoutes, 'MCHATFullReport'>) => (
  <MchatDetailedReportNav {...props} hub={CHOICES[AUTISM]} About={MchatScientificDetails} />
);

/** Who comes back from here finds the report at its top. */
function ScientificDetails({ setFromTab }: { setFromTab?: () => void }) {
  // Runs at each focus, not just on mount. The callback is optional, so the page also works where
  // none is passed.
  useOnFocus(() => setFromTab?.());
  return <AboutSWYC edit={inClassicWords} questionColor={Colors.textPrimary} />;
}

const MchatScientificDetails = () => <AboutMCHAT questionColor={Colors.textPrimary} />;
