/*
 * Defines the posts of the journal and works out what a card shows or shares of them: media, icon,
 * title, spoken name and message. A post is an entry or a reached milestone, told apart by
 * `__typename`; milestones divide further into age essentials and the rest. Upload lists and the
 * older single file are brought into one `Medium` shape, so callers needn't know which one a post
 * has.
 */
import { Timeline } from '@/assets/Images';
import type { PictureSource } from '@/assets/picture';
import { Enums } from '@/common/Enums';
import { fullName } from '@/common/utils/childNames';
import type { APIsjournalBehaviourUnionListingQuery$data } from '@/journal/operations/__generated__/APIsjournalBehaviourUnionListingQuery.graphql';

/**
 * Taken from the generated query type, with the nulls of the list and of its items removed, so the
 * types below follow the query.
 */
type Listed = NonNullable<
  NonNullable<APIsjournalBehaviourUnionListingQuery$data['journalBehaviourUnionListing2']>[number]
>;
export type Entry = Extract<Listed, { __typename: 'JournalType' }>;
export type ReachedMilestone = Extract<Listed, { __typename: 'BehaviourDetailType' }>;

/** What a list of the journal shows as a card. */
export type Post = Entry | ReachedMilestone;

export const isEntry = (post: { __typename?: string }): post is Entry => post.__typename === 'JournalType';

export const isAgeEssential = (post: Post): boolean =>
  !isEntry(post) && post.behaviour?.area === Enums.BehaviourArea.AGE_ESSENTIALS;

/** A photo or video of a post. Older posts have a single one, which stands in the post itself. */
export type Medium = {
  /** Of an upload */
  id?: string | null;
  kind?: number | null;
  url?: string | null;
  /** The file's ending. */
  type?: string | null;
  videoThumbnail?: string | null;
  /**
   * `shareTextOf` chooses its wording for a milestone by this mark on the first medium.
   */
  isUpload: boolean;
};

type Upload = {
  readonly id?: string | null;
  readonly kind?: number | null;
  readonly fileUrl?: string | null;
  readonly fileExt?: string | null;
  readonly videoThumbnail?: string | null;
} | null;

/**
 * A null upload still gives a medium, with its other fields undefined, so positions in the list
 * are kept.
 */
export const mediumOfUpload = (upload: Upload): Medium => ({
  id: upload?.id,
  kind: upload?.kind,
  url: upload?.fileUrl,
  type: upload?.fileExt,
  videoThumbnail: upload?.videoThumbnail,
  isUpload: true,
});

export function mediaOf(post: Post): Medium[] {
  const uploads = isEntry(post) ? post.uploadJournalFileUrls : post.uploadBehaviourFileUrls;
  // An empty list counts as none. The fallback gives one medium even for a post without a file, so
  // check `url` before loading it.
  return uploads?.length ? uploads.map(upload => mediumOfUpload(upload ?? null)) : [singleMediumOf(post)];
}

export function singleMediumOf(
  post: Pick<Entry, '__typename' | 'fileKind' | 'listJournalFileUrl'> | SingleFile,
): Medium {
  // Anything but an image is given the ending mp4, a missing kind included.
  return {
    kind: post.fileKind,
    url: 'listJournalFileUrl' in post ? post.listJournalFileUrl : post.behaviourThumbnailsUrls?.file_url,
    type: post.fileKind === Enums.BehaviourFileKind.IMAGE ? 'jpeg' : 'mp4',
    isUpload: false,
  };
}

type SingleFile = Pick<ReachedMilestone, 'fileKind' | 'behaviourThumbnailsUrls'>;

/** By what the text of an age essential contains; the first that fits. */
const essentialIcons: readonly [word: string, icon: PictureSource][] = [
  ['birth', Timeline.BIRTHDAY],
  ['meal', Timeline.MEAL_TIME],
  ['play', Timeline.PLAY_DATE],
  ['meeting', Timeline.FIRST_TIME],
];

export function iconOf(post: Post): PictureSource | undefined {
  if (isEntry(post)) return isUserDefined(post) ? Timeline.MILESTONE : Timeline.PENCIL_LARGE;
  if (!isAgeEssential(post)) return Timeline.MILESTONE;
  const text = post.behaviour?.text?.toLowerCase() ?? '';
  // "First Birthday Meal" matches "birth" before "meal" and gets the birthday icon. A text that
  // matches no word gives undefined.
  return essentialIcons.find(([word]) => text.includes(word))?.[1];
}

export function titleOf(post: Post): string {
  if (isEntry(post)) return isUserDefined(post) ? (post.description ?? '') : 'Journal Entry';
  if (isAgeEssential(post)) return 'Age Essential Reached!';
  // Area 4 gives "Movement Milestone Reached!"; an unknown area leaves a leading space, which
  // `trim` removes.
  return `${Enums.BehaviourArea.CHOICES[post.behaviour?.area ?? ''] ?? ''} Milestone Reached!`.trim();
}

/** Tells a post from its neighbors in a few words, for screen readers. */
export function spokenNameOf(post: Post): string {
  // `||` rather than `??`, so that an empty text falls back to the title too.
  const text = (isEntry(post) ? post.description : post.behaviour?.text) || titleOf(post);
  return text.trim().split(/\s+/).slice(0, 8).join(' ');
}

const isUserDefined = ({ type }: Entry) => type === Enums.JournalType.USER_DEFINED;

/** The words that go along with a shared post. */
export function shareTextOf(
  post: Post,
  media: readonly Medium[],
  child: { firstName?: string | null; lastName?: string | null },
  link: string,
): string {
  const name = fullName(child);
  const kind = media[0]?.isUpload ? 'age essential' : 'milestone';
  const text = isEntry(post)
    ? `Rarerodud Journal Entry of ${name}:  ${post.description ?? ''}`
    : `${name} has completed a ${kind}:  ${post.behaviour?.text ?? ''}`;
  return `${text} \nTo download rarerodud click\n ${link}`;
}
