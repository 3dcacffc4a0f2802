import type { MaterialTopTabScreenProps } from '@react-navigation/material-top-tabs';
import type { NavigatorScreenParams, ParamListBase, RouteProp } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';

import type { Enums } from '@/common/Enums';
import type { ValueOf } from '@/common/enums/choices';
import type { AuthHandler, Child, Clinician, GetStartedItem } from '@/common/types';

/*
 * Every screen by its route name, navigator by navigator, with the parameters that it takes: `undefined` for none, and
 * `| undefined` behind those that may be left out. A new screen gets its line here first, then its place in the
 * navigator; a new navigator gets a list of its own, which its `create…Navigator<…>()` names too.
 */

/** What the app itself adds: the way to sign out, and the mark of a link that led here. */
type Given = { authHandler?: AuthHandler; isDeepLink?: boolean };

/** A navigator among the screens. It opens at its first one, or with `{ screen, params }` at another. */
type Navigator<Routes extends ParamListBase> = (NavigatorScreenParams<Routes> & Given) | Given | undefined;

export type SignedOutRoutes = {
  Home: undefined;
  Login: undefined;
  Register: undefined;
  PrivacyTerms: undefined;
  ForgotPassword: undefined;
};

export type RootRoutes = {
  Child: NavigatorScreenParams<ChildRoutes> & Given & { childCount?: number };
  SettingsNavigation: Navigator<SettingsRoutes>;
  Notifications: (Given & { /** To be answered now */ invitation?: Invitation }) | undefined;
  /** The document, unless it is still on its way */
  DataReleaseConsent: (Given & { parentInviteId: string; responseDRC?: string | null }) | undefined;
  ScreeningsNavigation: Navigator<ScreeningRoutes>;
  ClinicalDashBoardInternalNavigation: Navigator<ClinicalRoutes>;
  CareGivers: Given | undefined;
  CaregiversNavigation: Navigator<CaregiverRoutes>;
  HomeScreenInternalNavigation: Navigator<HomeRoutes> & { otherData?: TipsCategory };
  SmartDetectionInternalNavigation: Navigator<SmartDetectionRoutes>;
  ArticleNavigation: Navigator<ArticleRoutes>;
  AllDevelopmentalActivities: Navigator<ActivityRoutes>;
  AllGuidanceTips: (Given & { otherData?: TipsCategory }) | undefined;
  Timeline: Given | undefined;
  ActivitiesDetails: Given & { activityId: string };
  ActViewAllBookmarks: Given & { ageGroup: AgeRange };
  GetstartedMedia: Given & { data: GetStartedItem };
  ClinicalDetail: Given & { item: Clinician };
  ResourcesEntry: Given | undefined;
  WelcomeRarerodud: Given | undefined;
};

/** Who asks to join a child's care circle; `text` is what the notification says. */
export type Invitation = { sender: 'clinic' | 'daycare'; id: string; text: string };

/** An age bracket with its milestones, as the service counts them. */
export type MilestoneAgeGroup = {
  age_group: string;
  age_min: number;
  age_max: number;
  /** Holds "Past" or "Future" */
  age_bracket?: string | null;
  checked_milestones?: number;
  total_milestones?: number;
};

/** An age bracket, in days of age. */
export type AgeRange = { id: string; age_min?: number | null; age_max?: number | null };

export type TipsCategory = ValueOf<typeof Enums.ParentTipsCategory>;

type ChildForm = { params: { childData: Child | null; edit: true | null; parentInviteId?: string } };

/** Without an id, a new entry. `setActiveScreen` 2 opens the page of the age essentials. */
export type JournalEntryParams = { journalId: string; params?: { setActiveScreen?: number } };

export type ChildRoutes = {
  /** Only in links: the screen that a start would choose. */
  Start: undefined;
  WelcomeRarerodud: undefined;
  AddChild: ChildForm | undefined;
  OnBoardingNavigation: Navigator<OnBoardingRoutes> | ChildForm;
  AddAnotherChild: undefined;
  Dashboard: Navigator<DashboardRoutes>;
  ClinicalDashBoard: Navigator<ScreeningRoutes>;
  /** `initialRoute`: the label of the area to open first */
  MileStoneCategories: { item: MilestoneAgeGroup; fromClinical?: boolean; initialRoute?: string };
  EditJournalEntry: JournalEntryParams;
  WeekDetailedJournalView: { name: string; journals: readonly object[] };
  MonthDetailedJournalView: { name: string; journals: readonly object[] };
};

/** The tabs. The fourth is either smart detection or the journal. */
export type DashboardRoutes = {
  HomeTab: undefined;
  Activities: Navigator<ActivityRoutes>;
  Milestones: Navigator<MilestoneRoutes>;
  SmartDetection: { screen: 'Results' } | undefined;
  Journal: undefined;
  ClinicalDashBoard: Navigator<ScreeningRoutes>;
};

export type MilestoneRoutes = {
  /** With `overdueScroll`, the page opens at the overdue milestones. */
  Checklist: { overdueScroll: boolean };
  Journey: undefined;
};

export type ActivityRoutes = {
  'Full library': undefined;
  Favorites: undefined;
};

export type HomeRoutes = {
  AllDevelopmentalActivities: Navigator<ActivityRoutes>;
  FavActivities: undefined;
  FavTips: undefined;
  TipsHome: undefined;
  AllGuidanceTips: { otherData?: TipsCategory } | undefined;
  JournalEntry: JournalEntryParams;
  Timeline: undefined;
};

type Report = {
  assessmentId: string;
  /** Back leads to where the report was opened, not to the screenings. */
  fromClinical?: boolean;
};

export type ScreeningRoutes = {
  /** `Enums.AssessmentOptions`, in the classic app its label; without it the first view there is */
  Screenings: { screen?: number | string } | undefined;
  /** All results of a classic tab, as the tab had them when it was left. */
  PreviousResults: {
    screenings: readonly object[];
    isMchatAvl: boolean;
    childAgeInDays: number;
    isRescreenAvailable: boolean;
  };
  PreviousResultsDevelopment: { screenings: readonly object[]; isSwycAvl: boolean };
  /** "SWYC", "MCHAT" or "ASQ" */
  DetailedResult: { screeningTool?: string } | undefined;
  /** The answers of `assessmentId` are shown, and those of `newAssesId` recorded. */
  SWYCQuestions: { assessmentId?: string; newAssesId?: string; isModify?: boolean; isTodo?: boolean };
  MchatQuestion: { assessmentId?: string; newAssesId?: string };
  FollowupQuestion: { followupId: string };
  /** `isTodo`: back leads to the home. With `isTabScreen` it opens at the section `secId`. */
  SWYCFullReport: Report & { isTodo?: boolean; isTabScreen?: boolean; secId?: number };
  MCHATFullReport: Report;
  ASQFullReport: { assessmentId: string };
};

export type ClinicalRoutes = {
  MilestoneProgressMap: { milestoneProgressMapData: readonly object[] };
  HeightGrowthChartFullView: undefined;
  WeightGrowthChartFullView: undefined;
};

export type ArticleRoutes = {
  ArticlesHome: undefined;
  FavArticles: undefined;
  /** `cat`: `Enums.ArticleCategory` */
  ArticleSummary: { id: string; cat?: number | null };
  CurationInfo: undefined;
};

export type CaregiverRoutes = {
  Parent: undefined;
  Physician: undefined;
  Daycare: undefined;
  Family: undefined;
};

export type SmartDetectionTabs = {
  Results: undefined;
  'Past Reels': undefined;
  'All Detections': undefined;
};

export type SmartDetectionRoutes = {
  HighlightReelDetailScreen: { highlightReelData: object };
};

export type SettingsRoutes = {
  Settings: { authHandler?: AuthHandler } | undefined;
  FAQs: undefined;
  ReportAProblem: undefined;
  RequestAFeature: undefined;
  Privacy: undefined;
  Profile: { authHandler?: AuthHandler } | undefined;
  SettingsForgotPassword: { fromSettings: boolean; onLogout: () => void };
};

type Step = { result: string } | undefined;

export type OnBoardingRoutes = {
  OnBoarding: Step;
  ClinicsCode: Step;
  WhatBringToQM: Step;
  WhichBestDescribeYou: Step;
  DidYouKnow: Step;
  BabyPercent: Step;
  ThousandActivity: Step;
  DevelopmentDelay: Step;
  DevelopmentDelayAnswer: Step;
  MilesStoneWeekly: Step;
  MilesStoneWeeklyAnswer: Step;
  RarerodudCovered: Step;
  TypicalDevelopment: Step;
  OnBoardingSmartDetection: Step;
  DevTrendOnboard: Step;
  Testimonial: Step;
  ShareWithPhysician: Step;
  NotificationBestResults: Step;
  PersonalPlan: Step;
};

/** Any signed-in screen opens these by name alone. */
type MainRoutes = RootRoutes & ChildRoutes & DashboardRoutes;

/**
 * The way from a signed-in screen to the others. Inside a navigator of its own a screen also names its neighbours:
 * `Navigation<SettingsRoutes>`. Tabs have no `replace` and no `popTo`.
 */
export type Navigation<Own extends ParamListBase = MainRoutes> = Omit<
  NativeStackNavigationProp<Own & MainRoutes>,
  // They take or give any name.
  'dispatch' | 'getParent' | 'getState' | 'replaceParams' | 'setParams'
> & { getParent(): Navigation | undefined };

export type SignedOutNavigation = NativeStackNavigationProp<SignedOutRoutes>;

/** What a navigator hands to a screen: `ScreenProps<SettingsRoutes, 'Privacy'>`. */
export type ScreenProps<Own extends ParamListBase, Name extends keyof Own> = {
  navigation: Navigation<Own> & Pick<NativeStackNavigationProp<Own, Name>, 'setParams'>;
  route: RouteProp<Own, Name>;
};

/** The same for a page under a `CustomTabBar`, which also hears of presses on its tab. */
export type TabPageProps<Own extends ParamListBase, Name extends keyof Own> = MaterialTopTabScreenProps<Own, Name>;

/** What an address from outside may name. */
export type LinkedRoutes = SignedOutRoutes &
  Omit<RootRoutes, 'SettingsNavigation'> & { SettingsNavigation: NavigatorScreenParams<SettingsRoutes> };
