/*
 * Numbers and labels for feedback, the tell-a-friend question, FAQ topics and weekdays, each set
 * built by `choices`.
 */
import { choices } from './choices';

/**
 * `WeekDay` counts from Monday as 0, whereas JavaScript's `getDay()` counts from Sunday: its 0
 * must become 6 here, as in `(day + 6) % 7`. `TellAFriendResponse.NONE` is 0 too, so a plain truth
 * test takes it for a missing value.
 */
export const feedbackEnums = {
  ProblemType: choices({
    GENERAL: [1, 'General'],
    RATING: [2, 'Rating'],
    TELL_A_FRIEND: [3, 'Tell a Friend'],
    ACCOUNT_DELETION: [4, 'Account Deletion'],
    ASK_US_ANYTHING: [5, 'Ask Us Anything'],
    SMART_DETECTION: [6, 'Smart Detection'],
    SUPPORT: [7, 'Support'],
  }),
  TellAFriendResponse: choices({
    NONE: [0, 'None'],
    YES: [1, 'Yes'],
    NO: [2, 'No'],
    DELAYED: [3, 'Delayed'],
  }),
  FaqTypeChoice: choices({
    GENERAL: [1, 'GENERAL'],
    SWYC: [2, 'SWYC'],
    MCHAT: [3, 'MCHAT'],
    MILESTONES_DASHBOARD: [4, 'Milestones_Dashboard'],
    ACTIVITIES: [5, 'Activities'],
    TIPS: [6, 'Tips'],
    JOURNAL_TIMELINE: [7, 'Journal_Timeline'],
    CARE_CIRCLE: [8, 'Care_Circle'],
  }),
  WeekDay: choices({
    MONDAY: [0, 'Monday'],
    TUESDAY: [1, 'Tuesday'],
    WEDNESDAY: [2, 'Wednesday'],
    THURSDAY: [3, 'Thursday'],
    FRIDAY: [4, 'Friday'],
    SATURDAY: [5, 'Saturday'],
    SUNDAY: [6, 'Sunday'],
  }),
};
