import { reloadAppAsync } from 'expo';
import * as Application from 'expo-application';
import * as Device from 'expo-device';
import { getCalendars } from 'expo-localization';
import { BackHandler, Linking, Platform } from 'react-native';

import { isOpenable } from '@/platform/address';

export const isIos = Platform.OS === 'ios';
/** Also true in a browser, where Android's way holds. */
export const isAndroid = !isIos;

export type MapLink = `geo:${string}` | `maps:${string}`;
export type DeviceInfo = { model: string; systemVersion: string; appVersion: string };

/** Up to iOS 16, an address with a blank in it is none. */
const withoutBlanks = (url: string) => url.trim().replace(/\s+/g, /^tel:/i.test(url.trim()) ? '' : '%20');

/** Hands an address to the app that the system knows for it; rejects when it can't or mustn't be opened. */
export async function openSystemLink(url: string): Promise<void> {
  if (!isOpenable(url)) throw new Error("Couldn't open the url.");
  await Linking.openURL(withoutBlanks(url));
}

/** An address that the app itself has made for the phone's map. */
export async function openMap(link: MapLink): Promise<void> {
  await Linking.openURL(link);
}

/** Whether the navigator follows links by itself. */
export const areLinksFollowed = true as boolean;

/** Links that reach the app while it runs. */
export function listenToLinks(onLink: (url: string) => void): () => void {
  const subscription = Linking.addEventListener('url', ({ url }) => onLink(url));
  return () => subscription.remove();
}

/** The link that started the app. */
export function initialLink(): Promise<string | null> {
  return Linking.getInitialURL();
}

/** iOS lets no app end itself: there it starts afresh. */
export function closeApp(): void {
  if (isIos) reloadAppAsync('closed by the user').catch(() => undefined);
  else BackHandler.exitApp();
}

export function deviceInfo(): DeviceInfo {
  return {
    model: Device.modelName ?? 'unknown',
    systemVersion: Device.osVersion ?? String(Platform.Version),
    appVersion: Application.nativeApplicationVersion ?? 'unknown',
  };
}

/** The zone's name as in "America/New_York". */
export function timeZone(): string {
  return getCalendars()[0]?.timeZone ?? 'UTC';
}
