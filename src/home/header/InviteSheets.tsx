/*
 * Lets the parent choose among five kinds of people to invite. Four choices pass their kind to one
 * shared hook that invites by link, and the clinic opens a second sheet with a form. The owner
 * decides whether the options are open, while the clinic sheet keeps its own state here.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { QuickActionMenu } from '@/assets/Images';
import { Enums } from '@/common/Enums';
import { useInviteByLink } from '@/components/invite/useInviteByLink';
import { lazyScreen } from '@/components/navigation/lazyScreen';
import { OptionsSheet } from '@/components/sheet/OptionsSheet';
import { QMTitledActionSheet } from '@/components/sheet/QMTitledActionSheet';
import inviteCaregiverMutation from '@/home/operations/__generated__/CaregiverAPIsInviteCaregiversMutation.graphql';
import { useStoreState } from '@/store/hooks';

/**
 * Imported on demand, so that the header doesn't pull in the reports screens by itself.
 */
const InviteClinic = lazyScreen(() => import('@/reports/screens').then(m => m.InviteClinic));

const { PARENT, DAYCARE, NANNY, FAMILY } = Enums.VillagerKind;

type Props = { open: boolean; onClose: () => void };

/** Whom to invite to the child's care circle. People get a link that the parent sends; a clinic has a form. */
export function InviteSheets({ open, onClose }: Props) {
  // Kept apart from `open`, or closing the options would take the clinic form with them.
  const [isClinicOpen, setClinicOpen] = useState(false);
  const child = useStoreState(state => state.child);
  // One hook serves all the link invitations; only the kind given to `invite` differs.
  const { press: invite } = useInviteByLink(child, { loader: 'progress', mutation: inviteCaregiverMutation });

  // None of these handlers closes the options; `OptionsSheet` is given `onClose` for that.
  const options = [
    { title: 'Invite Parents/Guardians', Icon: QuickActionMenu.PARENTS, onPress: () => invite(PARENT) },
    { title: 'Invite Daycare', Icon: QuickActionMenu.DAYCARE, onPress: () => invite(DAYCARE) },
    { title: 'Invite Nanny', Icon: QuickActionMenu.STROLLER, onPress: () => invite(NANNY) },
    { title: 'Invite Clinic/Provider', Icon: QuickActionMenu.PROVIDER, onPress: () => setClinicOpen(true) },
    { title: 'Invite Family/Friends', Icon: QuickActionMenu.FAMILY, onPress: () => invite(FAMILY) },
  ];

  return (
    <>
      <QMTitledActionSheet open={open} onClose={onClose} accessibilityLabel="Invite to the care circle">
        <View style={styles.options}>
          <OptionsSheet options={options} onClose={onClose} isSVG />
        </View>
      </QMTitledActionSheet>
      <QMTitledActionSheet open={isClinicOpen} onClose={() => setClinicOpen(false)} accessibilityLabel="Add Clinic">
        <InviteClinic onClose={() => setClinicOpen(false)} />
      </QMTitledActionSheet>
    </>
  );
}

const styles = StyleSheet.create({ options: { paddingBottom: 24 } });
