import type { State } from './types';

export function emptyState(): State {
  return {
    lastId: 0,
    users: [],
    sessions: [],
    codes: [],
    children: [],
    ties: [],
    clinics: [],
    invitations: [],
    uploads: [],
    milestoneAnswers: [],
    milestoneCount: null,
    favourites: [],
    articleMarks: [],
    onboardingAnswers: [],
    notifications: [],
    notificationPreferences: [],
    messages: [],
    getStartedDismissed: [],
  };
}

/** Unique across all types, since the client's record store merges records by id */
export function newId(state: State, type: string): string {
  state.lastId += 1;
  return `${type}-${state.lastId}`;
}
