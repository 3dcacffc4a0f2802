import removeCaregiverMutation, {
  type APIsRemoveCaregiverMutation,
} from '@/caregivers/operations/__generated__/APIsRemoveCaregiverMutation.graphql';
import toggleArchiveMutation, {
  type APIsToggleArchiveMutation,
} from '@/caregivers/operations/__generated__/APIsToggleArchiveMutation.graphql';
import { sendMutation } from '@/services/GraphqlClient';
import { type Failure, failureOf } from '@/services/outcome';
import { sendDeletion } from '@/services/sendDeletion';
import { type CaregiverEntry, fetchCaregivers } from '@/store/fetchCaregivers';

type Caregiver = { childId: string; id: string };

const readEntry = async ({ childId, id }: Caregiver): Promise<CaregiverEntry | undefined> =>
  (await fetchCaregivers(childId)).find(({ villager_id }) => villager_id === id);

/**
 * Archives a caregiver or brings them back. The service only turns it round, and another parent may have been faster,
 * or an earlier try whose answer got lost: sent blindly, it would let in again who was shut out.
 */
export async function setActive(caregiver: Caregiver, isActive: boolean): Promise<Failure | undefined> {
  try {
    const now = await readEntry(caregiver);
    if (!now || now.is_active === isActive) return undefined;
    const { failure } = await sendMutation<APIsToggleArchiveMutation>(toggleArchiveMutation, { id: caregiver.id });
    return failure;
  } catch (error) {
    return failureOf(error);
  }
}

export async function removeCaregiver(caregiver: Caregiver): Promise<Failure | undefined> {
  const { failure } = await sendDeletion(
    () => sendMutation<APIsRemoveCaregiverMutation>(removeCaregiverMutation, { villagerId: caregiver.id }),
    async () => (await readEntry(caregiver)) !== undefined,
  );
  return failure;
}
