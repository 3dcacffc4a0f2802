/*
 * Holds a React context through which navigators receive screen components as values instead of
 * importing them. The routes are imported as types only, so depending on this module loads no
 * screen code. A provider has to stand above every reader: the default value is an empty object
 * cast to `Screens`, so a component read without a provider is undefined although its type says
 * otherwise.
 */
import { type ComponentType, createContext } from 'react';

import type { DashboardRoutes, Navigation, ScreeningRoutes, ScreenProps } from '@/common/routes';

/**
 * The name has to be a key of `DashboardRoutes`, so renaming a route there breaks compilation
 * here.
 */
type Tab<Name extends keyof DashboardRoutes> = ComponentType<ScreenProps<DashboardRoutes, Name>>;
type OfScreening<Name extends keyof ScreeningRoutes> = ComponentType<ScreenProps<ScreeningRoutes, Name>>;

type Behaviour = { readonly id: string; readonly text?: string | null };

export type MilestoneSheetProps = {
  /** The post of a reached milestone */
  behaviourData: {
    readonly behaviour: Behaviour;
    readonly hasFile?: boolean | null;
    readonly fileKind?: number | null;
    readonly behaviourThumbnailsUrls?: { readonly file_url?: string | null } | null;
  };
  /** Its uploads */
  journalCurrentData: readonly { id?: string | null; kind?: number | null; url?: string | null }[];
  childId: string;
  isAgeEssential: boolean;
  onClose: () => void;
  handleUncheck: (behaviour: Behaviour) => void;
  /**
   * Takes the id alone, whereas `handleUncheck` gets the whole behaviour.
   */
  refreshIndividualItem: (behaviourId: string) => void;
};

/**
 * The keys are not the route names: `MchatFullReportTabNav` takes the props of the route
 * `MCHATFullReport`.
 */
type Screens = {
  Dashboard: Tab<'HomeTab'>;
  ClinicalDashBoard: Tab<'ClinicalDashBoard'>;
  MilestoneCarousel: ComponentType<{ navigation: Navigation }>;
  ScreeningsTabNavigation: OfScreening<'Screenings'>;
  PreviousResults: OfScreening<'PreviousResults'>;
  PreviousResultsDevelopment: OfScreening<'PreviousResultsDevelopment'>;
  DetailedResult: OfScreening<'DetailedResult'>;
  MchatFullReportTabNav: OfScreening<'MCHATFullReport'>;
  SwycFullReportTabNav: OfScreening<'SWYCFullReport'>;
  ActivityBottomSheet: ComponentType<{ activity: { readonly id: string }; onClose: () => void }>;
  MilestoneSheet: ComponentType<MilestoneSheetProps>;
  UncheckReasonModal: ComponentType<{ behaviour: Behaviour; childId: string; onClose: () => void }>;
};

/** The classic screens that stand in the navigators of other features. Their code is loaded when one is opened. */
export const ClassicScreens = createContext({} as Screens);
