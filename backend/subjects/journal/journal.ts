/*
 * Serves the journal of a child: a paged list that mixes entries with filmed milestones, the
 * details of one entry, and the mutations that write, change and delete. Entries are looked up
 * through knownEntry or filtered with mayRead, so sensitive ones stay with their writer. Creating
 * and updating both end in change, which copies the given members and answers with upload targets;
 * the files themselves aren't part of these calls. The listing tags each post with a type name,
 * and the field resolvers for the two types then work out media, child and writer from the
 * records.
 */
import type { Day } from '../../records/children';
import type { JournalEntry } from '../../records/journal';
import { isShown, type MilestoneAnswer } from '../../records/milestones';
import { NotificationKind } from '../../records/notifications';
import { latestDay } from '../ages';
import { ownChild, signedInUser, type Context, type Resolvers } from '../context';
import { tellParents } from '../messages';
import { checkedDay, findMilestone } from '../milestones/milestone';
import { createTargets, knownMemory, storedUploads, uploadId, type FileDescription } from '../uploads';
import { knownEntry, mayRead, mediaOfEntry, mediumOf, newEntry, removeEntry, type Medium } from './entries';

/**
 * Posts per page, entries and milestones counted together.
 */
const PAGE = 20;

interface Listing {
  childId: string;
  startDate?: Day | null;
  endDate?: Day | null;
  pageNum: number;
  timezone?: string | null;
}

/**
 * Serves creating and updating alike. Only updating reads id and behaviours, and a member left out
 * means no change.
 */
interface EntryInput {
  id?: string;
  childId: string;
  description?: string;
  date?: Day;
  isSensitive?: boolean;
  isReviewWithPhysician?: boolean;
  behaviours?: string[];
  fileUploadData?: FileDescription[];
  uploadId?: string[];
}

export const journal: Resolvers = {
  Query: {
    /** Entries and the milestones that were filmed together, the latest day first */
    journalBehaviourUnionListing2(_, { childId, startDate, endDate, pageNum, timezone }: Listing, context) {
      // Called for its check alone; the filters below use the id as given.
      ownChild(childId, context);
      const entries = context.state.journal.filter(entry => entry.childId === childId && mayRead(entry, context));
      // A milestone gets into the journal only with at least one stored file, so answers without a
      // picture or video stay out.
      const milestones = context.state.milestoneAnswers.filter(
        answer => answer.childId === childId && isShown(answer) && storedUploads(answer.id, context).length > 0,
      );
      // Both kinds get the same two keys, day and at, so they can be filtered and sorted as one
      // list.
      const posts = [
        ...entries.map(entry => ({ ...entry, __typename: 'JournalType', day: entry.date, at: entry.createdAt })),
        ...milestones.map(answer => ({
          ...answer,
          __typename: 'BehaviourDetailType',
          day: checkedDay(answer, timezone) ?? '',
          at: answer.updatedAt,
        })),
      ];
      // Days are compared as text, which works because year, month and day stand in that order.
      // Both bounds are inclusive, and a milestone without a day, marked by the empty string,
      // drops out. Within a day the later timestamp comes first. Page numbers start at 1: page 2
      // takes the indexes 20 to 39, and a page after the end is empty.
      return posts
        .filter(({ day }) => day && (!startDate || day >= startDate) && (!endDate || day <= endDate))
        .sort((a, b) => b.day.localeCompare(a.day) || b.at.localeCompare(a.at))
        .slice((pageNum - 1) * PAGE, pageNum * PAGE);
    },

    journalDetailQuery(_, { journalId }: { journalId: string }, context) {
      const entry = knownEntry(journalId, context);
      const media = mediaOfEntry(entry, context);
      return {
        id: entry.id,
        date: longDay(entry.date),
        description: entry.description,
        has_file: media.length > 0,
        multimedia_urls: media.map(asJson),
        behaviours: entry.essentials.map(({ id, text }) => {
          // Files of an essential are filed under the essential's own id, apart from those of the
          // entry. The first one also fills the single members file_kind and url, which are null
          // without files.
          const own = storedUploads(id, context).map(upload => mediumOf(upload, context));
          const [first] = own;
          return {
            id,
            text,
            has_file: own.length > 0,
            file_kind: first?.kind ?? null,
            url: first?.fileUrl ?? null,
            multimedia_urls: own.map(asJson),
          };
        }),
        is_sensitive: entry.isSensitive,
        is_review_with_physician: entry.isReviewWithPhysician,
      };
    },
  },

  Mutation: {
    createJournal(_, { input }: { input: EntryInput }, context) {
      ownChild(input.childId, context);
      // The date is checked before newEntry stores anything, so a refused date leaves no entry
      // behind.
      const date = acceptedDay(input.date, context);
      const createdAt = context.now().toISOString();
      const userId = signedInUser(context).id;
      const entry = newEntry(context.state, { childId: input.childId, userId, date, createdAt });
      const answer = change(entry, input, context);
      // This has to come after change, which sets isSensitive. Asked earlier, it would find the
      // default false, and the parents would hear of an entry they may not read.
      if (!entry.isSensitive) {
        tellParents(context, entry, (by, child) => ({
          kind: NotificationKind.caretakerAddedJournal,
          title: `${by} added a moment`,
          text: `There is something new in ${child}’s journal.`,
        }));
      }
      return answer;
    },

    updateJournal(_, { input }: { input: EntryInput }, context) {
      const entry = knownEntry(input.id, context);
      // Without a new date the old one goes through the same check and stays.
      entry.date = acceptedDay(input.date ?? entry.date, context);
      // An essential goes only if a list was given, its id isn't in it and it has files. With
      // essentials A and B that have files, C without, and a list of just A, A and C stay and B
      // goes. An empty list therefore removes all that have files, a missing one none.
      const isKept = ({ id }: { id: string }) =>
        !input.behaviours || input.behaviours.includes(id) || storedUploads(id, context).length === 0;
      entry.essentials = entry.essentials.filter(isKept);
      return change(entry, input, context);
    },

    deleteJournal(_, { input }: { input: { id?: string } }, context) {
      const entry = knownEntry(input.id, context);
      removeEntry(entry, context.state);
      // The entry object outlives its removal from the state, so the answer can still describe it.
      return { journal: entry };
    },

    reactAddJournalMultimedia(
      _,
      { input }: { input: { journalId?: string; fileUploadData?: FileDescription[] } },
      context,
    ) {
      const entry = knownEntry(input.journalId, context);
      // The entry is passed on as the owner of the new files, so it has to exist before files can
      // be added.
      return { journal: entry, fileUploadData: createTargets(input.fileUploadData, entry, context) };
    },

    reactDeleteMultimedia(_, { input }: { input: { mediaIds?: string[] } }, context) {
      const { state } = context;
      const user = signedInUser(context);
      const ids = new Set((input.mediaIds ?? []).map(uploadId));
      // Restricts the change to entries this user may read; scenes and memories of other entries
      // stay untouched.
      const readable = state.journal.filter(entry => mayRead(entry, context));
      // Gathers the ids under which files of these entries can be filed, those of the essentials
      // included.
      const owners = new Set(readable.flatMap(({ id, essentials }) => [id, ...essentials.map(one => one.id)]));
      for (const entry of readable) {
        entry.scenes = entry.scenes.filter(({ id }) => !ids.has(id));
        entry.memories = entry.memories.filter(id => !ids.has(id));
      }
      // A file goes if it was asked for and either belongs to a readable entry or was uploaded by
      // this user. Other ids are passed over without an error, so the answer is a success even if
      // nothing was removed.
      state.uploads = state.uploads.filter(
        ({ id, ownerId, userId }) => !ids.has(id) || !(owners.has(ownerId) || userId === user.id),
      );
      return { success: true };
    },
  },

  JournalType: {
    type: () => 0,
    hasFile: (entry: JournalEntry, _, context) => mediaOfEntry(entry, context).length > 0,
    // The first medium stands for the whole entry, so a scene comes before any upload. The kind
    // and both single addresses use the same first one and therefore fit together; without media
    // they are undefined.
    fileKind: (entry: JournalEntry, _, context) => mediaOfEntry(entry, context)[0]?.kind,
    listJournalFileUrl: (entry: JournalEntry, _, context) => mediaOfEntry(entry, context)[0]?.fileUrl,
    uploadJournalFileUrl: (entry: JournalEntry, _, context) => mediaOfEntry(entry, context)[0]?.fileUrl,
    uploadJournalFileUrls: (entry: JournalEntry, _, context) => mediaOfEntry(entry, context),
    behaviours: () => ({ edges: [] }),
    allBehaviours: () => ({ edges: [] }),
    child: childOf,
    villager: writerOf,
  },

  BehaviourDetailType: {
    // Relies on the day that the listing added to the post; the field does not work it out itself.
    date: ({ day }: { day: Day }) => day,
    behaviour: ({ milestoneId }: MilestoneAnswer, _, context) => findMilestone(milestoneId, context),
    child: childOf,
    villager: writerOf,
    hasFile: (answer: MilestoneAnswer, _, context) => storedUploads(answer.id, context).length > 0,
    fileKind: (answer: MilestoneAnswer, _, context) => storedUploads(answer.id, context)[0]?.kind,
    fileExt: (answer: MilestoneAnswer, _, context) => storedUploads(answer.id, context)[0]?.fileExt,
    behaviourThumbnailsUrls(answer: MilestoneAnswer, _, context) {
      const [first] = storedUploads(answer.id, context);
      // Without a file the result is undefined and not an object with an empty address.
      return first && { file_url: mediumOf(first, context).fileUrl };
    },
    uploadBehaviourFileUrls: (answer: MilestoneAnswer, _, context) =>
      storedUploads(answer.id, context).map(upload => mediumOf(upload, context)),
  },
};

/** What creating and changing have in common; members that are not given stay as they are */
function change(entry: JournalEntry, input: EntryInput, context: Context) {
  // Only null and undefined count as not given, so an empty description clears the text and false
  // takes a mark away.
  entry.description = input.description ?? entry.description;
  entry.isSensitive = input.isSensitive ?? entry.isSensitive;
  entry.isReviewWithPhysician = input.isReviewWithPhysician ?? entry.isReviewWithPhysician;
  // Memories are added to those already there; this path never removes one.
  entry.memories.push(...knownMemories(input.uploadId, entry, context));
  return { journal: entry, fileUploadData: createTargets(input.fileUploadData, entry, context) };
}

/**
 * Looks up each id for this child first and uses the id of what is found, then drops those the
 * entry already has, so sending a memory again with an update doesn't show it twice.
 */
function knownMemories(ids: string[] | undefined, { childId, memories }: JournalEntry, context: Context): string[] {
  return (ids ?? []).map(id => knownMemory(id, childId, context).id).filter(id => !memories.includes(id));
}

/**
 * An empty string is refused like a missing date. The limit is the day that latestDay gives for
 * the current time, and that day itself is still accepted.
 */
function acceptedDay(day: Day | undefined, { now }: Context): Day {
  if (!day) throw new Error('Please choose a date.');
  if (day > latestDay(now())) throw new Error('The date can’t be in the future.');
  return day;
}

const months = ['Jan', 'Feb', 'Mar', 'Apr', 'May', 'Jun', 'Jul', 'Aug', 'Sep', 'Oct', 'Nov', 'Dec'];

/** "2024-03-05" is "05 Mar 2024" */
function longDay(date: Day): string {
  // Works on the text alone, without a Date object, so no time zone can move the day. For
  // "2024-03-05" the month "03" becomes 3 and takes index 2, which is Mar.
  const [year, month, day] = date.split('-');
  return `${day} ${months[Number(month) - 1]} ${year}`;
}

/**
 * Renames the members to the form that the detail query gives out, for the entry's media and those
 * of its essentials alike.
 */
const asJson = ({ id, fileUrl, kind, videoThumbnail }: Medium) => ({
  id,
  url: fileUrl,
  file_kind: kind,
  video_thumbnail: videoThumbnail,
});

/**
 * Shared by both types, since entries and milestone answers both carry a childId; ownChild checks
 * the access again for each post.
 */
function childOf({ childId }: { childId: string }, _: unknown, context: Context) {
  return ownChild(childId, context);
}

/**
 * The writer is given as a tie to the child, not as a user. Inactive ties are found as well, so a
 * caregiver who has left can still be named as long as the tie exists.
 */
function writerOf({ childId, userId }: { childId: string; userId: string }, _: unknown, { state }: Context) {
  return state.ties.find(tie => tie.childId === childId && tie.userId === userId);
}
