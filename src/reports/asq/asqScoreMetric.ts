import type { Connection } from '@/common/types';
import { getAge } from '@/common/utils/dates';
import { nodesOf } from '@/common/utils/lists';
import { NOT_AVAILABLE } from '@/common/utils/screening';
import { AGE_RANGE, CUTOFF_MAP } from '@/reports/asq/asqCutoffTables';
import type { Assessment } from '@/reports/pieces/useAssessment';
import { Colors } from '@/theme/Colors';

type ScoreMetric = { cutoff?: number; closeCutoff?: number };

/** What a score in an area is held against, for a questionnaire up to this age in days. */
export function getScoreMetricByAgeMax(days: number | null | undefined, area: number): ScoreMetric {
  const row = days == null ? -1 : AGE_RANGE.findIndex(bound => days <= bound);
  const numbers = CUTOFF_MAP[area];
  return row < 0 || !numbers ? {} : { cutoff: numbers.cutoffs[row], closeCutoff: numbers.close_cutoffs[row] };
}

export const getScoreMetric = (dob: string, area: number): ScoreMetric =>
  getScoreMetricByAgeMax(getAge(dob, 'days'), area);

type Response = {
  readonly score?: number | null;
  readonly question?: { readonly asqArea?: number | null } | null;
};

export type Scored = {
  readonly responses?: Connection<Response> | null;
  readonly question?: { readonly ageMax?: number | null } | null;
};

/** The points of all answers in an area; nothing for a screening without answers. */
const areaScore = ({ responses }: Scored, area: number): number | undefined =>
  responses
    ? nodesOf(responses)
        .filter(({ question }) => question?.asqArea === area)
        .reduce((sum, { score }) => sum + (score ?? 0), 0)
    : undefined;

const failed = { color: Colors.themeRed, background: Colors.closeToCutoffBackground };

export const bands = {
  below: { text: 'Below cutoff', ...failed },
  close: { text: 'Close to cutoff', ...failed },
  above: { text: 'Above cutoff', color: Colors.themeGreen, background: Colors.aboveCutoffBackground },
  /** For a child who is older than the last questionnaire, or without answers. */
  none: { text: NOT_AVAILABLE, color: Colors.textCol, background: Colors.emptyGreyBox },
} as const;

export type Band = keyof typeof bands;

/** How one area has come out. */
export function bandOf(screening: Scored, area: number) {
  const score = areaScore(screening, area);
  const { cutoff, closeCutoff } = getScoreMetricByAgeMax(screening.question?.ageMax, area);
  const hasBand = score !== undefined && cutoff !== undefined && closeCutoff !== undefined;
  const band: Band = !hasBand ? 'none' : score <= cutoff ? 'below' : score <= closeCutoff ? 'close' : 'above';
  return { score, cutoff, closeCutoff, band };
}

export const failedAreasOf = ({ failedAreas }: Pick<Assessment, 'failedAreas'>): string[] =>
  failedAreas?.split(',').filter(area => area.trim()) ?? [];

/** Undefined: without answers nobody can say. */
export function asqPassOf(screening: Pick<Assessment, 'failedAreas'> & Scored): boolean | undefined {
  if (failedAreasOf(screening).length > 0) return false;
  return screening.failedAreas == null && nodesOf(screening.responses).length === 0 ? undefined : true;
}
