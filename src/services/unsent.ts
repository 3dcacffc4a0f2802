import { showAlert } from '@/platform/alert';
import { askYesNo } from '@/platform/askYesNo';
import { forgetFiles } from '@/platform/forgetFiles';
import { storage } from '@/platform/storage';

const holders = new Set<() => boolean>();

/**
 * For what a parent has recorded and only the app's memory holds: while `isHolding` answers true, a log-out asks first.
 * What lies on the phone needs no announcement, only a key with "unsent" in it.
 */
export function announceUnsent(isHolding: () => boolean): void {
  holders.add(isHolding);
}

const fileHolders = new Set<() => boolean>();

/** The same for photos and videos. Their parent also hears of it when the app is closed too soon. */
export function announceUnsentFiles(isHolding: () => boolean): void {
  announceUnsent(isHolding);
  fileHolders.add(isHolding);
}

export async function hasUnsent(): Promise<boolean> {
  return [...holders].some(isHolding => isHolding()) || (await storage.unsentKeys().catch(() => [])).length > 0;
}

const question = {
  title: 'Not everything is sent yet',
  message:
    'Something that you have recorded is still only on this phone, and logging out deletes it. ' +
    'Stay logged in to send it when you have a connection.',
  no: 'Stay',
  yes: 'Log Out',
  isDestructive: true,
  isPublic: true,
};

/** To be asked before every log-out that a parent chooses. Resolves with whether nothing holds it back. */
export async function mayLogOut(): Promise<boolean> {
  return !(await hasUnsent()) || askYesNo(question);
}

/**
 * What a session that ended has left here waits for the same parent: of anybody else's, nothing may be sent or seen.
 * Nobody owns what a request has still written after a log-out.
 */
export async function claimUnsent(userId: string): Promise<void> {
  try {
    const owner = await storage.getItem('owner');
    if (owner !== userId) {
      await forgetFiles();
      await storage.multiRemove(await storage.unsentKeys());
    }
    await storage.setItem('owner', userId);
  } catch (error) {
    console.error(error);
  }
}

/** Nobody knows whether the app comes back from the background: if it doesn't, the next start finds this mark. */
export async function markUnsentFiles(isLeaving: boolean): Promise<void> {
  const isAtRisk = isLeaving && [...fileHolders].some(isHolding => isHolding());
  await (isAtRisk ? storage.setItem('unsentFiles', 'true') : storage.removeItem('unsentFiles')).catch(console.error);
}

export async function tellLostFiles(): Promise<void> {
  if (!(await storage.getItem('unsentFiles').catch(() => null))) return;
  await markUnsentFiles(false);
  showAlert(
    'Please check your last photos and videos',
    'Some were still on their way when the app was closed or you were signed out. Add them again if they are missing.',
  );
}
