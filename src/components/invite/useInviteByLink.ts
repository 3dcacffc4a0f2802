import inviteCaregiverMutation, {
  type APIsInviteCaregiversMutation,
} from '@/caregivers/operations/__generated__/APIsInviteCaregiversMutation.graphql';
import type { Child } from '@/common/types';
import { inviteShare, type VillagerKind } from '@/components/invite/inviteShare';
import { showAlert } from '@/platform/alert';
import { sendMutation } from '@/services/GraphqlClient';
import { usePress } from '@/store/usePress';

/** Has the service make an invitation to a child's care circle, and lets the parent pass on its link. */
export function useInviteByLink({ id: childId, firstName }: Partial<Child>) {
  return usePress(
    async (kind: VillagerKind) => {
      const { data, failure } = await sendMutation<APIsInviteCaregiversMutation>(inviteCaregiverMutation, {
        childId,
        kind,
        isScreeningAllowed: true,
      });
      if (failure) showAlert('Error', failure.message);
      else void inviteShare(firstName ?? '', data.reactInviteCaregiver?.link ?? '', kind);
    },
    { loader: 'progress' },
  );
}
