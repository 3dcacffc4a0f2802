import { createShared } from '@/common/createShared';
import type { PickedMedia, UploadTarget } from '@/common/types';
import { confirmFiles, forgetSentFiles, postFiles } from '@/components/upload/sendFiles';
import { showAlert } from '@/platform/alert';
import { announceUnsentFiles } from '@/services/unsent';

export type OutgoingFile<Place> = {
  /** What it belongs to. */
  place: Place;
  file: PickedMedia;
  isSending: boolean;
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

/**
 * Picked files that the service doesn't have yet. They outlive the page: an upload goes on when the parent leaves it,
 * and what couldn't be sent is still there when they come back. Sent again, only what is missing goes out.
 */
export function createOutbox<Place>() {
  type Item = OutgoingFile<Place>;
  const items = createShared<readonly Item[]>([]);
  announceUnsentFiles(() => items.get().length > 0);

  const change = (files: readonly PickedMedia[], news: Partial<Item>) =>
    items.set(items.get().map(item => (files.includes(item.file) ? { ...item, ...news } : item)));
  const remove = (files: readonly PickedMedia[]) => items.set(items.get().filter(({ file }) => !files.includes(file)));

  /** Resolves with whether anything has arrived that the service now knows of. */
  const send = async ({ files, askForTargets }: Sending): Promise<boolean> => {
    change(files, { isSending: true, hasFailed: false, percent: undefined });
    const before = items.get().filter(({ file, uploadId }) => uploadId && files.includes(file));
    const missing = files.filter(file => !before.some(item => item.file === file));
    const targets = missing.length > 0 ? await askForTargets(missing) : [];
    if (!targets) {
      change(files, { isSending: false });
      return false;
    }

    const { arrived, unsent } = await postFiles(targets, missing, {
      onProgress: (place, percent) => change([missing[place]], { percent }),
      onEnd: (place, { status, uploadId }) => change([missing[place]], status ? { uploadId } : { hasFailed: true }),
    });
    // Logged out meanwhile: the next person on this phone has nothing to do with them.
    if (!items.get().some(({ file }) => files.includes(file))) return false;
    change(unsent, { hasFailed: true });
    const failure = await confirmFiles([...before.map(({ uploadId }) => uploadId!), ...arrived]);
    if (!failure) {
      const sent = files.filter(file => !unsent.includes(file));
      remove(sent);
      forgetSentFiles(sent);
      change(unsent, { isSending: false });
      return unsent.length < files.length;
    }
    // Where files failed as well, the parent has heard of it already.
    if (unsent.length === 0) showAlert('Error', failure.message);
    change(files, { isSending: false, ...(failure.fromService && { uploadId: undefined, hasFailed: true }) });
    return false;
  };

  return {
    /** Files that are there already stay as they are. */
    add: (place: Place, files: readonly PickedMedia[]) => {
      const added = files.filter(file => !items.get().some(item => item.file === file));
      items.set([...items.get(), ...added.map(file => ({ place, file, isSending: false }))]);
    },
    remove,
    send,
    useFiles: (isMeant: (place: Place) => boolean): readonly Item[] =>
      items.useValue(all => all).filter(({ place }) => isMeant(place)),
  };
}
