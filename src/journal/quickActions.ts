/*
 * Chooses the actions for a screen from a table and returns them with their title and image. Age
 * is checked before the screen, so it overrides the table. Names in the table must be keys of
 * `actions`, which the compiler checks.
 */
import { QuickActionMenuImgages as icons } from '@/assets/Images';

const actions = {
  entry: { title: 'New Video Journal', bgImg: icons.JOURNAL },
  milestones: { title: 'Track Milestones', bgImg: icons.MILESTONE },
  timeline: { title: 'Journal Timeline', bgImg: icons.TIMELINE },
  caregivers: { title: 'View Caregivers', bgImg: icons.FAMILY },
  visit: { title: 'Well-Child Visit', bgImg: icons.DOCTOR_INACTIVE },
  parent: { title: 'Add Parents / Guardians', bgImg: icons.PARENT },
  daycare: { title: 'Add Daycare', bgImg: icons.DAYCARE },
  nanny: { title: 'Add Nanny', bgImg: icons.DAYCARE },
  clinic: { title: 'Add Clinic / Provider', bgImg: icons.CLINICIAN },
  family: { title: 'Add Family / Friends', bgImg: icons.FAMILY },
} as const;

export type QuickAction = keyof typeof actions;

/**
 * `undefined` is in the type because any screen name may be looked up, which makes the compiler
 * ask for a fallback.
 */
const byScreen: Readonly<Record<string, readonly QuickAction[] | undefined>> = {
  Milestones: ['entry', 'timeline', 'caregivers'],
  CareGivers: ['parent', 'daycare', 'nanny', 'clinic', 'family'],
  Memories: ['entry', 'timeline', 'caregivers', 'visit'],
  Timeline: ['entry', 'caregivers'],
};

/**
 * In months, and still included: 60 gets the screen's list, 61 doesn't.
 */
const OLDEST = 60;

/** What the quick-action button offers on a screen. For a child past the app's age there is only the journal. */
export function quickActions(screenName: string, ageInMonths: number) {
  const offered: readonly QuickAction[] =
    ageInMonths > OLDEST ? ['entry'] : (byScreen[screenName] ?? ['entry', 'milestones', 'timeline', 'caregivers']);
  return offered.map(action => ({ action, ...actions[action] }));
}
