import { useEffect } from 'react';

import type { PickedMedia, UploadTarget } from '@/common/types';
import { confirmFiles, forgetSentFiles, postFiles } from '@/components/upload/sendFiles';
import { uploadAddress } from '@/components/upload/uploadAddress';
import { showAlert } from '@/platform/alert';
import type { Failure } from '@/services/outcome';
import { createUnsentFiles } from '@/services/unsentFiles';

export type OutgoingFile<Place> = {
  /** What it belongs to. */
  place: Place;
  file: PickedMedia;
  isSending: boolean;
  /** Until then it is only picked. */
  isSubmitted?: boolean;
  /** How much of it is on its way. */
  percent?: number;
  /** It has arrived; the service has yet to be told. */
  uploadId?: string;
  hasFailed?: boolean;
};

type Sending = {
  files: readonly PickedMedia[];
  /** Saves what the files belong to. Without an answer, which it has reported, none is sent. */
  askForTargets: (files: readonly PickedMedia[]) => Promise<readonly UploadTarget[] | undefined>;
};

export type Delivery = {
  /** The uploads that the service knows of now, by file. */
  arrived: ReadonlyMap<PickedMedia, string>;
  /** They have been reported already. */
  unsent: readonly PickedMedia[];
  /** Why the service doesn't know of those that lie in the store. */
  failure?: Failure;
};

const nothing: Delivery = { arrived: new Map(), unsent: [] };

type Options<Place> = {
  /** Short ones; films rather go one after another. */
  areSentAtOnce?: boolean;
  goesByItself?: boolean;
  /** What is only picked outlives the app as well. */
  keepsPicked?: boolean;
  /** Pages go on showing the phone's own copies. */
  isShown?: boolean;
  /** For what an earlier version has left on the phone in another form. */
  asFound?: (found: OutgoingFile<Place>) => OutgoingFile<Place>;
};

/**
 * Picked files that the service doesn't have yet. They outlive the page and the app: an upload goes on when the parent
 * leaves it, and what couldn't be sent is still there when they come back. Sent again, only what is missing goes out.
 */
export function createOutbox<Place>(
  name: Parameters<typeof createUnsentFiles>[0],
  { areSentAtOnce = false, goesByItself, keepsPicked = false, isShown = false, asFound }: Options<Place> = {},
) {
  type Item = OutgoingFile<Place>;
  const items = createUnsentFiles<Item>(name, {
    goesByItself,
    addressOf: ({ file }) => uploadAddress(file),
    asFound,
    asLeft: ({ place, file, isSubmitted, uploadId }) =>
      isSubmitted || keepsPicked
        ? { place, file, isSubmitted, uploadId, isSending: false, hasFailed: isSubmitted && !uploadId }
        : undefined,
  });

  const change = (files: readonly PickedMedia[], news: Partial<Item>) =>
    items.change(now => now.map(item => (files.includes(item.file) ? { ...item, ...news } : item)));
  const remove = (files: readonly PickedMedia[]) =>
    items.change(now => now.filter(({ file }) => !files.includes(file)));

  const deliver = async ({ files, askForTargets }: Sending): Promise<Delivery> => {
    const left = () => items.get().filter(({ file }) => files.includes(file));
    change(files, { isSubmitted: true, isSending: true, hasFailed: false, percent: undefined });
    const before = left().filter(({ uploadId }) => uploadId);
    const missing = files.filter(file => !before.some(item => item.file === file));
    const targets = missing.length > 0 ? await askForTargets(missing) : [];
    if (!targets) {
      change(files, { isSending: false });
      return nothing;
    }

    await postFiles(targets, missing, {
      onProgress: areSentAtOnce ? undefined : (place, percent) => change([missing[place]], { percent }),
      onEnd: (place, { status, uploadId }) => change([missing[place]], status ? { uploadId } : { hasFailed: true }),
    });
    // What the parent has removed meanwhile doesn't count, and after a log-out nothing does: the next person on this
    // phone has nothing to do with them.
    if (left().length === 0) return nothing;
    const arrived = new Map(left().flatMap(({ file, uploadId }) => (uploadId ? [[file, uploadId]] : [])));
    const unsent = left().flatMap(({ file, uploadId }) => (uploadId ? [] : [file]));
    change(unsent, { hasFailed: true });
    const failure = await confirmFiles([...arrived.values()]);
    if (failure) {
      change(files, { isSending: false, ...(failure.fromService && { uploadId: undefined, hasFailed: true }) });
      return { ...nothing, unsent, failure };
    }
    const sent = [...arrived.keys()];
    remove(sent);
    if (!isShown) forgetSentFiles(sent);
    change(unsent, { isSending: false });
    return { arrived, unsent };
  };

  return {
    get: items.get,
    find: items.find,
    useValue: items.useValue,
    /** Files that are there already stay as they are. */
    add: (place: Place, files: readonly PickedMedia[]) =>
      items.change(now => {
        const added = files.filter(file => !now.some(item => item.file === file));
        return [...now, ...added.map(file => ({ place, file, isSending: false }))];
      }),
    remove,
    deliver,
    /** Resolves with whether anything has arrived that the service now knows of. */
    send: async (sending: Sending): Promise<boolean> => {
      const { arrived, unsent, failure } = await deliver(sending);
      // Where files failed as well, the parent has heard of it already.
      if (failure && unsent.length === 0) showAlert('Error', failure.message);
      return arrived.size > 0;
    },
    /** For a video that the service has already: saving is all it takes. */
    saveStored: async (file: PickedMedia, save: () => Promise<boolean>): Promise<boolean> => {
      change([file], { isSubmitted: true, isSending: true });
      const isSaved = await save();
      if (isSaved) remove([file]);
      else change([file], { isSending: false });
      return isSaved;
    },
    useFiles: (isMeant: (place: Place) => boolean): readonly Item[] => {
      useEffect(() => void items.find(), []);
      return items.useValue(all => all).filter(({ place }) => isMeant(place));
    },
  };
}
