import inviteClinicMutation, {
  type APIsInviteClinicMutation,
} from '@/caregivers/operations/__generated__/APIsInviteClinicMutation.graphql';
import type { Child, CurrentUser } from '@/common/types';
import { sendMutation } from '@/services/GraphqlClient';

export const CLINIC_CODE_LENGTH = 6;

type Family = { child: Partial<Child>; currentUser: CurrentUser | null };

/** One of the two is enough, the other is empty. */
type Clinic = { clinicEmail: string; clinicIcode: string };

type Answer = {
  /** Unsent: the service may never have heard of it. */
  outcome: 'accepted' | 'refused' | 'unsent';
  /** What went wrong, if that was told. */
  message?: string;
};

/** Asks a clinic to follow the selected child. */
export async function inviteClinic({ child, currentUser }: Family, clinic: Clinic): Promise<Answer> {
  const { data, failure } = await sendMutation<APIsInviteClinicMutation>(inviteClinicMutation, {
    childId: child.id,
    parentsFirstName: currentUser?.firstName,
    parentsLastName: currentUser?.lastName,
    patientsFirstName: child.firstName,
    patientsLastName: child.lastName,
    dob: child.dob,
    ...clinic,
  });
  if (failure) return { outcome: failure.fromService ? 'refused' : 'unsent', message: failure.message };
  return { outcome: data.inviteClinic?.success === false ? 'refused' : 'accepted' };
}
