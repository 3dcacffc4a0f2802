/*
 * Records what a family does with an activity: finishing it, rating it, adding files and taking
 * them away. The first three mutations go through knownTry, which finds or creates the child's
 * record for that activity, so the done state, the rating and the files all hang on one record.
 * Deleting goes the other way, from the file to its try and on to the child.
 */
import type { ActivityTry } from '../../records/library';
import { ownChild, type Context, type Resolvers } from '../context';
import { createTargets, uploadId, type FileDescription } from '../uploads';
import { findActivity } from './activities';
import { newTry, tryOf } from './activityTries';

interface TryInput {
  childId: string;
  activityId: string;
  /** how hard it was */
  feedback?: number | null;
  fileUploadData?: FileDescription[] | null;
  /** saved memories, which are sent once more as files of their own */
  uploadId?: FileDescription[] | null;
}

export const activityMutations: Resolvers = {
  Mutation: {
    developmentalActivityDone(_, { input }: { input: TryInput }, context) {
      const known = knownTry(input, context);
      known.isDone = true;
      // Without feedback the earlier rating stays, and a 0 counts as feedback.
      known.rating = input.feedback ?? known.rating;
      return { activity: findActivity(input.activityId), ...targets(known, input, context) };
    },

    uncheckDevActivity(_, { input }: { input: TryInput }, context) {
      // The rating and the files stay on the record.
      knownTry(input, context).isDone = false;
      return { success: true };
    },

    addActivitiesMultimedia(_, { input }: { input: TryInput }, context) {
      // Adding files doesn't mark the activity as done; a record created here starts with isDone
      // false.
      return { activity: findActivity(input.activityId), ...targets(knownTry(input, context), input, context) };
    },

    /** All of them go, or none */
    deleteActivitiesMultimedia(_, { input }: { input: { mediaIds?: string[] } }, context) {
      const { state } = context;
      const ids = (input.mediaIds ?? []).map(uploadId);
      // Every id is checked before the first file goes, so one bad id leaves the uploads
      // untouched. A file that isn't there and one that belongs to something other than a try end
      // in the same error.
      for (const id of ids) {
        const upload = state.uploads.find(known => known.id === id);
        const owner = state.activityTries.find(known => known.id === upload?.ownerId);
        if (!owner) throw new Error('We couldn’t find this video.');
        ownChild(owner.childId, context);
      }
      state.uploads = state.uploads.filter(({ id }) => !ids.includes(id));
      return { success: true };
    },
  },
};

/**
 * Both checks come before newTry, so a refused request leaves no record behind.
 */
function knownTry({ childId, activityId }: TryInput, context: Context): ActivityTry {
  const child = ownChild(childId, context);
  if (!findActivity(activityId)) throw new Error('We couldn’t find this activity.');
  return (
    tryOf(activityId, child.id, context) ??
    newTry(context.state, { childId: child.id, activityId, isDone: false, rating: null })
  );
}

function targets(owner: ActivityTry, { fileUploadData, uploadId: memories }: TryInput, context: Context) {
  return {
    fileUploadData: createTargets(fileUploadData, owner, context),
    memoryUploadData: createTargets(memories, owner, context),
  };
}
