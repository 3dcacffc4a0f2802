type Flags = {
  /** The current screens instead of the classic ones. */
  shouldShowNewUI: boolean;
  /** The route of the care circle, and the child's name in its header. */
  showMemoriesFeature: boolean;
  /** The carousel of milestones on the clinical dashboard. */
  showMilestoneCarousel: boolean;
  /** The pictures that greet the user once a day. */
  showDailySplashScreens: boolean;
};

/** Fixed when the app is built. */
export const FeatureFlags: Readonly<Flags> = {
  shouldShowNewUI: process.env.EXPO_PUBLIC_CLASSIC !== 'true',
  showMemoriesFeature: true,
  showMilestoneCarousel: process.env.EXPO_PUBLIC_MILESTONE_CAROUSEL === 'true',
  showDailySplashScreens: process.env.EXPO_PUBLIC_DAILY_SPLASH === 'true',
};
