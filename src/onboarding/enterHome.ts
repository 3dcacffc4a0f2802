import type { StepNavigation } from '@/onboarding/stepRoutes';

/** The home takes the place of all that led to it: the phone's back button must not lead into that again. */
export function enterHome(navigation: StepNavigation) {
  navigation.getParent()?.reset({ index: 0, routes: [{ name: 'Dashboard' }] });
}
