import type { GraphQLTaggedNode } from 'relay-runtime';

import inviteCaregiverMutation, {
  type APIsInviteCaregiversMutation,
} from '@/caregivers/operations/__generated__/APIsInviteCaregiversMutation.graphql';
import type { Child } from '@/common/types';
import { inviteShare, type VillagerKind } from '@/components/invite/inviteShare';
import { showAlert } from '@/platform/alert';
import { sendMutation } from '@/services/GraphqlClient';
import { requestTexts } from '@/services/requestTexts';
import type { LoaderKind } from '@/store/useLoader';
import { usePress } from '@/store/usePress';

type Options = {
  loader?: LoaderKind;
  /** The home sends the same under a name of its own. */
  mutation?: GraphQLTaggedNode;
};

/** Has the service make an invitation to a child's care circle, and lets the parent pass on its link. */
export function useInviteByLink(
  { id: childId, firstName }: Partial<Child>,
  { loader, mutation = inviteCaregiverMutation }: Options = {},
) {
  return usePress(
    async (kind: VillagerKind) => {
      const input = { childId, kind, isScreeningAllowed: true };
      const { data, failure } = await sendMutation<APIsInviteCaregiversMutation>(mutation, input);
      const link = data?.reactInviteCaregiver?.link;
      if (link) void inviteShare(firstName ?? '', link, kind);
      else showAlert('Error', failure?.message ?? requestTexts.unusable);
    },
    { loader },
  );
}
