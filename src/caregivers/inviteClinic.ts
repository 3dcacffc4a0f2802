import type { APIsInviteClinicMutation } from '@/caregivers/operations/__generated__/APIsInviteClinicMutation.graphql';
import { inviteClinicMutation } from '@/caregivers/operations/CaregiverOperations';
import type { Child, CurrentUser } from '@/common/types';
import { mutate } from '@/services/GraphqlClient';

export const CLINIC_CODE_LENGTH = 6;

type Family = { child: Partial<Child>; currentUser: CurrentUser | null };

/** One of the two is enough, the other is empty. */
type Clinic = { clinicEmail: string; clinicIcode: string };

type Outcome = {
  /** Unsent: the service may never have heard of it. */
  outcome: 'accepted' | 'refused' | 'unsent';
  /** What went wrong, if that was told. */
  message?: string;
};

/** Asks a clinic to follow the selected child. */
export async function inviteClinic({ child, currentUser }: Family, clinic: Clinic): Promise<Outcome> {
  let result: Outcome = { outcome: 'unsent' };
  await mutate<APIsInviteClinicMutation>({
    mutation: inviteClinicMutation,
    input: {
      childId: child.id,
      parentsFirstName: currentUser?.firstName,
      parentsLastName: currentUser?.lastName,
      patientsFirstName: child.firstName,
      patientsLastName: child.lastName,
      dob: child.dob,
      ...clinic,
    },
    onSuccess: answer => {
      result = { outcome: answer.inviteClinic?.success === false ? 'refused' : 'accepted' };
    },
    onFailure: (message, fromService) => {
      result = { outcome: fromService ? 'refused' : 'unsent', message };
    },
  });
  return result;
}
