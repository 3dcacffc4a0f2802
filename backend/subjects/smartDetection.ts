/*
 * Hands out the video prompt of the week and takes in videos that a family sends for a child. The
 * upload mutation creates targets under an owner id made by smartDetectionOwner, and the count
 * finds the confirmed uploads again by that same id. Both the total and the processing figure come
 * from that one count.
 */
import { DAY_MS } from './ages';
import { ownChild, type Resolvers } from './context';
import { createTargets, type FileDescription } from './uploads';

const WEEK_MS = 7 * DAY_MS;
const Proe = { play: 0, relationships: 1, observe: 2, experience: 3 } as const;

/** One a week, in turn */
const prompts = [
  {
    theme: 'Reaching out',
    title: 'A toy just out of reach',
    proe: Proe.play,
    prompt: 'Lay a favorite toy a little too far away and film how your child gets to it.',
  },
  {
    theme: 'Back and forth',
    title: 'A chat at the table',
    proe: Proe.relationships,
    prompt: 'Say something, wait for an answer of any kind, and answer back. Film two minutes of it.',
  },
  {
    theme: 'On the move',
    title: 'From one side of the room to the other',
    proe: Proe.observe,
    prompt: 'Sit down across the room, call your child, and film the way to you.',
  },
  {
    theme: 'Small things',
    title: 'Picking up snacks',
    proe: Proe.experience,
    prompt: 'Put a few soft snacks on a plate and film the hands from close by.',
  },
];

export const smartDetection: Resolvers = {
  Query: {
    getVideoPrompt(_, { childId }: { childId: string }, context) {
      // The returned child is not used, since the prompt depends on the date alone.
      ownChild(childId, context);
      // Weeks are counted from 1 January 1970, a Thursday, so the prompt changes at midnight UTC
      // on Thursdays. Week 2941 gives 2941 % 4 = 1, the second prompt, with the id
      // VideoPromptType-2.
      const index = Math.floor(context.now().getTime() / WEEK_MS) % prompts.length;
      return { id: `VideoPromptType-${index + 1}`, ...prompts[index] };
    },

    /** Nothing is detected here: a video that has arrived stays in processing */
    superAnnotateVideoCount(_, { childId }: { childId: string }, context) {
      const owner = smartDetectionOwner(ownChild(childId, context).id);
      // A target that was asked for but not confirmed is left out.
      const count = context.state.uploads.filter(({ ownerId, isConfirmed }) => ownerId === owner && isConfirmed).length;
      return { total_videos_count: count, processing_videos_count: count, show_review_button: false };
    },
  },

  Mutation: {
    superAnnotateVideoUploadMutation(_, { input }: { input: VideoInput }, context) {
      const { id } = ownChild(input.childId, context);
      const owner = { id: smartDetectionOwner(id), childId: id };
      return { fileUploadData: createTargets(input.fileUploadData, owner, context) };
    },
  },
};

interface VideoInput {
  childId: string;
  fileUploadData?: FileDescription[];
}

/**
 * The prefix keeps these videos apart from uploads filed under the plain child id.
 */
export function smartDetectionOwner(childId: string): string {
  return `SmartDetection-${childId}`;
}
