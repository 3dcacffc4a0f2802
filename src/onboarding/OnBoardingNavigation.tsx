/*
 * Builds the native stack of the personalisation from one table of routes and components, and
 * holds it back until the step to resume at has been asked for. On mount, an effect awaits
 * onBoardingScreenNavigation and then sets isResumed; the render that follows draws the stack.
 * Before that the component renders nothing, so no step mounts too early.
 */
import { useNavigation } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { type ComponentType, useEffect, useEffectEvent, useState } from 'react';

import type { OnBoardingRoutes } from '@/common/routes';
import { entriesOf } from '@/common/utils/lists';
import { navOptions } from '@/components/navigation/navOptions';
import { onBoardingScreenNavigation } from '@/onboarding/progress';
import type { StepNavigation } from '@/onboarding/stepRoutes';
import { BabyPercent } from '@/onboarding/steps/BabyPercent';
import { ClinicsCode } from '@/onboarding/steps/ClinicsCode';
import { DevelopmentDelayAnswer } from '@/onboarding/steps/DevelopmentDelayAnswer';
import { DevelopmentDelays } from '@/onboarding/steps/DevelopmentDelays';
import { DevTrendOnboard } from '@/onboarding/steps/DevTrendOnboard';
import { DidYouKnow } from '@/onboarding/steps/DidYouKnow';
import { MilesStoneWeeklyAnswer } from '@/onboarding/steps/MilesStoneWeeklyAnswer';
import { MilestoneWeekly } from '@/onboarding/steps/MilestoneWeekly';
import { NotificationBestResults } from '@/onboarding/steps/NotificationBestResults';
import { OnBoardingPersonalization } from '@/onboarding/steps/OnBoardingPersonalization';
import { OnBoardingSmartDetection } from '@/onboarding/steps/OnBoardingSmartDetection';
import { PersonalPlan } from '@/onboarding/steps/PersonalPlan';
import { RarerodudCovered } from '@/onboarding/steps/RarerodudCovered';
import { ShareWithPhysician } from '@/onboarding/steps/ShareWithPhysician';
import { Testimonial } from '@/onboarding/steps/Testimonial';
import { ThousandActivity } from '@/onboarding/steps/ThousandActivity';
import { TypicalDevelopment } from '@/onboarding/steps/TypicalDevelopment';
import { WhatBringToQM } from '@/onboarding/steps/WhatBringToQM';
import { WhichBestDescribeYou } from '@/onboarding/steps/WhichBestDescribeYou';

/**
 * The Record over the keys of OnBoardingRoutes turns a missing or misspelt route into a compile
 * error. With the shorthand entries, route and component share a name; OnBoarding,
 * DevelopmentDelay and MilesStoneWeekly differ from theirs.
 */
const screens: Record<keyof OnBoardingRoutes, ComponentType> = {
  OnBoarding: OnBoardingPersonalization,
  ClinicsCode,
  WhatBringToQM,
  WhichBestDescribeYou,
  DidYouKnow,
  BabyPercent,
  ThousandActivity,
  DevelopmentDelay: DevelopmentDelays,
  DevelopmentDelayAnswer,
  MilesStoneWeekly: MilestoneWeekly,
  MilesStoneWeeklyAnswer,
  RarerodudCovered,
  TypicalDevelopment,
  OnBoardingSmartDetection,
  DevTrendOnboard,
  Testimonial,
  ShareWithPhysician,
  NotificationBestResults,
  PersonalPlan,
};

/**
 * Made once, outside the component: a stack created during render would be a new component type
 * each time and would remount its screens.
 */
const Stack = createNativeStackNavigator<OnBoardingRoutes>();

/** The personalisation. It opens at the step where the parent left it. */
export function OnBoardingNavigation() {
  // Called above the Stack.Navigator, so this is the navigation of the surrounding navigator and
  // not of the stack drawn below.
  const navigation = useNavigation<StepNavigation>();
  const [isResumed, setResumed] = useState(false);

  // As an effect event it reads the navigation of the latest render, so the effect that calls it
  // needs no dependencies and runs on mount alone.
  const resume = useEffectEvent(async () => {
    await onBoardingScreenNavigation(navigation);
    // Set after the await, since this is what lets the stack mount.
    setResumed(true);
  });
  // The void drops the promise, because an effect may return nothing but a cleanup function.
  useEffect(() => void resume(), []);

  // Drawn only now, the navigator begins with the step asked for instead of passing through the first.
  if (!isResumed) return null;

  // The initial route counts only where no other screen was asked for before this first drawing.
  return (
    <Stack.Navigator initialRouteName="OnBoarding" screenOptions={({ route }) => navOptions(route, false, false, '')}>
      {entriesOf(screens).map(([name, component]) => (
        <Stack.Screen key={name} name={name} component={component} />
      ))}
    </Stack.Navigator>
  );
}
