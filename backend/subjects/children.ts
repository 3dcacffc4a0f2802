/*
 * Resolvers for the profiles of children: creating, updating and archiving them, and the fields
 * worked out on request. Both creating and updating build a complete record in changed, which
 * validates it before anything in the state is touched. Who may see a child is decided by ties,
 * not by the child's record, so a new child is stored together with a parent's tie. Relation, kind
 * and archived state come from the requesting user's tie, and two caregivers can therefore get
 * different values for the same child.
 */
import { autismWindows, developmentWindows, type Window } from '../content/screenings/windows';
import { CaregiverKind } from '../records/caregivers';
import type { Child, Day } from '../records/children';
import { newId } from '../records/state';
import { FileKind } from '../records/uploads';
import { ageInDays, dayOfAge, isPremature, latestDay } from './ages';
import { newTie, parentedChild } from './caregivers/ties';
import { ownChild, ownTie, signedInUser, tieTo, type Context, type Resolvers } from './context';
import { isPastMilestones } from './milestones/standings';
import { createTargets, fileAddress, storedUploads, type FileDescription } from './uploads';

interface ChildInput {
  firstName?: string;
  lastName?: string;
  gender?: number;
  dob?: Day;
  races?: number;
  relation?: number;
  birthPrematureWeek?: number;
  weight?: number;
  isLowBirthWeight?: boolean;
  isParentsAsd?: boolean;
  parentAsdRelation?: number;
  siblingAsdRelation?: number;
  zipcode?: string;
  hasFile?: boolean;
  fileUploadData?: FileDescription[];
}

interface ChildUpdate extends ChildInput {
  id: string;
  isDobUpdated?: boolean;
  daycareInvitationId?: string;
}

export const children: Resolvers = {
  Query: {
    child: (_, { id }: { id: string }, context) => ownChild(id, context),

    children(_, __, context) {
      const user = signedInUser(context);
      // Children the user has archived remain in the answer, marked by isArchived; only an
      // inactive tie takes a child out of it.
      const ties = context.state.ties.filter(tie => tie.userId === user.id && tie.isActive);
      return context.state.children.filter(child => ties.some(tie => tie.childId === child.id));
    },
  },

  Mutation: {
    createChild(_, { input }: { input: ChildInput }, context) {
      const { state } = context;
      const user = signedInUser(context);
      if (!input.dob) throw new Error('Please enter the date of birth.');
      // Throws on invalid input before an id is assigned or anything is stored, so a refused child
      // leaves no trace.
      const child = changed(blankChild(input.dob, context), input, context);
      child.id = newId(state, 'ChildType');
      state.children.push(child);
      const relation = input.relation ?? null;
      // Without this tie the creator couldn't open the new child, as ownChild looks for one.
      // Whoever creates a child becomes its parent in the circle, whatever relation is given.
      newTie(state, { childId: child.id, userId: user.id, kind: CaregiverKind.parent, relation });
      return { child, fileUploadData: createTargets(input.fileUploadData, ownerOfPicture(child), context) };
    },

    updateChild(_, { input }: { input: ChildUpdate }, context) {
      const { state } = context;
      const child = parentedChild(input.id, context, 'the child’s profile');
      // Has to be read before the assignment below, which overwrites the date on this same object.
      const formerDob = child.dob;
      // The new record is complete and valid before it is copied, so an error leaves the old one
      // untouched. Copying into the existing object keeps it in its place in state.children.
      Object.assign(child, changed(child, input, context));
      // Both conditions count: the flag with an unchanged date deletes nothing, and a changed date
      // without the flag is saved while the recorded answers stay.
      if (input.isDobUpdated && child.dob !== formerDob) {
        // the app has warned that what was recorded for the former age is lost
        const isOthers = ({ childId }: { childId: string }) => childId !== child.id;
        // Goes by child and not by author, so the answers of all caregivers are removed, as are
        // the assessments and interviews below.
        state.milestoneAnswers = state.milestoneAnswers.filter(isOthers);
        state.assessments = state.assessments.filter(isOthers);
        state.interviews = state.interviews.filter(isOthers);
      }
      const tie = tieTo(child.id, context);
      // The relation belongs to the user's own tie, so other caregivers keep theirs.
      tie.relation = input.relation ?? tie.relation;
      // Only an explicit false removes pictures; a missing value leaves them. This runs before
      // createTargets, so new files in the same request come after the clearing.
      if (input.hasFile === false) {
        child.picture = null;
        state.uploads = state.uploads.filter(upload => upload.ownerId !== child.id);
      }
      const invitation = state.invitations.find(({ id }) => id === input.daycareInvitationId);
      // The invitation has to be about this child, or an id from another family could have its
      // flag cleared. Once cleared, it leaves pendingDaycareInvitations.
      if (invitation?.childId === child.id) invitation.asksForDetails = false;
      return { child, fileUploadData: createTargets(input.fileUploadData, ownerOfPicture(child), context) };
    },

    archiveChild(_, { input }: { input: { childId: string; archive?: boolean } }, context) {
      const villager = tieTo(input.childId, context);
      // Archives the child for this caregiver alone. The tie stays active, so access remains, and
      // a missing archive means true.
      villager.isChildArchived = input.archive ?? true;
      return { villager };
    },
  },

  ChildType: {
    // Uses ownTie and not tieTo, so that reading a field neither throws without a tie nor updates
    // lastUsed.
    relation: (child: Child, _, context) => ownTie(child.id, context)?.relation ?? null,
    kind: (child: Child, _, context) => ownTie(child.id, context)?.kind ?? null,
    isArchived: (child: Child, _, context) => ownTie(child.id, context)?.isChildArchived ?? false,
    isBirthPremature: isPremature,
    isSiblingAsd: (child: Child) => child.siblingAsdRelation,
    isMilestoneActive: (child: Child, _, { now }) => !isPastMilestones(child, now()),
    hasFile: (child: Child, _, context) => pictures(child, context).length > 0,
    multimediaUrls: (child: Child, _, context) => pictures(child, context),
    uploadChildPicUrl: pictureAddress,
    listChildPicUrl: pictureAddress,
    listChildThumbnailSmallUrl: pictureAddress,
    listChildThumbnailMedUrl: pictureAddress,
    listChildThumbnailLargeUrl: pictureAddress,
    firstAssessmentDate: firstScreenings('from'),
    endDateFirstAssessment: firstScreenings('to'),
    // Leaves out archived ties and those still waiting for their link to be followed. The user's
    // own tie is included.
    villagers: (child: Child, _, { state }) => ({
      edges: state.ties
        .filter(tie => tie.childId === child.id && tie.isActive && !tie.invitationId)
        .map(node => ({ node })),
    }),
  },
};

/** A first screening is announced until it can be taken; from then on the word is "None" */
function firstScreenings(end: 'from' | 'to') {
  return (child: Child, _: unknown, { now }: Context) => {
    // Both ends depend on the start of the first window. If it ran from day 100 to day 200, a
    // child of 99 days would get both dates, and one of 100 days "None" for both, although the
    // window is still open.
    const day = ([first]: Window[]) => (ageInDays(child, now()) < first.from ? dayOfAge(child, first[end]) : 'None');
    return { mchat: day(autismWindows), swyc: day(developmentWindows) };
  };
}

/**
 * A starting point for changed, not a valid record: the empty name would be refused there. Week 40
 * is the highest that changed accepts, so a child without a given week passes.
 */
function blankChild(dob: Day, context: Context): Child {
  return {
    id: '',
    firstName: '',
    lastName: '',
    dob,
    gender: 0,
    races: null,
    weight: null,
    isLowBirthWeight: null,
    birthPrematureWeek: 40,
    isParentsAsd: null,
    parentAsdRelation: null,
    siblingAsdRelation: null,
    zipcode: null,
    picture: null,
    createdAt: context.now().toISOString(),
    updatedAt: '',
  };
}

/** The record with what the input gives; members that are not given stay as they are */
function changed(child: Child, input: ChildInput, context: Context): Child {
  // Null counts as not given, so a value once set can't be emptied by sending null; 0 and false do
  // replace it.
  const next: Child = {
    ...child,
    firstName: (input.firstName ?? child.firstName).trim(),
    lastName: (input.lastName ?? child.lastName).trim(),
    dob: input.dob ?? child.dob,
    gender: input.gender ?? child.gender,
    races: input.races ?? child.races,
    weight: input.weight ?? child.weight,
    isLowBirthWeight: input.isLowBirthWeight ?? child.isLowBirthWeight,
    birthPrematureWeek: input.birthPrematureWeek ?? child.birthPrematureWeek,
    isParentsAsd: input.isParentsAsd ?? child.isParentsAsd,
    parentAsdRelation: input.parentAsdRelation ?? child.parentAsdRelation,
    siblingAsdRelation: input.siblingAsdRelation ?? child.siblingAsdRelation,
    zipcode: input.zipcode ?? child.zipcode,
    updatedAt: context.now().toISOString(),
  };
  // Checked after trimming, so a name of spaces is refused as well. The last name may be empty.
  if (!next.firstName) throw new Error("Please enter the child's name.");
  if (next.dob > latestDay(context.now())) throw new Error('The date of birth can’t be in the future.');
  // Both limits are allowed: 20 and 40 pass, 19 and 41 don't.
  if (next.birthPrematureWeek < 20 || next.birthPrematureWeek > 40) {
    throw new Error('The week of birth must be between 20 and 40.');
  }
  // Null means that no weight was stated, and zero passes.
  if (next.weight !== null && next.weight < 0) throw new Error('The weight can’t be negative.');
  return next;
}

function ownerOfPicture(child: Child) {
  // The child is itself the owner of its pictures, which is why updateChild can find them by
  // ownerId.
  return { id: child.id, childId: child.id };
}

/** The newest comes first: it is the one that the app shows */
function pictures(child: Child, context: Context) {
  const uploaded = storedUploads(child.id, context).reverse();
  // The picture on the record counts only while there are no uploads. It has no upload id, so the
  // entry borrows the child's.
  if (uploaded.length === 0 && child.picture) {
    return [{ id: child.id, url: context.address + child.picture, file_kind: FileKind.picture }];
  }
  return uploaded.map(upload => ({
    id: upload.id,
    url: fileAddress(upload, context),
    file_kind: upload.kind,
  }));
}

function pictureAddress(child: Child, _: unknown, context: Context): string | null {
  // The fields for the list and each thumbnail size share this function, so they give the same
  // address, or null without a picture.
  return pictures(child, context)[0]?.url ?? null;
}
