import type { Notification, SentMessage } from '../records/notifications';
import { newId } from '../records/state';
import type { Context } from './context';

type Clock = Pick<Context, 'state' | 'now'>;

/** Nothing leaves the machine: GET /control/messages shows what would have been sent */
export function send(message: Omit<SentMessage, 'at'>, { state, now }: Clock): void {
  state.messages.push({ ...message, at: now().toISOString() });
}

/** Tells a user in the app's list of notifications; a clinic has none */
export function notify(
  { state, now }: Clock,
  userId: string | null,
  given: Pick<Notification, 'kind' | 'title' | 'text'> & Partial<Notification>,
): void {
  if (userId === null) return;
  state.notifications.push({
    id: newId(state, 'NotificationType'),
    userId,
    metadata: null,
    isSeen: false,
    createdAt: now().toISOString(),
    ...given,
  });
}
