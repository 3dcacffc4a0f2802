/*
 * Answers for the phone's permissions in a browser, from one record that reading, requesting and
 * the settings sheet share. A request puts a page dialog for a kind that stands at "denied",
 * writes the answer into the record and at the end reads the result from there. The settings sheet
 * changes the same record, so a later read sees what was switched.
 */
import { setAway } from '@/platform/appState.web';
import { changeBrowserPhone, readBrowserPhone } from '@/platform/browserPhone';
import { showPageDialog } from '@/platform/pageDialog';
import type { PermissionKind, Permissions, PermissionStatus } from '@/platform/permissions';

import { expo } from '../../app.json';

const questions: Record<PermissionKind, string> = {
  photoLibrary: `Allow ${expo.name} to access photos and videos on this device?`,
  camera: `Allow ${expo.name} to take pictures and record video?`,
  microphone: `Allow ${expo.name} to record audio?`,
  notifications: `Allow ${expo.name} to send you notifications?`,
};

const names: Record<PermissionKind, string> = {
  photoLibrary: 'Photos and videos',
  camera: 'Camera',
  microphone: 'Microphone',
  notifications: 'Notifications',
};

export async function readPermissions<Kind extends PermissionKind>(kinds: readonly Kind[]): Promise<Permissions<Kind>> {
  const phone = readBrowserPhone();
  return Object.fromEntries(kinds.map(kind => [kind, phone[kind]])) as Permissions<Kind>;
}

export async function requestPermissions<Kind extends PermissionKind>(
  kinds: readonly Kind[],
): Promise<Permissions<Kind>> {
  for (const kind of kinds) {
    // The record is read afresh for each kind, and the answer awaited before the next question. A
    // kind that is "granted", "limited" or "blocked" is passed over and keeps its status.
    if (readBrowserPhone()[kind] === 'denied') changeBrowserPhone({ [kind]: await ask(kind) });
  }
  return readPermissions(kinds);
}

/** As on a phone, a question that is refused isn't put again; one that is left open is. */
function ask(kind: PermissionKind): Promise<PermissionStatus> {
  // A promise settles once, so a dismissal reported after a press can't change the answer.
  return new Promise(resolve =>
    showPageDialog({
      look: 'alert',
      title: questions[kind],
      buttons: [
        { text: 'Don’t allow', onPress: () => resolve('blocked') },
        { text: 'Allow', onPress: () => resolve('granted') },
      ],
      onDismiss: () => resolve('denied'),
    }),
  );
}

/** Stands in for the app's page in the system settings: a press on a permission turns it on or off. */
export async function openAppSettings(): Promise<void> {
  const kinds = Object.keys(names) as PermissionKind[];
  const phone = readBrowserPhone();
  // "limited" counts as off here, so a press on it leads to "granted".
  const isOn = (kind: PermissionKind) => phone[kind] === 'granted';
  const close = () => setAway(false);
  setAway(true);
  showPageDialog({
    look: 'sheet',
    title: `${expo.name}: app permissions`,
    buttons: [
      ...kinds.map(kind => ({
        text: `${names[kind]}: ${isOn(kind) ? 'on' : 'off'}`,
        onPress: () => {
          changeBrowserPhone({ [kind]: isOn(kind) ? 'blocked' : 'granted' });
          // The labels and isOn hold the record as it was when this sheet opened. A new sheet is
          // needed to show the change and to let the next press turn it back.
          void openAppSettings();
        },
      })),
      { text: 'Done', style: 'cancel', onPress: close },
    ],
    onDismiss: close,
  });
}

/** As on Android, which has no limited access to choose for. */
export async function openLimitedSelection(): Promise<void> {}
