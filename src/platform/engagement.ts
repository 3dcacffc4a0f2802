/*
 * Hands profile, log-out and events to the vendor `engagement` as messages told apart by `kind`,
 * while the push channel is created through the notifications module.
 */
import { createPushChannel, type PushChannel } from '@/platform/notifications';
import { tellVendor } from '@/platform/vendor';

/** Android needs a channel for notifications; iOS registers when the push configuration is applied. */
export function preparePush(channel: PushChannel): void {
  // Nobody waits for the channel, and a failure is swallowed here so that it can't become an
  // unhandled rejection.
  createPushChannel(channel).catch(() => undefined);
}

export type EngagementProfile = { Name: string; Identity: string; Email: string; 'MSG-push': boolean };

export function logInToEngagement(profile: EngagementProfile): void {
  tellVendor('engagement', { kind: 'profile', profile });
}

export function logOutOfEngagement(): void {
  tellVendor('engagement', { kind: 'logOut' });
}

export function recordEngagement(name: string, properties: Record<string, unknown> = {}): void {
  tellVendor('engagement', { kind: 'event', name, properties });
}
