/*
 * Words the invitation to a child's care circle and opens the share sheet with it. The kind of
 * villager decides the role that is named and the closing sentence.
 */
import { Enums } from '@/common/Enums';
import type { ValueOf } from '@/common/enums/choices';
import { showAlert } from '@/platform/alert';
import { openShareSheet } from '@/platform/share';

export type VillagerKind = ValueOf<typeof Enums.VillagerKind>;

const { PHYSICIAN, DAYCARE, NANNY } = Enums.VillagerKind;

/**
 * A kind without an entry, like no kind at all, is called a "loved one!".
 */
const roles: Partial<Record<VillagerKind, string>> = {
  [PHYSICIAN]: 'clinician',
  [DAYCARE]: 'caregiver',
  [NANNY]: 'caregiver',
};

export function invitationMessage(firstName: string, kind?: VillagerKind): string {
  const role = (kind && roles[kind]) ?? 'loved one!';
  const closing =
    kind === PHYSICIAN ? 'Stay up-to-date on your patient’s development!' : 'Share memories and see them grow!';
  return `You're invited to my Rarerodud care circle as ${firstName}'s ${role}. ${closing}`;
}

/** Hands the link to whatever way the parent chooses; the service itself writes to nobody. */
export async function inviteShare(firstName: string, link: string, kind?: VillagerKind): Promise<void> {
  // Callers start this without awaiting it, so a failure has to end here in an alert. The `await`
  // is what brings a rejection into the catch.
  try {
    await openShareSheet({ message: invitationMessage(firstName, kind), url: link });
  } catch (error) {
    showAlert((error as Error).message);
  }
}
