import { rmSync } from 'node:fs';
import { basename } from 'node:path';
import type { State } from '../../records/state';
import type { Upload } from '../../records/uploads';
import type { User } from '../../records/users';
import { removeEntry } from '../journal/entries';
import { fileKey } from '../uploads';

/** The user and all that is the user's own; a child stays, with its record, for as long as anybody else sees it */
export function deleteAccount(user: User, state: State): void {
  const { uploads } = state;
  const isOthers = (record: { userId: string | null }) => record.userId !== user.id;
  state.users = state.users.filter(other => other !== user);
  state.sessions = state.sessions.filter(isOthers);
  state.codes = state.codes.filter(isOthers);
  state.ties = state.ties.filter(isOthers);
  state.onboardingAnswers = state.onboardingAnswers.filter(isOthers);
  state.notifications = state.notifications.filter(isOthers);
  state.notificationPreferences = state.notificationPreferences.filter(isOthers);
  for (const banner of state.banners) banner.clickedBy = banner.clickedBy.filter(id => id !== user.id);
  state.articleMarks = state.articleMarks.filter(isOthers);
  state.messages = state.messages.filter(message => isOthers(message) && message.to !== user.email);
  // what was added to a child's record is the child's
  state.uploads = state.uploads.filter(upload => isOthers(upload) || upload.childId !== null);
  for (const entry of state.journal) if (entry.isSensitive && !isOthers(entry)) removeEntry(entry, state);
  state.invitations = state.invitations.filter(
    ({ senderId, recipientId }) => ![senderId, recipientId].includes(user.id),
  );
  // nobody can follow them any more
  state.ties = state.ties.filter(
    ({ invitationId }) => invitationId === null || state.invitations.some(({ id }) => id === invitationId),
  );

  const isSeen = ({ userId, isActive }: State['ties'][number]) => userId !== null && isActive;
  const shared = new Set(state.ties.filter(isSeen).map(({ childId }) => childId));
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
  for (const upload of uploads) if (!state.uploads.includes(upload)) removeFile(upload);
}

function removeFile(upload: Upload): void {
  // the clips of the sample families belong to the code
  if (upload.file && basename(upload.file.path) === fileKey(upload)) rmSync(upload.file.path, { force: true });
}
