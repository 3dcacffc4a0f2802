import { useEffect, useEffectEvent, useState } from 'react';

import type { PickedMedia } from '@/common/types';
import { type EssentialMedia, storedEssentials } from '@/journal/editor/essentials';
import { savingTexts } from '@/journal/journalTexts';
import { type Behaviour, type EntryText, isNew } from '@/journal/saving/entry';
import { entryFiles, filesOfEntry, storedIdOf } from '@/journal/saving/entryFiles';
import {
  findDraft,
  holdEntry,
  newEntryId,
  presentMedia,
  textOver,
  type WaitingEntry,
} from '@/journal/saving/keptEntries';
import { readEntry, type StoredEntry } from '@/journal/saving/readEntry';
import type { Attempt } from '@/journal/saving/sentEntries';
import { showAlert } from '@/platform/alert';
import { dayOfDate } from '@/platform/plainDay';
import { analyticsClient } from '@/services/analyticsClient';
import type { Place } from '@/services/keptRecords';
import { type Failure, failureOf } from '@/services/outcome';
import { useStoreState } from '@/store/hooks';
import { useLoader } from '@/store/useLoader';
import { useOnReturn } from '@/store/useOnReturn';

export type EntryForm = EntryText &
  EssentialMedia & {
    isDayChosen: boolean;
    /** Stored ones and new ones. */
    childMedia: PickedMedia[];
    /** Stored media that were removed. */
    deletedFileMedia: readonly PickedMedia[];
    behaviourMediaIds: readonly string[];
    /** First times that the entry tells of. */
    behaviours: readonly Behaviour[];
  };

/** Where the form comes from, and so what a save of it has to respect. */
export type Origin = {
  /** Under which the phone keeps it. */
  id: string;
  /** Of an entry that exists, and its child. A new one is written for whoever is selected when it is saved. */
  journalId?: string;
  childId?: string;
  /** As the service has it. */
  stored?: string;
  attempts: readonly Attempt[];
  /** The parent has pressed the button in an earlier visit. */
  isLogged: boolean;
  /** Where the words of an earlier visit lie that aren't saved yet. */
  draft?: Place;
  /** Before the parent has changed anything. */
  form: EntryForm;
  /** The age essentials that the entry tells of. */
  behaviours: readonly Behaviour[];
};

const blankForm = (): EntryForm => ({
  description: '',
  date: dayOfDate(new Date()),
  isDayChosen: false,
  isSensitive: false,
  isReviewWithPhysician: false,
  childMedia: [],
  deletedFileMedia: [],
  behaviourMediaIds: [],
  behaviours: [],
  ...storedEssentials([]),
});

/** The words of an earlier visit stand over the stored ones. */
function openedForm(
  draft: WaitingEntry | undefined,
  stored: StoredEntry | undefined,
  files: readonly PickedMedia[],
): EntryForm {
  const form = blankForm();
  const { description, isSensitive, isReviewWithPhysician } = draft ?? stored ?? form;
  // Words that were left for three days are about today, unless the parent has said otherwise.
  const isDayChosen = draft?.isDayChosen ?? false;
  const { date } = (isDayChosen && draft) || stored || form;
  const { media = [], behaviours = [] } = stored ?? {};
  const { removed = [] } = draft ?? {};
  const isRemoved = ({ id = '' }: PickedMedia) => removed.includes(id);
  return {
    ...form,
    description: draft && stored ? textOver(draft, stored.description) : description,
    date,
    isDayChosen,
    isSensitive,
    isReviewWithPhysician,
    childMedia: [...media.filter(item => !isRemoved(item)), ...files],
    deletedFileMedia: media.filter(isRemoved),
    behaviourMediaIds: removed.filter(id => !media.some(item => item.id === id)),
    behaviours,
    ...storedEssentials(behaviours),
  };
}

/** A new entry, or one that exists once it has loaded; with what an earlier visit has left unsaved. */
export function useEntryForm(journalId: string) {
  const childId = useStoreState(state => state.child.id) ?? '';
  const showLoader = useLoader('progress', 'reading');
  const [form, setForm] = useState(blankForm);
  const [origin, setOrigin] = useState<Origin>();
  const [failure, setFailure] = useState<Failure>();
  const [attempt, setAttempt] = useState(0);

  const open = useEffectEvent(async (isShown: () => boolean) => {
    const draft = await findDraft(childId, journalId);
    const picked = draft ? await presentMedia(draft) : [];
    await entryFiles.find();
    const outgoing = journalId ? filesOfEntry(journalId) : [];
    const stored = journalId ? await readEntry(journalId, childId) : undefined;
    if (!isShown()) return;
    const id = draft?.id ?? (journalId || newEntryId());
    // One may have arrived while the entry was read.
    const isStored = (file: PickedMedia) => stored?.media.some(item => item.id === storedIdOf(file));
    const opened = openedForm(draft, stored, [...outgoing.filter(file => !isStored(file)), ...picked]);
    if (draft && picked.length < draft.media.length)
      showAlert(savingTexts.draftFilesLost.title, savingTexts.draftFilesLost.message);
    setForm(opened);
    setOrigin({
      id,
      ...(journalId && { journalId, childId }),
      stored: stored?.description,
      attempts: draft?.attempts ?? [],
      isLogged: draft?.isLogged ?? false,
      draft,
      form: opened,
      behaviours: opened.behaviours,
    });
  });

  const load = useEffectEvent(async (isShown: () => boolean) => {
    if (journalId) showLoader(true);
    else analyticsClient.track('Journal Entry', { type: 'View' });
    try {
      await open(isShown);
    } catch (error) {
      if (!isShown()) return;
      const reason = failureOf(error);
      setFailure(reason);
      if (!reason.isGone) showAlert('Error', reason.message);
    }
    if (isShown()) showLoader(false);
  });

  useEffect(() => {
    let isShown = true;
    void load(() => isShown);
    return () => {
      isShown = false;
    };
  }, [journalId, attempt]);

  /** What is changed from now on changes an entry that the service has. */
  const onTextSaved = (savedId: string, description: string) => {
    // Once removed is enough. What the parent has changed meanwhile is yet to be saved.
    const withoutSent = (now: EntryForm): EntryForm => ({
      ...now,
      description,
      deletedFileMedia: now.deletedFileMedia.filter(item => !form.deletedFileMedia.includes(item)),
      behaviourMediaIds: now.behaviourMediaIds.filter(item => !form.behaviourMediaIds.includes(item)),
    });
    const saved = withoutSent(form);
    setForm(now => (now === form ? saved : withoutSent(now)));
    const asSaved = { journalId: savedId, childId: origin?.childId ?? childId, stored: description, form: saved };
    setOrigin(now => now && { ...now, ...asSaved, id: savedId, attempts: [], isLogged: false, draft: undefined });
  };

  // The phone may have lain beside the bed all night with this page open. Words stay with the day they were written on.
  useOnReturn(() => {
    if (journalId || form !== origin?.form || form.description || form.childMedia.length > 0) return;
    const today = { ...form, date: dayOfDate(new Date()) };
    setForm(today);
    setOrigin({ ...origin, form: today });
  });

  const id = origin?.id;
  useEffect(() => (id ? holdEntry(id) : undefined), [id]);

  return {
    form,
    change: (part: Partial<EntryForm>) => setForm(now => ({ ...now, ...part })),
    origin,
    onTextSaved,
    failure,
    retry: () => {
      setFailure(undefined);
      setAttempt(attempt + 1);
    },
  };
}

/** All media of an entry: what was filmed of the first times goes out like its other new files. */
export const allMediaOf = (form: EntryForm): PickedMedia[] => [
  ...form.childMedia,
  ...[form.birthdayMedia, form.mealTimeMedia, form.playDateMedia, form.meetupMedia].flat().filter(isNew),
];

/** The ids of stored media that the parent has taken out. */
export const removedMediaOf = ({ deletedFileMedia, behaviourMediaIds }: EntryForm): string[] => [
  ...deletedFileMedia.flatMap(({ id }) => id ?? []),
  ...behaviourMediaIds,
];
