import type { ParamListBase } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';

export type StepNavigation = NativeStackNavigationProp<ParamListBase>;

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
] as const;

export const STEP_COUNT = stepRoutes.length;

/** The last step, the plan, ends the personalisation as soon as it is seen. */
export const isResumable = (route: string): boolean =>
  (stepRoutes as readonly string[]).slice(0, -1).includes(route);

export const routeAfter = (step: number): string => stepRoutes[step];

/** From the first step the way back leads out of the personalisation. */
export const routeBefore = (step: number): string => stepRoutes[step - 2] ?? 'AddAnotherChild';
