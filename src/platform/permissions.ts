import type { PermissionResponse } from 'expo';
import { Linking } from 'react-native';

import { isIos } from '@/platform/system';

/** "denied" can be asked for again, "blocked" only changed in the settings; "limited" is a choice of photos. */
export type PermissionStatus = 'granted' | 'limited' | 'blocked' | 'denied' | 'unavailable';
export type PermissionKind = 'photoLibrary' | 'camera' | 'microphone' | 'notifications';
export type Permissions<Kind extends PermissionKind> = Record<Kind, PermissionStatus>;

type Answer = PermissionResponse & { accessPrivileges?: string; ios?: { status: number } };
const PROVISIONAL = 3;

function statusOf(answer: Answer): PermissionStatus {
  if (answer.accessPrivileges === 'limited') return 'limited';
  if (answer.granted || answer.ios?.status === PROVISIONAL) return 'granted';
  return answer.canAskAgain ? 'denied' : 'blocked';
}

async function ask(kind: PermissionKind, isRequest: boolean): Promise<PermissionStatus> {
  if (kind === 'notifications') {
    const { getPermissionsAsync, requestPermissionsAsync } = await import('expo-notifications');
    return statusOf(await (isRequest ? requestPermissionsAsync() : getPermissionsAsync()));
  }
  const picker = await import('expo-image-picker');
  if (kind === 'camera') {
    return statusOf(await (isRequest ? picker.requestCameraPermissionsAsync() : picker.getCameraPermissionsAsync()));
  }
  // Android's own photo picker needs no permission, and the system's camera asks for the microphone itself.
  if (kind === 'microphone' || !isIos) return 'granted';
  return statusOf(
    await (isRequest ? picker.requestMediaLibraryPermissionsAsync() : picker.getMediaLibraryPermissionsAsync()),
  );
}

/** One after the other, as the system shows one question at a time. */
async function askAll<Kind extends PermissionKind>(kinds: readonly Kind[], isRequest: boolean) {
  const answers: Partial<Permissions<Kind>> = {};
  for (const kind of kinds) answers[kind] = await ask(kind, isRequest);
  return answers as Permissions<Kind>;
}

/** Reads without asking the user. */
export function readPermissions<Kind extends PermissionKind>(kinds: readonly Kind[]): Promise<Permissions<Kind>> {
  return askAll(kinds, false);
}

export function requestPermissions<Kind extends PermissionKind>(kinds: readonly Kind[]): Promise<Permissions<Kind>> {
  return askAll(kinds, true);
}

/** The app's own page in the system settings. */
export function openAppSettings(): Promise<void> {
  return Linking.openSettings().catch(() => undefined);
}

/** The system's picker for the photos that the app may see. */
export async function openLimitedSelection(): Promise<void> {
  const { presentPermissionsPicker } = await import('expo-media-library');
  await presentPermissionsPicker();
}
