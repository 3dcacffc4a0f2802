/*
 * Answers what parents can do after a screening: find a centre by zip code, ask for a summary
 * file, or ask caregivers to fill in a screening of their own. The resolvers check access to the
 * child first and then tell people through `notify` and `send`. The file isn't built here: the
 * notification carries only its address, and the content is put together when that is opened.
 */
import { eisCenters } from '../../content/eisCenters';
import { NotificationKind } from '../../records/notifications';
import { ownChild, signedInUser, type Resolvers } from '../context';
import { notify, send } from '../messages';
import { ownAssessment, screenedChild } from './access';
import { reportPath } from './reportFiles';

interface DaycareInput {
  childId: string;
  assessmentId?: string;
  villagers?: string[];
}

/** Who can help after a screening, and what parents ask of them */
export const referrals: Resolvers = {
  Query: {
    eiscenters(_, { childId, zipcode }: { childId: string; zipcode?: string }, context) {
      ownChild(childId, context);
      return eisCenters.filter(({ zipcodes }) => zipcodes.includes(zipcode ?? ''));
    },
  },

  Mutation: {
    /** Ready at once, where a real service takes a while */
    requestForClinicalHistory(_, { input }: { input: { childId: string } }, context) {
      const { id, firstName } = screenedChild(input.childId, context);
      notify(context, signedInUser(context).id, {
        kind: NotificationKind.clinicalHistory,
        title: 'Clinical history',
        text: `The summary for ${firstName} is ready.`,
        metadata: context.address + reportPath('history', id),
      });
      return { success: true };
    },

    reactRequestDaycare(_, { input }: { input: DaycareInput }, context) {
      const child = screenedChild(input.childId, context);
      // Called only for its check, which throws if the assessment isn't open to this user; the
      // request goes on without the record.
      if (input.assessmentId) ownAssessment(input.assessmentId, context);
      // All ids are resolved before the first message goes out, so one that belongs to another
      // child's circle stops the request with nobody notified.
      const ties = (input.villagers ?? []).map(id => {
        const tie = context.state.ties.find(other => other.id === id && other.childId === child.id);
        if (!tie) throw new Error('This caregiver is not in the care circle.');
        return tie;
      });
      if (ties.length === 0) throw new Error('Please choose who to ask.');
      const { firstName } = signedInUser(context);
      const text = `${firstName} has asked you to complete a screening for ${child.firstName}.`;
      for (const { userId } of ties) {
        notify(context, userId, { kind: NotificationKind.requestDaycare, title: 'A screening', text });
        const user = context.state.users.find(({ id }) => id === userId);
        // The notification needs just the user id, but the email needs the address from the user's
        // record.
        if (user) send({ by: 'email', to: user.email, subject: 'A screening', text }, context);
      }
      return { requestedDaycare: { id: `RequestDaycareType-${child.id}`, child, requestedBy: signedInUser(context) } };
    },
  },
};
