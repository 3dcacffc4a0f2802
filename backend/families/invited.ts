import { CaregiverKind } from '../records/caregivers';
import { newUser } from '../subjects/account/users';
import { followInvitation, inviteByLink } from '../subjects/caregivers/invite';
import type { Family } from './family';
import { sample } from './sample';

const account = { email: 'ruth.adler@example.com', password: 'tea-at-four' };

/** The sample family's neighbor has followed an invitation and hasn't said yet who she is to the child */
export const invited: Family = (state, now) => {
  const accounts = sample(state, now);
  const ruth = newUser(state, { ...account, firstName: 'Ruth', lastName: 'Adler' });
  const clock = { state, now: () => now };
  const { code } = inviteByLink(clock, {
    childId: state.children[0].id,
    kind: CaregiverKind.family,
    isScreeningAllowed: true,
    senderId: state.users[0].id,
  });
  followInvitation(clock, code, ruth);
  return [account, ...accounts];
};
