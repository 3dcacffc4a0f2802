import { storage } from '@/platform/storage';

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

/** What a session that ended has left here waits for the same parent: of anybody else's, nothing may be sent or seen. */
export async function claimUnsent(userId: string): Promise<void> {
  try {
    const owner = await storage.getItem('owner');
    if (owner && owner !== userId) await storage.multiRemove(await storage.unsentKeys());
    await storage.setItem('owner', userId);
  } catch (error) {
    console.error(error);
  }
}
