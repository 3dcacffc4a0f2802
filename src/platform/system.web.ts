import { isOpenable, isWebAddress } from '@/platform/address';
import type { DeviceInfo, MapLink } from '@/platform/system';

import { expo } from '../../app.json';

export const isIos = false as boolean;
export const isAndroid = true as boolean;

export async function openSystemLink(url: string): Promise<void> {
  if (!isOpenable(url)) throw new Error("Couldn't open the url.");
  click(url);
}

export async function openMap(link: MapLink): Promise<void> {
  click(link);
}

function click(url: string) {
  const link = document.createElement('a');
  link.href = url;
  link.rel = 'noopener noreferrer';
  if (isWebAddress(url)) link.target = '_blank';
  link.click();
}

/** It would write every screen into the browser's history, past which the back button would lead. */
export const areLinksFollowed = false as boolean;

/** A page gets its address once, when it is opened. */
export function listenToLinks(_onLink: (url: string) => void): () => void {
  return () => undefined;
}

export async function initialLink(): Promise<string | null> {
  return window.location.href;
}

export function closeApp(): void {
  window.location.replace('about:blank');
}

export function deviceInfo(): DeviceInfo {
  return { model: 'Browser', systemVersion: navigator.userAgent, appVersion: expo.version };
}

export function timeZone(): string {
  return Intl.DateTimeFormat().resolvedOptions().timeZone;
}
