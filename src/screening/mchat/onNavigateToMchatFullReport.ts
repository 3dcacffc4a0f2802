/*
 * Tracks the end, marks the screening as completed today and opens its report. It isn't a hook, so
 * the caller passes in the navigation and the store's action.
 */
import type { Navigation, ScreeningRoutes } from '@/common/routes';
import { analyticsClient } from '@/services/analyticsClient';

type End = {
  navigation: Pick<Navigation<ScreeningRoutes>, 'navigate'>;
  assessmentId: string;
  setMchatCompletedToday: (isCompleted: boolean) => void;
};

/** The end of an autism screening, with or without its interview */
export function onNavigateToMchatFullReport({ navigation, assessmentId, setMchatCompletedToday }: End): void {
  analyticsClient.track('MCHAT screening end', { type: 'Click' });
  setMchatCompletedToday(true);
  navigation.navigate('MCHATFullReport', { assessmentId });
}
