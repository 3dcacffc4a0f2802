import { useState } from 'react';

import { CaregiverPage } from '@/caregivers/circle/CaregiverPage';
import { Enums } from '@/common/Enums';
import { ButtonPrimary } from '@/components/ButtonPrimary';
import { useInviteCaregiver } from '@/components/invite/useInviteCaregiver';
import { QMActionSheet } from '@/components/QMActionSheet';
import { InviteClinic } from '@/reports/InviteClinic';

const { PARENT, PHYSICIAN, DAYCARE, NANNY, FAMILY } = Enums.VillagerKind;

export function Parent() {
  const invite = useInviteCaregiver({ loader: 'progress' });
  return (
    <CaregiverPage title="Parents/Guardians" recordedName="Caregivers - Parents Guardians" kinds={[PARENT]} isParent>
      <ButtonPrimary text="Invite Parent/Guardian" allowBtnShadow={false} onPress={() => invite(PARENT)} />
    </CaregiverPage>
  );
}

export function Physician() {
  const [isInviting, setInviting] = useState(false);
  const close = () => setInviting(false);
  return (
    <CaregiverPage title="Primary care" recordedName="Caregivers - Primary Care" kinds={[PHYSICIAN]} isPhysician>
      <ButtonPrimary text="Invite Clinician" allowBtnShadow={false} onPress={() => setInviting(true)} />
      <QMActionSheet open={isInviting} onClose={close}>
        <InviteClinic onClose={close} />
      </QMActionSheet>
    </CaregiverPage>
  );
}

export function Daycare() {
  const invite = useInviteCaregiver({ loader: 'progress' });
  return (
    <CaregiverPage title="Daycare / Nanny" recordedName="Caregivers - Daycare Nanny" kinds={[DAYCARE, NANNY]} isDaycare>
      <ButtonPrimary text="Invite Daycare" allowBtnShadow={false} onPress={() => invite(DAYCARE)} />
      <ButtonPrimary text="Invite Nanny" hasOutline onPress={() => invite(NANNY)} />
    </CaregiverPage>
  );
}

export function Family() {
  const invite = useInviteCaregiver({ loader: 'progress' });
  return (
    <CaregiverPage title="Family & Friends" recordedName="Caregivers - Family & Friends" kinds={[FAMILY]} isFamily>
      <ButtonPrimary text="Invite Family & Friends" allowBtnShadow={false} onPress={() => invite(FAMILY)} />
    </CaregiverPage>
  );
}
