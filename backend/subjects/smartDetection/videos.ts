/*
 * Serves the weekly prompt, opens upload targets for new videos and reports how far their
 * processing has come. A video is filed under the owner id from smartDetectionOwner, where
 * reviewsOf picks it up once it is stored and confirmed. The count query calls reviewsOf, so
 * asking for the count can itself move a video out of processing.
 */
import { DAY_MS } from '../ages';
import { ownChild, type Resolvers } from '../context';
import { presentBracket } from '../milestones/standings';
import { createTargets, type FileDescription } from '../uploads';
import { detectionsOf, isToConfirm } from './detections';
import { reviewsOf, reviewsOfBracket, smartDetectionOwner } from './reviews';

const WEEK_MS = 7 * DAY_MS;
const Proe = { play: 0, relationships: 1, observe: 2, experience: 3 } as const;

/** One a week, in turn */
const prompts = [
  {
    theme: 'Reaching out',
    title: 'A toy just out of reach',
    proe: Proe.play,
    prompt: 'Put a favorite toy just out of reach and film how your child gets to it.',
  },
  {
    theme: 'Back and forth',
    title: 'A chat at the table',
    proe: Proe.relationships,
    prompt: 'Say something, wait for any kind of answer, and answer back. Film two minutes of it.',
  },
  {
    theme: 'On the move',
    title: 'From one side of the room to the other',
    proe: Proe.observe,
    prompt: 'Sit down across the room, call your child, and film how they get to you.',
  },
  {
    theme: 'Small things',
    title: 'Picking up snacks',
    proe: Proe.experience,
    prompt: 'Put a few soft snacks on a plate and film their hands up close.',
  },
];

/** The prompt of the week, and the videos that families send in for it */
export const smartVideos: Resolvers = {
  Query: {
    getVideoPrompt(_, { childId }: { childId: string }, context) {
      ownChild(childId, context);
      // Counts whole weeks since 1 January 1970 in UTC. On 20 March 2026 that is week 2933, and
      // 2933 % 4 = 1 gives the second prompt.
      const index = Math.floor(context.now().getTime() / WEEK_MS) % prompts.length;
      return { id: `VideoPromptType-${index + 1}`, ...prompts[index] };
    },

    superAnnotateVideoCount(_, { childId }: { childId: string }, context) {
      const child = ownChild(childId, context);
      const reviews = reviewsOf(child, context);
      // Only videos uploaded in the child's present age bracket can bring up the review button;
      // those from earlier brackets do not.
      const ofPresentAge = reviewsOfBracket(presentBracket(child, context.now()).id, reviews, child, context);
      return {
        total_videos_count: reviews.length,
        processing_videos_count: reviews.filter(({ milestoneIds }) => !milestoneIds).length,
        show_review_button: detectionsOf(ofPresentAge, child, context).some(isToConfirm),
      };
    },
  },

  Mutation: {
    superAnnotateVideoUploadMutation(_, { input }: { input: VideoInput }, context) {
      const { id } = ownChild(input.childId, context);
      // The childId is needed as well as the owner id: newReview copies it, and reviewsOf selects
      // by it.
      const owner = { id: smartDetectionOwner(id), childId: id };
      return { fileUploadData: createTargets(input.fileUploadData, owner, context) };
    },
  },
};

interface VideoInput {
  childId: string;
  fileUploadData?: FileDescription[];
}
