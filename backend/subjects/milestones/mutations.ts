/*
 * Stores what a family says about milestones: status, day, note, files and the reason for taking
 * an answer back. The mutations first get the child through ownChild and the milestone through
 * knownMilestone, so a refusal there comes before any change. Status and day are written by
 * recordStatus, which checks both before it touches the state. answerOf finds the record of child
 * and milestone or begins one, and the callers change that record in place; its id is also what
 * uploads are attached to.
 */
import { daysOf } from '../../content/ageBrackets';
import type { Milestone } from '../../content/milestones/types';
import type { Child, Day } from '../../records/children';
import {
  DetectionMethod,
  isShown,
  answerMeanings,
  MilestoneStatus,
  TimeframeWindow,
  type MilestoneAnswer,
} from '../../records/milestones';
import { FileKind, type Upload } from '../../records/uploads';
import { dayOfAge, latestDay } from '../ages';
import { ownChild, signedInUser, type Context, type Resolvers } from '../context';
import { createTargets, knownMemory, uploadId, type FileDescription } from '../uploads';
import { knownMilestone, mediaOf, newAnswer } from './milestone';
import { standingWith } from './standings';

/**
 * fileBehaviours belongs to fileUploadData by position. When it comes without files, it reports
 * that files announced earlier have arrived.
 */
interface AnswerInput {
  behaviours?: string[];
  childId: string;
  behaviourStatus?: number | null;
  checkedDate?: Day | null;
  uncheckingText?: string;
  checkedOffByMistake?: boolean;
  uncheckMilestone?: boolean;
  fileUploadData?: FileDescription[];
  fileBehaviours?: { id?: string }[];
  uploadId?: string | null;
}

interface OfMilestone {
  childId: string;
  behaviourId: string;
}

export const milestoneMutations: Resolvers = {
  Mutation: {
    addBehaviourResponse(_, { input }: { input: AnswerInput }, context) {
      const child = ownChild(input.childId, context);
      // All ids are looked up before anything is written, so one unknown id refuses the whole
      // request.
      const chosen = (input.behaviours ?? []).map(id => knownMilestone(id, context));
      if (chosen.length === 0) throw new Error('Please choose a milestone.');
      const files = input.fileUploadData ?? [];
      // A file without a milestone of its own goes to the first one chosen. The owner may also be
      // a milestone that isn't among the chosen; it then gets files but no status.
      const owners = files.map((_file, i) => {
        const id = input.fileBehaviours?.[i]?.id;
        return id ? knownMilestone(id, context) : chosen[0];
      });
      for (const milestone of chosen) {
        // without a status a new file leaves things as they are, and a tick means that the milestone is reached
        const { status: former } = standingWith(milestone, child, context);
        // Not a tick if files are announced, or if arrived files are reported for a milestone
        // whose answer is already shown. Reporting files for a milestone without such an answer
        // does count as one, so it ends up as "frequently". A behaviourStatus that is given wins
        // over all this.
        const isTick = files.length === 0 && !(input.fileBehaviours?.length && isShown({ status: former }));
        const status = input.behaviourStatus ?? (isTick ? MilestoneStatus.frequently : former);
        // Must come before the other changes to the answer: a bad status or day throws here. The
        // checks don't depend on the milestone, so a bad day already stops the loop at the first
        // one.
        recordStatus(milestone, child, status, input.checkedDate ?? null, context);
        const answer = answerOf(milestone, child, context);
        if (input.uncheckMilestone) answer.unchecking = reason(input);
        // a single file is posted before its answer, which then stands for the confirmation
        if (files.length === 0 && input.fileBehaviours?.length) confirmFiles(answer, context);
        if (input.uploadId) addMemory(input.uploadId, answer, context);
      }
      // One call per file, because each may belong to another answer. The targets keep the order
      // of the files, by which the sender can match them.
      const targets = files.flatMap((file, i) =>
        createTargets([file], { id: answerOf(owners[i], child, context).id, childId: child.id }, context),
      );
      const { showRatingPopup, ratingPopupShown } = signedInUser(context);
      return {
        behaviourResponse: { id: `BehaviourResponseType-${child.id}`, child },
        fileUploadData: targets,
        showRatingPopup,
        ratingPopupShown,
      };
    },

    addBehaviourDetailNote(_, { input }: { input: OfMilestone & { note?: string } }, context) {
      const child = ownChild(input.childId, context);
      const answer = answerOf(knownMilestone(input.behaviourId, context), child, context);
      // A missing note clears the old one. The status and its date stay as they are.
      answer.note = input.note ?? '';
      answer.updatedAt = context.now().toISOString();
      return { success: true };
    },

    /** Without a video's id all files of the milestone go */
    deleteChildMilestoneVideo(
      _,
      { input }: { input: { childId: string; milestoneId: string; videoId?: string } },
      context,
    ) {
      const { state } = context;
      const child = ownChild(input.childId, context);
      const answer = answerOf(knownMilestone(input.milestoneId, context), child, context);
      // Covers files that belong to the answer and memories that are only linked to it through
      // answerIds.
      const isMeant = ({ id, ownerId, answerIds }: Upload) =>
        [ownerId, ...(answerIds ?? [])].includes(answer.id) && (!input.videoId || id === uploadId(input.videoId));
      // Collected before the links are cut, since a memory without its link would no longer match.
      const chosen = state.uploads.filter(isMeant);
      if (input.videoId && chosen.length === 0) throw new Error('We couldn’t find this video.');
      // a memory only leaves the milestone
      for (const upload of chosen) upload.answerIds = upload.answerIds?.filter(id => id !== answer.id);
      // Only files owned by this answer are deleted. A memory has another owner, so it passes the
      // first test and stays in the state.
      state.uploads = state.uploads.filter(upload => upload.ownerId !== answer.id || !chosen.includes(upload));
      return { success: true };
    },

    getChildBehaviourMedia(_, { input }: { input: OfMilestone & { isUpload?: boolean; fileExt?: string } }, context) {
      const child = ownChild(input.childId, context);
      // Begins a record even if the milestone was never answered, because a new upload needs the
      // id of an answer as its owner.
      const answer = answerOf(knownMilestone(input.behaviourId, context), child, context);
      if (input.isUpload) {
        // only videos come with their kind of file
        const file = input.fileExt
          ? { kind: FileKind.video, fileExt: input.fileExt }
          : { kind: FileKind.picture, fileExt: 'jpeg' };
        const [target] = createTargets([file], { id: answer.id, childId: child.id }, context);
        // Sent as JSON text with single quotes in place of double ones: {"a":1} would go out as
        // {'a':1}. A reader has to expect that form.
        return { behaviourResponse: JSON.stringify(target.upload_url).replaceAll('"', "'") };
      }
      // Without any media the fields below stay undefined; no error is raised.
      const newest = mediaOf(answer, context).at(-1);
      return {
        behaviourResponse: newest?.file_url,
        behaviourResponseThumbnailLarge: newest?.video_thumbnail,
        behaviourResponseThumbnailMed: newest?.video_thumbnail,
        behaviourResponseThumbnailSmall: newest?.video_thumbnail,
      };
    },

    uncheckingMilestones(
      _,
      { input }: { input: OfMilestone & Pick<AnswerInput, 'uncheckingText' | 'checkedOffByMistake'> },
      context,
    ) {
      const child = ownChild(input.childId, context);
      const milestone = knownMilestone(input.behaviourId, context);
      // "Not yet" has no date, so this also clears the day and instant of the former answer.
      recordStatus(milestone, child, MilestoneStatus.notYet, null, context);
      const answer = answerOf(milestone, child, context);
      // The reason is stored and read back in one step, so the reply shows just what was saved,
      // defaults included.
      const { text, isMistake } = (answer.unchecking = reason(input));
      return {
        milestoneDetails: {
          id: `UncheckedMilestonesType-${answer.id}`,
          behaviour: milestone,
          child,
          uncheckingText: text,
          checkedOffByMistake: isMistake,
        },
      };
    },

    /** The day on which a milestone was reached, or only whether that was early, in time or late */
    reactAddMilestoneTimeframe(
      _,
      { input }: { input: OfMilestone & { timeframe?: number; timeframeDate?: Day } },
      context,
    ) {
      const child = ownChild(input.childId, context);
      const milestone = knownMilestone(input.behaviourId, context);
      // A date that is given wins over the timeframe. With neither, the middle of the typical
      // range is taken.
      const day = input.timeframeDate ?? dayInWindow(milestone, input.timeframe, child, context.now());
      recordStatus(milestone, child, MilestoneStatus.frequently, day, context);
      return { behaviour: milestone };
    },
  },
};

/** The answer to a milestone, begun if there is none */
function answerOf(milestone: Milestone, child: Child, context: Context): MilestoneAnswer {
  // Gives the stored record itself, not a copy, which is why callers can simply assign to it.
  // Looking first also keeps a child from getting two records for one milestone.
  const existing = standingWith(milestone, child, context).answer;
  if (existing) return existing;
  return newAnswer(context.state, {
    childId: child.id,
    milestoneId: milestone.id,
    userId: signedInUser(context).id,
    updatedAt: context.now().toISOString(),
  });
}

/**
 * Callers rely on this to leave nothing behind when it refuses, so the checks have to stay above
 * answerOf, which may add a record.
 */
function recordStatus(milestone: Milestone, child: Child, status: number, day: Day | null, context: Context): void {
  const now = context.now();
  // Today in UTC, whatever the family's time zone; the instant kept further down makes up for that
  // when the day is read.
  const today = now.toISOString().slice(0, 10);
  if (!isKnown(status)) throw new Error('We couldn’t find this answer.');
  // Days are compared as text, which works because YYYY-MM-DD sorts by time. The day of birth
  // itself is allowed.
  if (day && day < child.dob) throw new Error('The date can’t be before the date of birth.');
  if (day && day > latestDay(now)) throw new Error('The date can’t be in the future.');

  // Has to be read before the status is overwritten, or no answer would ever count as new.
  const isNewStatus = standingWith(milestone, child, context).status !== status;
  const answer = answerOf(milestone, child, context);
  answer.status = status;
  answer.userId = signedInUser(context).id;
  answer.updatedAt = now.toISOString();
  // Three cases: an answer that isn't shown loses its date and instant together; a given day or a
  // new status sets them; the same status without a day leaves them alone. The last one lets a
  // file be added without moving the date.
  if (!isShown(answer)) {
    Object.assign(answer, { checkedDate: null, checkedAt: null });
  } else if (day ?? isNewStatus) {
    answer.checkedDate = day ?? today;
    // a new answer of today is one given now; a day picked in the calendar is that day everywhere
    answer.checkedAt = isNewStatus && answer.checkedDate === today ? now.toISOString() : null;
  }
  // Set once, with the first new status, and only if nothing else was recorded; a method already
  // there is kept.
  if (isNewStatus && answer.detectionMethod === DetectionMethod.none) {
    answer.detectionMethod = DetectionMethod.manual;
  }
}

/**
 * A status is known if it has a meaning in the table, so a new kind of answer needs an entry there
 * before it can be stored.
 */
function isKnown(status: number): status is MilestoneStatus {
  return status in answerMeanings;
}

function reason({ uncheckingText, checkedOffByMistake }: Partial<AnswerInput>) {
  return { text: uncheckingText ?? '', isMistake: checkedOffByMistake ?? false };
}

function addMemory(given: string, { id, childId }: MilestoneAnswer, context: Context): void {
  const memory = knownMemory(given, childId, context);
  // A memory that the answer owns already needs no link. For others the set prevents a second link
  // when the same memory is sent again, and copes with a memory that has none yet.
  if (memory.ownerId !== id) memory.answerIds = [...new Set(memory.answerIds).add(id)];
}

function confirmFiles(answer: MilestoneAnswer, { state }: Context): void {
  for (const upload of state.uploads) {
    // Only uploads that have their file are confirmed. One that was announced but hasn't arrived
    // stays open for a later call.
    if (upload.ownerId === answer.id && upload.file) upload.isConfirmed = true;
  }
}

/**
 * For a typical range of 12 to 18 months, early gives 10.8 months, delayed 19.8, and anything
 * else, also no window at all, the middle at 15.
 */
function dayInWindow({ typical: [from, to] }: Milestone, window: number | undefined, child: Child, now: Date): Day {
  const months = new Map<number | undefined, number>([
    [TimeframeWindow.early, from * 0.9],
    [TimeframeWindow.delayed, to * 1.1],
  ]);
  const day = dayOfAge(child, daysOf(months.get(window) ?? (from + to) / 2));
  const today = now.toISOString().slice(0, 10);
  // A young child may not have reached that age yet, and recordStatus refuses days in the future,
  // so the result stops at today.
  return day < today ? day : today;
}
