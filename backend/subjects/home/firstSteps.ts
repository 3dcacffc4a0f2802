import { scenePath } from '../../content/scenes';
import { CaregiverKind } from '../../records/caregivers';
import { ownChild, type Context, type Resolvers } from '../context';

interface Step {
  type: number;
  title: string;
  description: string;
  duration: string;
  frequency?: string;
  image: string;
  videoDescription?: string;
  videoButton?: string;
  isDone(childId: string, context: Context): boolean;
}

const steps: Step[] = [
  {
    type: 1,
    title: 'Check the first milestones',
    description: 'See what your child can do already.',
    duration: '3 min',
    frequency: 'Weekly',
    image: scenePath('movement', 'footprints'),
    isDone: (childId, { state }) => state.milestoneAnswers.some(answer => answer.childId === childId),
  },
  {
    type: 2,
    title: 'Play the first activity',
    description: 'A few minutes that help your child grow.',
    duration: '5 min',
    frequency: 'Daily',
    image: scenePath('cognitive', 'teddy-bear', 'soccer-ball'),
    videoDescription:
      'Each activity takes a few minutes and what you have at home. Keep those that your child likes, and come back to them.',
    videoButton: 'Find an activity',
    isDone: (childId, { state }) => state.activityTries.some(known => known.childId === childId && known.isDone),
  },
  {
    type: 3,
    title: 'Write down a moment',
    description: 'Small moments are soon forgotten.',
    duration: '5 min',
    frequency: 'Weekly',
    image: scenePath('warm', 'notebook-with-decorative-cover', 'pencil'),
    videoDescription:
      'A line is enough, and a photo or a video makes it come alive. Mark what your doctor should read.',
    videoButton: 'Write the first entry',
    isDone: (childId, { state }) => state.journal.some(entry => entry.childId === childId),
  },
  {
    type: 4,
    title: 'Invite your family',
    description: 'Grandparents like to see how it goes.',
    duration: '1 min',
    image: scenePath('social', 'people-hugging', 'speech-balloon'),
    videoDescription:
      'Next to your child’s picture, at the top of the home, you find the way to invite people to the care circle.',
    isDone: (childId, context) => isShared(childId, context, ({ kind }) => kind !== CaregiverKind.physician),
  },
  {
    type: 5,
    title: 'Invite your pediatrician',
    description: 'The next check-up begins before you get there.',
    duration: '1 min',
    image: scenePath('care', 'stethoscope', 'hospital'),
    videoDescription:
      'Under “Caregivers” on the home you invite your clinic. It sees what you record, until you end it, and you talk about what matters.',
    isDone: (childId, context) => isShared(childId, context, ({ kind }) => kind === CaregiverKind.physician),
  },
];

/** What a new family is invited to do first, until they have done most of it and let it go */
export const firstSteps: Resolvers = {
  Query: {
    getStarted(_, { childId }: { childId: string }, context) {
      const { id } = ownChild(childId, context);
      if (context.state.getStartedDismissed.some(({ childId: dismissed }) => dismissed === id)) return [];
      return steps.map((step, index) => ({ ...step, id: `GetStartedQueryType-${index + 1}` }));
    },
  },

  Mutation: {
    getStartedDismissed(_, { input }: { input: { childId: string } }, context) {
      context.state.getStartedDismissed.push({ childId: ownChild(input.childId, context).id });
      return { dismissGetStarted: true };
    },
  },

  GetStartedQueryType: {
    image: ({ image }: Step, _, { address }) => address + image,
    video: ({ videoDescription }: Step, _, { address }) =>
      videoDescription ? `${address}/clips/teddy-kicks-ball.mp4` : null,
    isChecked: ({ isDone }: Step, { childId }, context) => isDone(ownChild(childId, context).id, context),
    completedPercentage: (_, { childId }, context) => shareDone(childId, context),
    dismiss: (_, { childId }, context) => shareDone(childId, context) >= DISMISSABLE_FROM,
  },
};

const DISMISSABLE_FROM = 60;

function shareDone(childId: string, context: Context): number {
  const { id } = ownChild(childId, context);
  return Math.round((100 * steps.filter(({ isDone }) => isDone(id, context)).length) / steps.length);
}

function isShared(childId: string, { state, user }: Context, isMeant: (tie: { kind: number }) => boolean): boolean {
  return state.ties.some(tie => tie.childId === childId && tie.isActive && tie.userId !== user?.id && isMeant(tie));
}
