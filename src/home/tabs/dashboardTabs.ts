/*
 * Gives the label and icon for a dashboard route name. The labels are constants, a table pairs
 * them with icons by route, and the lookup falls back to the home title.
 */
import type { Drawing } from '@/assets/drawing';
import { DashboardTab } from '@/assets/Images';
import { FeatureFlags } from '@/common/FeatureFlags';
import type { DashboardRoutes } from '@/common/routes';

const DashboardTabNavConst = {
  HOME: 'Home',
  ACTIVITIES: 'Activities',
  MILESTONEs: 'Milestones',
  JOURNAL: 'Journal',
  SCREENINGS: 'Screenings',
  SMARTDETECTION: 'Smart Detection ',
  REPORTS: 'REPORTS',
} as const;

const { HOME, ACTIVITIES, MILESTONEs, JOURNAL, SCREENINGS, SMARTDETECTION, REPORTS } = DashboardTabNavConst;

type TabTitle = { label: string; TabIcon: Drawing };

const home: TabTitle = { label: HOME, TabIcon: DashboardTab.HOME };

/**
 * The `string` key lets a caller look up any route name, while `satisfies` still checks the keys
 * against the real routes. The flag is read once, when the module loads.
 */
const titles: Readonly<Record<string, TabTitle | undefined>> = {
  Activities: { label: ACTIVITIES, TabIcon: DashboardTab.ABC },
  Milestones: { label: MILESTONEs, TabIcon: DashboardTab.TROPHY },
  Journal: { label: JOURNAL, TabIcon: DashboardTab.PENCIL },
  SmartDetection: { label: SMARTDETECTION, TabIcon: DashboardTab.MOVIE },
  ClinicalDashBoard: {
    label: FeatureFlags.shouldShowNewUI ? SCREENINGS : REPORTS,
    TabIcon: DashboardTab.STETHOSCOPE,
  },
} satisfies Partial<Record<keyof DashboardRoutes, TabTitle>>;

/**
 * `Journal` finds its own entry; a name outside the table gets the home label and icon.
 */
export const getTabTitle = (routeName: string): TabTitle => titles[routeName] ?? home;
