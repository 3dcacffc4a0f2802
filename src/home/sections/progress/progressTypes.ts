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
