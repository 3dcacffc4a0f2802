/*
 * Numbers and labels for the home screen's plan, first steps, to-dos and banners. Each set is
 * built by `choices` and numbered on its own, so a number means something only together with its
 * set.
 */
import { choices } from './choices';

export const homePlanEnums = {
  TodayPlanType: choices({
    SWYC: [1, 'SWYC Screening'],
    MCHAT: [2, 'MCHAT Screening'],
    MILESTONE: [3, 'Check Milestones'],
    SMART_DETECTION: [4, 'Automatically detect milestone'],
    ACTIVITY: [5, 'Activity'],
    JOURNAL: [6, 'Journal'],
    TIP: [7, 'Tip'],
    ARTICLE: [8, 'Article'],
  }),
  GetStartedType: choices({
    MILESTONE: [1, 'Milestone'],
    ACTIVITY: [2, 'Activity'],
    JOURNAL: [3, 'Journal'],
    INVITE_FAMILY: [4, 'Invite Family'],
    INVITE_PHYSICIAN: [5, 'Invite Physician'],
  }),
  TodoKind: choices({
    NOT_APPLICABLE: [0, 'Not Applicable'],
    SWYC_SCREENING: [1, 'SWYC Screening'],
    SWYC_RECOMMENDATION: [2, 'SWYC Recommendation'],
    MCHAT_SCREENING: [3, 'MCHAT Screening'],
    NORMAL_MILESTONES: [4, 'Milestones'],
    JOURNAL: [5, 'Journal'],
    WELL_CHILD_VISIT: [6, 'Well Child Visit'],
    AGE_ESSENTIAL_BEHAVIOURS: [7, 'Age Essentials'],
    MCHAT_RECOMMENDATION: [8, 'MCHAT Recommendation'],
    ADD_CAREGIVERS: [9, 'Add Caregivers'],
  }),
  TodoConditionKind: choices({
    FIRST_TIME_CUSTOMER: [0, 'First time customer'],
    RETURNING_CUSTOMER: [1, 'Returning customer'],
    REMIND_PERIODICALLY: [2, 'Remind periodically'],
    NEW_SCREENING: [3, 'New screening'],
    RETURNING_CUSTOMER_FAILED_SCREENING: [4, 'Returning customer with a failed screening'],
  }),
  TodaysHomescreenObjects: choices({
    JOURNAL: [1, 'Log New Journal Post'],
    MYCARE: [2, 'Build My Care Circle'],
    AGE_ESSENTIALS: [3, 'Capture An Age Essential'],
    ACTIVITIES: [4, 'Try An Activity'],
    SWYC: [5, 'Take Development Screening'],
    MCHAT: [6, 'Take Autism Screening'],
    MILESTONES: [7, 'Track Milestones'],
  }),
  BannerCategory: choices({
    DEFAULT: [1, 'Default'],
    USER_PROFILE: [2, 'User Profile'],
    NEW_FEATURE: [3, 'New Feature'],
  }),
};
