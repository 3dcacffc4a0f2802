import { config } from '@/common/config';
import { tellVendor } from '@/platform/vendor';

/*
 * Records the way through the app: names of screens and events, no pictures and no texts of the screen.
 */
let isStarted = false;

function record(content: Record<string, unknown>) {
  if (isStarted) {
    tellVendor('session-recording', { key: config.sessionRecordingKey, time: Date.now(), ...content });
  }
}

export function startSessionRecording(): void {
  if (isStarted) return;
  isStarted = true;
  record({ kind: 'start' });
}

export function nameScreen(name: string): void {
  record({ kind: 'screen', name });
}

export function recordSessionEvent(name: string, properties: Record<string, unknown> = {}): void {
  record({ kind: 'event', name, properties });
}

export function setRecordedUser(property: string, value: string): void {
  record({ kind: 'user', [property]: value });
}
