/*
 * Sets up the four pages of the care circle on top of `CaregiverPage`, each with its title, the
 * kinds it lists and its ways to invite. Parents, daycare and family are invited by link through
 * `useInvite`, whose function takes the kind of the new caregiver. Clinics are invited through a
 * form in a sheet instead, so that page alone keeps state.
 */
import { useState } from 'react';

import { CaregiverPage } from '@/caregivers/circle/CaregiverPage';
import { Enums } from '@/common/Enums';
import { ButtonPrimary } from '@/components/button/ButtonPrimary';
import { useInviteByLink } from '@/components/invite/useInviteByLink';
import { lazyScreen } from '@/components/navigation/lazyScreen';
import { QMActionSheet } from '@/components/sheet/QMActionSheet';
import { useStoreState } from '@/store/hooks';

/**
 * The import runs on demand, so opening these pages doesn't load the reports feature until the
 * form is needed.
 */
const InviteClinic = lazyScreen(() => import('@/reports/screens').then(m => m.InviteClinic));

const { PARENT, PHYSICIAN, DAYCARE, NANNY, FAMILY } = Enums.VillagerKind;

/**
 * Binds the invitation to the child selected at the moment and returns just the press handler; a
 * change of child in the store renders the page again with a new one.
 */
function useInvite() {
  const child = useStoreState(state => state.child);
  return useInviteByLink(child, { loader: 'progress' }).press;
}

export function Parent() {
  const invite = useInvite();
  return (
    <CaregiverPage title="Parents/Guardians" recordedName="Caregivers - Parents Guardians" kinds={[PARENT]} isParent>
      <ButtonPrimary text="Invite Parent/Guardian" allowBtnShadow={false} onPress={() => invite(PARENT)} />
    </CaregiverPage>
  );
}

/**
 * The form gets the same `close` as the sheet around it, so finishing and dismissing end in the
 * same state. The sheet sits among the children of the page and is separate from the one that
 * manages caregivers.
 */
export function Physician() {
  const [isInviting, setInviting] = useState(false);
  const close = () => setInviting(false);
  return (
    <CaregiverPage title="Primary care" recordedName="Caregivers - Primary Care" kinds={[PHYSICIAN]} isPhysician>
      <ButtonPrimary text="Invite Clinician" allowBtnShadow={false} onPress={() => setInviting(true)} />
      <QMActionSheet open={isInviting} onClose={close} accessibilityLabel="Add Clinic">
        <InviteClinic onClose={close} />
      </QMActionSheet>
    </CaregiverPage>
  );
}

/**
 * Two kinds share this page, so it loads the whole circle and filters it. Each button passes its
 * own kind, which is how a daycare and a nanny stay distinct although they are listed together.
 */
export function Daycare() {
  const invite = useInvite();
  return (
    <CaregiverPage title="Daycare / Nanny" recordedName="Caregivers - Daycare Nanny" kinds={[DAYCARE, NANNY]} isDaycare>
      <ButtonPrimary text="Invite Daycare" allowBtnShadow={false} onPress={() => invite(DAYCARE)} />
      <ButtonPrimary text="Invite Nanny" hasOutline onPress={() => invite(NANNY)} />
    </CaregiverPage>
  );
}

/**
 * The kind given to `invite` is the one the page lists.
 */
export function Family() {
  const invite = useInvite();
  return (
    <CaregiverPage title="Family & Friends" recordedName="Caregivers - Family & Friends" kinds={[FAMILY]} isFamily>
      <ButtonPrimary text="Invite Family & Friends" allowBtnShadow={false} onPress={() => invite(FAMILY)} />
    </CaregiverPage>
  );
}
