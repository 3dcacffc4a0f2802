import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { QuickActionMenu } from '@/assets/Images';
import { Enums } from '@/common/Enums';
import { inviteShare, type VillagerKind } from '@/components/invite/inviteShare';
import { OptionsSheet } from '@/components/OptionsSheet';
import { QMTitledActionSheet } from '@/components/QMTitledActionSheet';
import inviteCaregiverMutation, {
  type CaregiverAPIsInviteCaregiversMutation,
} from '@/home/operations/__generated__/CaregiverAPIsInviteCaregiversMutation.graphql';
import { showAlert } from '@/platform/alert';
import { InviteClinic } from '@/reports/InviteClinic';
import { sendMutation } from '@/services/GraphqlClient';
import { useStoreState } from '@/store/hooks';
import { usePress } from '@/store/usePress';

const { PARENT, DAYCARE, NANNY, FAMILY } = Enums.VillagerKind;

type Props = { open: boolean; onClose: () => void };

/** Whom to invite to the child's care circle. People get a link that the parent sends; a clinic has a form. */
export function InviteSheets({ open, onClose }: Props) {
  const [isClinicOpen, setClinicOpen] = useState(false);
  const invite = useInvite();

  const options = [
    { title: 'Invite Parents/Guardians', Icon: QuickActionMenu.PARENTS, onPress: () => invite(PARENT) },
    { title: 'Invite Daycare', Icon: QuickActionMenu.DAYCARE, onPress: () => invite(DAYCARE) },
    { title: 'Invite Nanny', Icon: QuickActionMenu.STROLLER, onPress: () => invite(NANNY) },
    { title: 'Invite Clinic/Provider', Icon: QuickActionMenu.PROVIDER, onPress: () => setClinicOpen(true) },
    { title: 'Invite Family/Friends', Icon: QuickActionMenu.FAMILY, onPress: () => invite(FAMILY) },
  ];

  return (
    <>
      <QMTitledActionSheet open={open} onClose={onClose}>
        <View style={styles.options}>
          <OptionsSheet options={options} onClose={onClose} isSVG />
        </View>
      </QMTitledActionSheet>
      <QMTitledActionSheet open={isClinicOpen} onClose={() => setClinicOpen(false)}>
        <InviteClinic onClose={() => setClinicOpen(false)} />
      </QMTitledActionSheet>
    </>
  );
}

function useInvite() {
  const { id: childId, firstName } = useStoreState(state => state.child);

  const { press } = usePress(
    async (kind: VillagerKind) => {
      const { data, failure } = await sendMutation<CaregiverAPIsInviteCaregiversMutation>(inviteCaregiverMutation, {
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

const styles = StyleSheet.create({ options: { paddingBottom: 24 } });
