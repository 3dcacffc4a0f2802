import type { PickedMedia } from '@/common/types';
import { constructFileMedia } from '@/components/upload/MediaUploadData';
import type { CreateJournalInput } from '@/journal/operations/__generated__/APIsCreateJournalEntryMutation.graphql';
import type { UpdateJournalInput } from '@/journal/operations/__generated__/APIsUpdateJournalEntryMutation.graphql';

/** What a parent writes, without photos and videos. */
export type EntryText = {
  description: string;
  /** YYYY-MM-DD, of the parent's own calendar */
  date: string;
  isSensitive: boolean;
  isReviewWithPhysician: boolean;
};

/** A first time that an entry tells of, with what was filmed of it. */
export type Behaviour = {
  id: string;
  text?: string;
  has_file?: boolean;
  file_kind?: number | null;
  url?: string | null;
  multimedia_urls?: readonly PickedMedia[];
};

export type Entry = EntryText & {
  childId: string;
  /** Of an entry that the service has already. */
  journalId?: string;
  behaviours: readonly Behaviour[];
  /** Stored ones and new ones. */
  media: readonly PickedMedia[];
};

/** Stored media have no such mark. */
export const isNew = ({ isLocalmedia }: PickedMedia) => isLocalmedia === true;

/** New media that have to be uploaded; a saved video of the child lies with the service already. */
export const isFile = (item: PickedMedia) => isNew(item) && !item.isMemo;

export function constructInputData(entry: Entry): CreateJournalInput & UpdateJournalInput {
  const { childId, journalId, description, date, isSensitive, isReviewWithPhysician, behaviours, media } = entry;
  const uploadId = media.flatMap(item => (isNew(item) && item.isMemo && item.id ? [item.id] : []));
  return {
    childId,
    description,
    date,
    isSensitive,
    isReviewWithPhysician,
    hasFile: media.length > 0,
    behaviours: behaviours.map(({ id }) => id),
    fileBehaviours: journalId ? behaviours.map(({ id }) => ({ id })) : behaviours,
    fileUploadData: constructFileMedia(media.filter(isFile)),
    ...(uploadId.length > 0 && { uploadId }),
    ...(journalId && { id: journalId }),
  };
}
