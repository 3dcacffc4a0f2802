import type { GraphQLTaggedNode } from 'relay-runtime';

import inviteCaregiverMutation, {
  type APIsInviteCaregiversMutation,
} from '@/caregivers/operations/__generated__/APIsInviteCaregiversMutation.graphql';
import { inviteShare, type VillagerKind } from '@/components/invite/inviteShare';
import { showAlert } from '@/platform/alert';
import { sendMutation } from '@/services/GraphqlClient';
import { requestTexts } from '@/services/requestTexts';
import { useStoreState } from '@/store/hooks';
import type { LoaderKind } from '@/store/useLoader';
import { usePress } from '@/store/usePress';

type Options = {
  loader?: LoaderKind;
  /** The home sends the same under a name of its own. */
  mutation?: GraphQLTaggedNode;
};

/** Gives the way to invite somebody to the selected child's care circle, by a link that the parent passes on. */
export function useInviteCaregiver({ loader, mutation = inviteCaregiverMutation }: Options = {}) {
  const { id: childId, firstName } = useStoreState(state => state.child);

  const { press } = usePress(
    async (kind: VillagerKind) => {
      const input = { childId, kind, isScreeningAllowed: true };
      const { data, failure } = await sendMutation<APIsInviteCaregiversMutation>(mutation, input);
      const link = data?.reactInviteCaregiver?.link;
      if (link) void inviteShare(firstName ?? '', link, kind);
      else showAlert('Error', failure?.message ?? requestTexts.unusable);
    },
    { loader },
  );
  return press;
}
