import inviteCaregiverMutation, {
  type APIsInviteCaregiversMutation,
} from '@/caregivers/operations/__generated__/APIsInviteCaregiversMutation.graphql';
import { inviteShare, type VillagerKind } from '@/components/invite/inviteShare';
import { showAlert } from '@/platform/alert';
import { sendMutation } from '@/services/GraphqlClient';
import { useStoreState } from '@/store/hooks';
import { usePress } from '@/store/usePress';

/** Gives the way to invite somebody to the selected child's care circle, by a link that the parent passes on. */
export function useInviteCaregiver() {
  const { id: childId, firstName } = useStoreState(state => state.child);

  const { press } = usePress(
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
  return press;
}
