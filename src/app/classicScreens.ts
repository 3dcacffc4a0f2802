/*
 * Wraps screens of one module, `@/classic/screens`, as lazy components: most in a table typed as
 * the value of the `ClassicScreens` context, two as exports of their own. Each loader picks its
 * export once the import has resolved.
 */
import type { ContextType } from 'react';

import type { ClassicScreens } from '@/components/navigation/classicScreens';
import { lazyScreen } from '@/components/navigation/lazyScreen';

/**
 * A function rather than a promise, so that importing this table does not load the screens.
 * Repeated calls share one module, since `import()` evaluates it once.
 */
const classic = () => import('@/classic/screens');

/**
 * `ActivityBottomSheet` alone passes a second component, one that draws nothing.
 */
export const classicScreens: ContextType<typeof ClassicScreens> = {
  Dashboard: lazyScreen(() => classic().then(m => m.Dashboard)),
  ClinicalDashBoard: lazyScreen(() => classic().then(m => m.ClinicalDashBoard)),
  MilestoneCarousel: lazyScreen(() => classic().then(m => m.MilestoneCarousel)),
  ScreeningsTabNavigation: lazyScreen(() => classic().then(m => m.ScreeningsTabNavigation)),
  PreviousResults: lazyScreen(() => classic().then(m => m.PreviousResults)),
  PreviousResultsDevelopment: lazyScreen(() => classic().then(m => m.PreviousResultsDevelopment)),
  DetailedResult: lazyScreen(() => classic().then(m => m.DetailedResult)),
  MchatFullReportTabNav: lazyScreen(() => classic().then(m => m.MchatFullReportTabNav)),
  SwycFullReportTabNav: lazyScreen(() => classic().then(m => m.SwycFullReportTabNav)),
  ActivityBottomSheet: lazyScreen(
    () => classic().then(m => m.ActivityBottomSheet),
    () => null,
  ),
  MilestoneSheet: lazyScreen(() => classic().then(m => m.MilestoneSheet)),
  UncheckReasonModal: lazyScreen(() => classic().then(m => m.UncheckReasonModal)),
};

export const ClinicalDashBoardInternalNavigation = lazyScreen(() =>
  classic().then(m => m.ClinicalDashBoardInternalNavigation),
);
export const MilestoneCategories = lazyScreen(() => classic().then(m => m.MilestoneCategories));
