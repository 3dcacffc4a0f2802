/*
 * Lists a child's recent videos and handles both ends of an upload. createMemory hands out targets
 * for the files, multipleFileUploadSuccess then sets isConfirmed on the stored uploads, and only
 * confirmed videos show up in getChildMemories.
 */
import { FileKind, type Upload } from '../records/uploads';
import { ageInDays } from './ages';
import { ownChild, signedInUser, type Resolvers } from './context';
import { createTargets, fileAddress, stillAddress, uploadId, type FileDescription } from './uploads';

const RECENT_MEMORIES = 24;
/**
 * The average month, 365.25 / 12. A video added at 100 days gets memory_age 3, as 100 / 30.4375 is
 * about 3.29 and is rounded down.
 */
const DAYS_A_MONTH = 30.4375;

interface MemoryInput {
  childId: string;
  fileUploadData?: FileDescription[];
}

export const media: Resolvers = {
  Query: {
    /** Memories are all stored videos of the child, wherever they were added; the newest come first */
    getChildMemories(_, { childId }: { childId: string }, context) {
      const child = ownChild(childId, context);
      const isMemory = (upload: Upload) =>
        upload.childId === child.id && upload.kind === FileKind.video && upload.isConfirmed;
      // filter returns a new array, so reverse leaves the stored order alone. Cutting after
      // reversing keeps the uploads that stand last in the state.
      const memories = context.state.uploads.filter(isMemory).reverse().slice(0, RECENT_MEMORIES);
      return {
        recent_memories: memories.map(upload => ({
          id: upload.id,
          url: fileAddress(upload, context),
          video_thumbnail: stillAddress(upload, context),
          memory_age: Math.floor(ageInDays(child, new Date(upload.createdAt)) / DAYS_A_MONTH),
        })),
      };
    },
  },

  Mutation: {
    createMemory(_, { input }: { input: MemoryInput }, context) {
      const { id } = ownChild(input.childId, context);
      return {
        fileUploadData: createTargets(input.fileUploadData, { id: `Memories-${id}`, childId: id }, context),
      };
    },

    /** All of them count, or none */
    multipleFileUploadSuccess(_, { input }: { input: { files?: string[] } }, context) {
      const user = signedInUser(context);
      const confirmed = (input.files ?? []).map(file => {
        // An upload of another user counts as not found and ends in the same error as one whose
        // file is absent.
        const upload = context.state.uploads.find(({ id, userId }) => id === uploadId(file) && userId === user.id);
        if (!upload?.file) throw new Error('A file didn’t arrive. Please send it again.');
        return upload;
      });
      // Runs only once each file has passed the check above, so an error leaves no upload half
      // confirmed. An empty list succeeds and changes nothing.
      for (const upload of confirmed) upload.isConfirmed = true;
      return { success: true };
    },
  },
};
