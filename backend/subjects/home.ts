/*
 * Serves a small home screen: one getting-started card, a plan of one or two tasks, a fixed list
 * of clinicians and banners that are null. Whether something is done is not stored but worked out
 * at each request from the milestone answers and uploads in the shared state. Resolvers that get a
 * child id pass it through ownChild first and go on with the child that returns. The two mutations
 * change the state and the signed-in user in place.
 */
import { portraitPath } from '../content/portraits';
import { scenePath } from '../content/scenes';
import { ageInDays } from './ages';
import { ownChild, signedInUser, type Context, type Resolvers } from './context';
import { smartDetectionOwner } from './smartDetection/reviews';

const GetStartedType = { milestone: 1 } as const;
const PlanType = { milestone: 3, smartDetection: 4 } as const;
/**
 * The bound is exclusive: at 1097 days a child still gets the smart detection task, at 1098 no
 * longer.
 */
const SMART_DETECTION_BEFORE_DAY = 1098;

interface PlanItem {
  id: string;
  today_plan_type: number;
  isChecked: boolean;
}

const clinicians = [
  {
    id: 'ClinicianType-1',
    name: 'Dr. Amara Osei',
    designation: 'Developmental pediatrician',
    picture: portraitPath('woman-health-worker-dark'),
    bio: 'Amara has cared for young children and their families for eighteen years. She leads our work on early signs of developmental delay.',
  },
  {
    id: 'ClinicianType-2',
    name: 'Jonas Feld',
    designation: 'Speech and language therapist',
    picture: portraitPath('man-health-worker-light'),
    bio: 'Jonas helps late talkers find their words, mostly by playing on the floor with them. He writes our language activities.',
  },
  {
    id: 'ClinicianType-3',
    name: 'Priya Raman',
    designation: 'Occupational therapist',
    picture: portraitPath('woman-teacher-medium'),
    bio: 'Priya knows what small hands can do at which age, and how a kitchen drawer turns into a week of practice.',
  },
];

/** What the tab bar, the top bar and the home screen ask for first */
export const home: Resolvers = {
  Query: {
    getStarted(_, { childId }: { childId: string }, context) {
      const { id } = ownChild(childId, context);
      // The list holds bare child ids, so a dismissal counts for the child and not just for the
      // person who dismissed the card.
      if (context.state.getStartedDismissed.includes(id)) return [];
      return [
        {
          id: 'GetStartedQueryType-1',
          type: GetStartedType.milestone,
          title: 'Check the first milestones',
          description: 'See what your child can do already.',
          duration: '3 min',
          frequency: 'Weekly',
          image: context.address + scenePath('movement', 'footprints'),
        },
      ];
    },

    getChildTodayPlan(_, { childId, date }: { childId: string; date: string }, context) {
      const child = ownChild(childId, context);
      // The date is matched as the beginning of a stored timestamp, so it has to have the form
      // those timestamps start with.
      const isMilestoneDone = context.state.milestoneAnswers.some(
        answer => answer.childId === child.id && answer.updatedAt.startsWith(date),
      );
      const plan: PlanItem[] = [{ id: 'TodayPlan-1', today_plan_type: PlanType.milestone, isChecked: isMilestoneDone }];
      // The age is taken from the clock and not from the date asked for. Another date changes what
      // is checked, but not which tasks there are.
      if (ageInDays(child, context.now()) < SMART_DETECTION_BEFORE_DAY) {
        // These uploads are filed under the owner id that smartDetectionOwner derives from the
        // child, so comparing with the child's own id would not do.
        const isChecked = context.state.uploads.some(
          ({ ownerId, createdAt }) => ownerId === smartDetectionOwner(child.id) && createdAt.startsWith(date),
        );
        plan.push({ id: 'TodayPlan-2', today_plan_type: PlanType.smartDetection, isChecked });
      }
      return plan;
    },

    clinicians: (_, __, { address }) =>
      clinicians.map(({ picture, ...clinician }) => ({ ...clinician, displayPicture: address + picture })),

    // nothing is announced
    getBanner: () => null,
    getUserprofileBanner: () => null,
    getNewfeatureBanner: () => null,
  },

  Mutation: {
    getStartedDismissed(_, { input }: { input: { childId: string } }, context) {
      context.state.getStartedDismissed.push(ownChild(input.childId, context).id);
      return { dismissGetStarted: true };
    },

    dismissClinicalTeamCard(_, __, context) {
      signedInUser(context).isShowClinicalTeam = false;
      return { success: true };
    },
  },

  GetStartedQueryType: {
    // The child comes from the argument of each field, not from the card, which is why the parent
    // is ignored here and in the next two.
    isChecked: (_, { childId }, context) => hasMilestones(childId, context),
    completedPercentage: (_, { childId }, context) => (hasMilestones(childId, context) ? 100 : 0),
    dismiss: (_, { childId }, context) => hasMilestones(childId, context),
  },
};

/**
 * An answer from any day counts, unlike in the day's plan, so the card goes from 0 straight to 100
 * percent with the first one.
 */
function hasMilestones(childId: string, context: Context): boolean {
  const { id } = ownChild(childId, context);
  return context.state.milestoneAnswers.some(answer => answer.childId === id);
}
