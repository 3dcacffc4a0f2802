import { askYesNo } from '@/platform/askYesNo';
import { forgetFiles } from '@/platform/forgetFiles';
import { storage } from '@/platform/storage';
import type { StorageKey } from '@/platform/storageKeys';

const holders = new Set<() => boolean>();

/**
 * For what a parent has recorded and only the app's memory holds: while `isHolding` answers true, a log-out asks first.
 * What lies on the phone needs no announcement, only a key with "unsent" in it.
 */
export function announceUnsent(isHolding: () => boolean): void {
  holders.add(isHolding);
}

export async function hasUnsent(): Promise<boolean> {
  return [...holders].some(isHolding => isHolding()) || (await storage.unsentKeys().catch(() => [])).length > 0;
}

const question = {
  title: 'Not everything has been sent yet',
  message:
    'Something you wrote or recorded is still only on this phone, and logging out deletes it. ' +
    'Stay logged in to finish it, or to send it when you’re back online.',
  no: 'Stay',
  yes: 'Log Out',
  isDestructive: true,
  isPublic: true,
};

/** To be asked before every log-out that a parent chooses. Resolves with whether nothing holds it back. */
export async function mayLogOut(): Promise<boolean> {
  return !(await hasUnsent()) || askYesNo(question);
}

/** Also there after a log-out that the end of the app has cut short. The next parent's home would open with them. */
const shownAtStart: StorageKey[] = ['child', 'allChild', 'lastHome', 'onBoardingScreen'];

/**
 * What a session that ended has left here waits for the same parent: of anybody else's, nothing may be sent or seen.
 * Nobody owns what a request has still written after a log-out.
 */
export async function claimUnsent(userId: string): Promise<void> {
  try {
    const owner = await storage.getItem('owner');
    if (owner !== userId) {
      await forgetFiles();
      await storage.multiRemove([...shownAtStart, ...(await storage.unsentKeys())]);
    }
    await storage.setItem('owner', userId);
  } catch (error) {
    console.error(error);
  }
}
