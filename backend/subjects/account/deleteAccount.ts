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
  for (const banner of state.banners) banner.clickedBy = banner.clickedBy.filter(id => id !== user.id);
  state.articleMarks = state.articleMarks.filter(isOthers);
  state.invitations = state.invitations.filter(
    ({ senderId, recipientId }) => ![senderId, recipientId].includes(user.id),
  );

  const shared = new Set(state.ties.filter(({ userId }) => userId !== null).map(({ childId }) => childId));
  state.children = state.children.filter(({ id }) => shared.has(id));
  // all kinds of records, also those that are still to come: none may outlive its child
  for (const [name, records] of Object.entries(state)) {
    if (!Array.isArray(records)) continue;
    const left = records.filter(
      record =>
        typeof record === 'string' || !('childId' in record) || record.childId === null || shared.has(record.childId),
    );
    Object.assign(state, { [name]: left });
  }
}
