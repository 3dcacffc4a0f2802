/** How the child is doing in one area of development. */
export type TrendEntry = {
  /** `Enums.MilestoneUITabs` */
  area: number;
  /** The height of the pill's middle in the graph */
  percentage: number;
  /** `Enums.ClinicalPercentageRelevance` */
  percentage_relevance: number;
  comp_dq?: number | string;
};

/** The milestones of one age bracket; empty until they are known. */
export type MilestoneOverview = {
  overall_data?: { checked: number; total: number };
  overview_data?: readonly AreaOverview[];
};

export type AreaOverview = { area: number; checked: number; total: number; percentage_relevance: number };

/** What one kind of screening has found at each age. */
export type ScreeningReport = { reportType: string; data?: readonly (ScreeningResult | null)[] | null };

export type ScreeningResult = {
  /** In months */
  age_bracket: string;
  /** `Enums.AssessmentStatus` */
  status?: number | null;
  /** Absent while there is no result */
  needs_review?: boolean | null;
  assessment_id?: string | null;
};
