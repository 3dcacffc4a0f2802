import type { Clinic, Invitation, Tie } from './caregivers';
import type { Child } from './children';
import type { Banner, PlanReading } from './home';
import type { JournalEntry } from './journal';
import type { ActivityTry, ArticleMark, Favourites } from './library';
import type { MilestoneAnswer } from './milestones';
import type { Notification, NotificationPreferences, SentMessage } from './notifications';
import type { VideoReview } from './smartDetection';
import type { Assessment, Interview } from './screenings';
import type { Upload } from './uploads';
import type { OnboardingAnswer, OneTimeCode, Session, User } from './users';

/** Everything the backend remembers while it runs: a new kind of record adds its empty list here */
export function emptyState() {
  return {
    lastId: 0,
    users: [] as User[],
    sessions: [] as Session[],
    codes: [] as OneTimeCode[],
    children: [] as Child[],
    ties: [] as Tie[],
    clinics: [] as Clinic[],
    invitations: [] as Invitation[],
    uploads: [] as Upload[],
    milestoneAnswers: [] as MilestoneAnswer[],
    /** how many milestones there are, to try out long lists; null for those of content/milestones.ts */
    milestoneCount: null as number | null,
    videoReviews: [] as VideoReview[],
    /** ids of the monthly reels that the home has shown long enough */
    seenReels: [] as string[],
    journal: [] as JournalEntry[],
    assessments: [] as Assessment[],
    interviews: [] as Interview[],
    favourites: [] as Favourites[],
    activityTries: [] as ActivityTry[],
    articleMarks: [] as ArticleMark[],
    onboardingAnswers: [] as OnboardingAnswer[],
    notifications: [] as Notification[],
    notificationPreferences: [] as NotificationPreferences[],
    messages: [] as SentMessage[],
    /** children whose get-started list was dismissed */
    getStartedDismissed: [] as { childId: string }[],
    /** to-dos that a family has put off */
    dismissedTodos: [] as { childId: string; itemId: string }[],
    planReadings: [] as PlanReading[],
    banners: [] as Banner[],
  };
}

export type State = ReturnType<typeof emptyState>;

/** Unique across all types */
export function newId(state: State, type: string): string {
  state.lastId += 1;
  return `${type}-${state.lastId}`;
}
