import type { SentMessage } from '../records/notifications';
import type { Context } from './context';

/** Nothing leaves the machine: GET /control/messages shows what would have been sent */
export function send(message: Omit<SentMessage, 'at'>, context: Context): void {
  context.state.messages.push({ ...message, at: context.now().toISOString() });
}
