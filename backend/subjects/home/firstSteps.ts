/*
 * Offers five getting-started steps and works out from the shared state which of them a family has
 * done. Each step carries its own isDone test, and the query hands the step objects on as parents,
 * so the field resolvers below can call that test and complete the image path. Progress is the
 * share of steps whose test passes, and it also decides when the list may be dismissed. Once a
 * child is on the dismissed list, the query answers with an empty array.
 */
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
  /**
   * Expects an id that has already been through ownChild; the tests only compare it with the
   * records.
   */
  isDone(childId: string, context: Context): boolean;
}

const steps: Step[] = [
  {
    type: 1,
    title: 'Check the first milestones',
    description: 'See what your child can already do.',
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
      'Each activity takes just a few minutes and things you already have at home. Save the ones your child likes and come back to them.',
    videoButton: 'Find an activity',
    // A try that is recorded but not marked as done doesn't complete this step.
    isDone: (childId, { state }) => state.activityTries.some(known => known.childId === childId && known.isDone),
  },
  {
    type: 3,
    title: 'Write down a moment',
    description: 'Small moments are easy to forget.',
    duration: '5 min',
    frequency: 'Weekly',
    image: scenePath('warm', 'notebook-with-decorative-cover', 'pencil'),
    videoDescription:
      'One line is enough, and a photo or video brings it to life. Mark anything your doctor should read.',
    videoButton: 'Write the first entry',
    isDone: (childId, { state }) => state.journal.some(entry => entry.childId === childId),
  },
  {
    type: 4,
    title: 'Invite your family',
    description: 'Grandparents love to see how things are going.',
    duration: '1 min',
    image: scenePath('social', 'people-hugging', 'speech-balloon'),
    videoDescription:
      'At the top of the home screen, next to your child’s picture, you can invite people to the care circle.',
    // Anyone but a physician counts here, so this step and the next one divide the other
    // caregivers between them without overlap.
    isDone: (childId, context) => isShared(childId, context, ({ kind }) => kind !== CaregiverKind.physician),
  },
  {
    type: 5,
    title: 'Invite your pediatrician',
    description: 'Your next checkup starts before you get there.',
    duration: '1 min',
    image: scenePath('care', 'stethoscope', 'hospital'),
    videoDescription:
      'Under “Caregivers” on the home screen, you can invite your clinic. They’ll see what you record for as long as you like, so you can use the visit to talk about what matters.',
    isDone: (childId, context) => isShared(childId, context, ({ kind }) => kind === CaregiverKind.physician),
  },
];

/** What a new family is invited to do first, until they have done most of it and let it go */
export const firstSteps: Resolvers = {
  Query: {
    getStarted(_, { childId }: { childId: string }, context) {
      const { id } = ownChild(childId, context);
      // Dismissals are kept as objects with a childId, so they are compared by that member; the
      // local name avoids a clash with the argument.
      if (context.state.getStartedDismissed.some(({ childId: dismissed }) => dismissed === id)) return [];
      // The spread takes isDone and the raw image path along, and the resolvers of
      // GetStartedQueryType depend on both. The id follows from the position, so moving a step in
      // the list changes its id.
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
    // The clip is the same for all steps; having a videoDescription is what decides whether a step
    // has a video. The first step has none and gets null.
    video: ({ videoDescription }: Step, _, { address }) =>
      videoDescription ? `${address}/clips/teddy-kicks-ball.mp4` : null,
    // The step comes from the parent, the child from the argument of the field, so the child is
    // checked again here.
    isChecked: ({ isDone }: Step, { childId }, context) => isDone(ownChild(childId, context).id, context),
    completedPercentage: (_, { childId }, context) => shareDone(childId, context),
    // Looks at all steps together, so every card gives the same answer for one child.
    dismiss: (_, { childId }, context) => shareDone(childId, context) >= DISMISSABLE_FROM,
  },
};

/**
 * In percent. With five steps, three done make 60 and are enough, while two make 40 and are not.
 * The constant may stand below the resolvers because they read it only when a request runs.
 */
const DISMISSABLE_FROM = 60;

/**
 * Rounded to a whole number: one step of five gives 20. The division relies on the list of steps
 * not being empty.
 */
function shareDone(childId: string, context: Context): number {
  const { id } = ownChild(childId, context);
  return Math.round((100 * steps.filter(({ isDone }) => isDone(id, context)).length) / steps.length);
}

/**
 * The asker's own tie is left out, as it proves no invitation. The result therefore depends on who
 * asks. Ties that are no longer active don't count, so a step can become open again.
 */
function isShared(childId: string, { state, user }: Context, isMeant: (tie: { kind: number }) => boolean): boolean {
  return state.ties.some(tie => tie.childId === childId && tie.isActive && tie.userId !== user?.id && isMeant(tie));
}
