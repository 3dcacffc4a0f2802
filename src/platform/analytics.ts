/*
 * Sends events, identities and profiles to the vendor through one function that adds token, user
 * and time. Calls made before the start are dropped, not kept for later, though an id given by
 * then still goes with what is sent afterwards.
 */
import { tellVendor } from '@/platform/vendor';

export type EventProperties = Record<string, string | number | boolean | null | undefined>;

/** Product analytics. Until it is started it sends nothing; starting it again changes nothing. */
export function createAnalytics(token: string) {
  let isStarted = false;
  let userId: string | undefined;

  function send(kind: 'event' | 'identify' | 'profile', content: Record<string, unknown>) {
    if (isStarted) tellVendor('analytics', { token, kind, userId, time: Date.now(), ...content });
  }

  return {
    start() {
      isStarted = true;
    },
    track(name: string, properties: EventProperties = {}) {
      send('event', { name, properties });
    },
    identify(id: string) {
      // Set before sending, as send reads the id from here and not from its content.
      userId = id;
      send('identify', {});
    },
    forgetUser() {
      userId = undefined;
    },
    setProfile(properties: EventProperties) {
      send('profile', { properties });
    },
  };
}
