import type { Navigation, OnBoardingRoutes } from '@/common/routes';

export type StepNavigation = Navigation<OnBoardingRoutes>;
export type StepRoute = keyof OnBoardingRoutes;

/** The steps in their order, by route. Left and right of a step lie the ways back and on. */
const stepRoutes = [
  'OnBoarding',
  'WhatBringToQM',
  'WhichBestDescribeYou',
  'DidYouKnow',
  'BabyPercent',
  'ThousandActivity',
  'DevelopmentDelay',
  'DevelopmentDelayAnswer',
  'MilesStoneWeekly',
  'MilesStoneWeeklyAnswer',
  'RarerodudCovered',
  'TypicalDevelopment',
  'OnBoardingSmartDetection',
  'DevTrendOnboard',
  'Testimonial',
  'ShareWithPhysician',
  'NotificationBestResults',
  'PersonalPlan',
] as const satisfies readonly StepRoute[];

export const STEP_COUNT = stepRoutes.length;

/** The last step, the plan, ends the personalisation as soon as it is seen: it isn't taken up again. */
export const resumableStep = (stored: string) => stepRoutes.slice(0, -1).find(route => route === stored);

export const routeAfter = (step: number): StepRoute => stepRoutes[step];

export type RouteBack = StepRoute | 'AddAnotherChild';

/** From the first step the way back leads out of the personalisation. */
export const routeBefore = (step: number): RouteBack => stepRoutes[step - 2] ?? 'AddAnotherChild';
