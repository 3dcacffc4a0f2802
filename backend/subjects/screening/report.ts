/*
 * Builds the two trends of the dashboard, development and autism, with one row for each age window
 * of the kind. A row joins the newest result in that window with the child's age: the result gives
 * status and concern, the age decides whether a window without one was missed and which window is
 * open now. Only the open window's row carries dates, so clients can find it by them.
 */
import type { Window } from '../../content/screenings/windows';
import type { Child, Day } from '../../records/children';
import { AssessmentKind, AssessmentStatus } from '../../records/screenings';
import { dayOfAge } from '../ages';
import { ownChild, type Context, type Resolvers } from '../context';
import { maySeeScreenings } from './access';
import { isConcern, isMissed, newestResult, openWindow, windowsOf } from './standing';

/** What was found at each age, and when the next screening can be taken */
export const screeningReport: Resolvers = {
  Query: {
    clinicalDashboardAssessmentReport(_, { childId }: { childId: string }, context) {
      const child = ownChild(childId, context);
      // Without permission for the screenings the report is empty, not an error.
      if (!maySeeScreenings(childId, context)) return [];
      return [
        {
          reportType: 'Screening Report',
          heading: 'Development Trend',
          data: bracketsOf(AssessmentKind.development, child, context),
        },
        {
          reportType: 'Current Reports',
          heading: 'Autism Trend',
          data: bracketsOf(AssessmentKind.autism, child, context),
        },
      ];
    },
  },
};

function bracketsOf(kind: number, child: Child, context: Context) {
  const windows = windowsOf(kind);
  const open = openWindow(kind, child, context.now());
  return windows.map((window, i) => {
    // A result goes before the age: `missed` is set only where there is none. Then `needs_review`
    // stays null, which differs from false, a result without concern.
    const result = newestResult(kind, child, window, context.state);
    return {
      id: `${child.id}-${kind}-${window.months}`,
      age_bracket: window.months,
      age_group: `${window.months} Months`,
      status: result?.status ?? (isMissed(kind, child, window, context) ? AssessmentStatus.missed : null),
      needs_review: result ? isConcern(result, context.state) : null,
      assessment_id: result?.id ?? null,
      ...(window === open ? openDates(window, windows[i + 1], child) : {}),
    };
  });
}

/**
 * The last window has no next one, so its row leaves the `next_` fields out.
 */
function openDates(open: Window, next: Window | undefined, child: Child): Record<string, Day | number> {
  const dates = { current_start: dayOfAge(child, open.from), current_end: dayOfAge(child, open.to) };
  if (!next) return dates;
  return {
    ...dates,
    next_age_bracket: next.months,
    next_start_date: dayOfAge(child, next.from),
    next_end_date: dayOfAge(child, next.to),
  };
}
