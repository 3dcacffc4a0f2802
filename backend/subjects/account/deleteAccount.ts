import type { State } from '../../records/state';
import type { User } from '../../records/users';

/** The user and all that is the user's own; a child stays for as long as anybody else shares it */
export function deleteAccount(user: User, state: State): void {
  const isOthers = (record: { userId: string | null }) => record.userId !== user.id;
  state.users = state.users.filter(other => other !== user);
  state.sessions = state.sessions.filter(isOthers);
  state.codes = state.codes.filter(isOthers);
  state.ties = state.ties.filter(isOthers);
  state.onboardingAnswers = state.onboardingAnswers.filter(isOthers);
  state.notifications = state.notifications.filter(isOthers);
  state.notificationPreferences = state.notificationPreferences.filter(isOthers);
  state.uploads = state.uploads.filter(isOthers);
  state.articleMarks = state.articleMarks.filter(isOthers);
  state.invitations = state.invitations.filter(
    ({ senderId, recipientId }) => ![senderId, recipientId].includes(user.id),
  );

  const isShared = (childId: string) =>
    state.ties.some(tie => tie.childId === childId && tie.userId !== null);
  state.children = state.children.filter(child => isShared(child.id));
  state.ties = state.ties.filter(tie => isShared(tie.childId));
  state.milestoneAnswers = state.milestoneAnswers.filter(answer => isShared(answer.childId));
  state.favourites = state.favourites.filter(({ childId }) => isShared(childId));
}
