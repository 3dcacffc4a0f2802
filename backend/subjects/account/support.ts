/*
 * Turns help messages and feature requests of signed-in users into e-mails to one support address,
 * with the user's own address in the subject. An empty text is refused before anything is sent. A
 * help message may also describe files, and the answer then carries what createTargets returns for
 * them.
 */
import { newId } from '../../records/state';
import { signedInUser, type Resolvers } from '../context';
import { send } from '../messages';
import { createTargets, type FileDescription } from '../uploads';

interface HelpInput {
  questionHelp?: string;
  problemType?: number;
  deviceModel?: string;
  softwareVersion?: string;
  fileUploadData?: FileDescription[];
}

const support = { by: 'email', to: 'support@rarerodud.example' } as const;

/** What parents write to the people behind the app */
export const supportMessages: Resolvers = {
  Mutation: {
    userHelp(_, { input }: { input: HelpInput }, context) {
      const user = signedInUser(context);
      if (!input.questionHelp) throw new Error('Please write a message.');
      const subject = `A message of kind ${input.problemType} from ${user.email}`;
      // Missing parts are dropped twice: without a model and a version the device is an empty
      // string, which the next line leaves out together with its blank line.
      const device = [input.deviceModel, input.softwareVersion].filter(Boolean).join(', ');
      const text = [input.questionHelp, device].filter(Boolean).join('\n\n');
      send({ ...support, subject, text }, context);
      const files = createTargets(input.fileUploadData, { id: newId(context.state, 'UserHelp') }, context);
      return { user, files };
    },

    featureRequest(_, { input }: { input: { request?: string } }, context) {
      const user = signedInUser(context);
      if (!input.request) throw new Error('Please write a request.');
      send({ ...support, subject: `A feature request from ${user.email}`, text: input.request }, context);
      return { user };
    },
  },
};
