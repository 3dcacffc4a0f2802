import { CaregiverKind } from '../records/caregivers';
import type { Notification, SentMessage } from '../records/notifications';
import { newId } from '../records/state';
import type { Context } from './context';

type Clock = Pick<Context, 'state' | 'now'>;

/** Nothing leaves the machine: GET /control/messages shows what would have been sent */
export function send(message: Omit<SentMessage, 'at' | 'userId'>, { state, now, user }: Context): void {
  state.messages.push({ ...message, userId: user?.id ?? null, at: now().toISOString() });
}

type News = Pick<Notification, 'kind' | 'title' | 'text'> & Partial<Notification>;

/** Tells a user in the app's list of notifications; a clinic has none */
export function notify({ state, now }: Clock, userId: string | null, given: News): void {
  if (userId === null) return;
  state.notifications.push({
    id: newId(state, 'NotificationType'),
    userId,
    childId: null,
    metadata: null,
    isSeen: false,
    createdAt: now().toISOString(),
    ...given,
  });
}

/** Tells the parents of a child what somebody else has done: `by` is the user's first name */
export function tellParents(
  clock: Clock,
  { childId, userId }: { childId: string; userId: string },
  news: (by: string, child: string) => News,
): void {
  const { ties, users, children } = clock.state;
  const by = users.find(({ id }) => id === userId)!.firstName;
  const child = children.find(({ id }) => id === childId)!.firstName;
  for (const tie of ties) {
    const isTold = tie.childId === childId && tie.kind === CaregiverKind.parent && tie.isActive;
    if (isTold && tie.userId !== userId) notify(clock, tie.userId, { childId, ...news(by, child) });
  }
}
