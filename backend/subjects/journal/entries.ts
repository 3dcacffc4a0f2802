/*
 * Holds the rules for journal entries that the resolvers share: creating, removing, reading and
 * collecting media. An entry can show scenes with fixed paths, memories, which are uploads it
 * refers to by id, and uploads that are filed under its own id. Removing an entry has to respect
 * these references, since another entry may show the same upload. Everything works on the shared
 * state, and newEntry stores the entry before returning it, so callers go on changing the stored
 * object.
 */
import type { JournalEntry } from '../../records/journal';
import { newId, type State } from '../../records/state';
import { FileKind, type Upload } from '../../records/uploads';
import { ownTie, signedInUser, type Context } from '../context';
import { fileAddress, stillAddress, storedUploads } from '../uploads';

export function newEntry(
  state: State,
  given: Partial<JournalEntry> & Pick<JournalEntry, 'childId' | 'userId' | 'date' | 'createdAt'>,
): JournalEntry {
  // The given members come last and win over the defaults. That also holds for a member given as
  // undefined, so leave it out to keep the default.
  const entry: JournalEntry = {
    id: newId(state, 'JournalType'),
    description: '',
    isSensitive: false,
    isReviewWithPhysician: false,
    scenes: [],
    memories: [],
    essentials: [],
    emotions: null,
    ...given,
  };
  state.journal.push(entry);
  return entry;
}

/** With its files, but for those that another entry shows as well */
export function removeEntry(entry: JournalEntry, state: State): void {
  // The entry has to go first: otherwise its own memories would count as reused below and their
  // files would stay.
  state.journal = state.journal.filter(other => other !== entry);
  // Files can also be filed under an essential of the entry, so those ids count as owners too.
  const own = [entry.id, ...entry.essentials.map(({ id }) => id)];
  const reused = state.journal.flatMap(({ memories }) => memories);
  // If the entry owns files A and B and another entry has B among its memories, A goes and B
  // stays.
  state.uploads = state.uploads.filter(({ id, ownerId }) => !own.includes(ownerId) || reused.includes(id));
}

/** What is sensitive only its writer reads */
export function mayRead({ childId, userId, isSensitive }: JournalEntry, context: Context): boolean {
  return !!ownTie(childId, context) && (!isSensitive || userId === context.user?.id);
}

/**
 * A missing entry and one the user may not read give the same error, so the answer doesn't reveal
 * that a sensitive entry exists.
 */
export function knownEntry(id: string | undefined, context: Context): JournalEntry {
  signedInUser(context);
  const entry = context.state.journal.find(other => other.id === id && mayRead(other, context));
  if (!entry) throw new Error('This entry is no longer in the journal.');
  return entry;
}

/** An UploadType of the schema */
export interface Medium {
  id: string;
  kind: number;
  fileExt: string;
  fileUrl: string;
  videoThumbnail: string | null;
}

export function mediumOf(upload: Upload, context: Context): Medium {
  const isVideo = upload.kind === FileKind.video;
  return {
    id: upload.id,
    kind: upload.kind,
    fileExt: upload.fileExt,
    fileUrl: fileAddress(upload, context),
    videoThumbnail: isVideo ? stillAddress(upload, context) : null,
  };
}

/**
 * The order matters, as callers take the first medium as the one to show: scenes, then memories,
 * then the entry's own uploads. Memories follow the order of the uploads in the state, and an id
 * whose upload is gone adds nothing.
 */
export function mediaOfEntry(entry: JournalEntry, context: Context): Medium[] {
  const scenes = entry.scenes.map(({ id, path }) => ({
    id,
    kind: FileKind.picture,
    fileExt: 'svg',
    fileUrl: context.address + path,
    videoThumbnail: null,
  }));
  const memories = context.state.uploads.filter(({ id }) => entry.memories.includes(id));
  const uploads = [...memories, ...storedUploads(entry.id, context)];
  return [...scenes, ...uploads.map(upload => mediumOf(upload, context))];
}
