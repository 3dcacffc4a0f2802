/*
 * Joins the hooks behind the editor and chooses the page to show. `useEntryForm` supplies the form
 * and its `origin`; these and the child's id go to `useKeptForm`, whose result `useSaveEntry`
 * needs in turn. Until there is an `origin`, a waiting view or nothing is shown. Both pages get
 * the same form and saving state, so switching between them loses nothing.
 */
import { useNavigation, useRoute } from '@react-navigation/native';
import { useState } from 'react';

import type { JournalEntryParams, Navigation } from '@/common/routes';
import { useOnFocus } from '@/common/useOnFocus';
import { LoadWaiting } from '@/components/loading/LoadWaiting';
import { JEStepOne } from '@/journal/editor/JEStepOne';
import { JEStepTwo } from '@/journal/editor/JEStepTwo';
import { useChildOfWords } from '@/journal/editor/useChildOfWords';
import { useEntryForm } from '@/journal/editor/useEntryForm';
import { useKeptForm } from '@/journal/editor/useKeptForm';
import { useSaveEntry } from '@/journal/editor/useSaveEntry';
import { useStoreActions } from '@/store/hooks';

/** Writes a new entry of the journal, or changes one. What is written stays on the phone until the service has it. */
export function JournalEntry({ journalId = '' }: { journalId?: string }) {
  const navigation = useNavigation<Navigation>();
  const route = useRoute().params as JournalEntryParams | undefined;
  // A missing number or 0 gives page 1. Numbers other than 1 and 2 have no page and render
  // nothing.
  const [activePage, setPageActive] = useState(route?.params?.setActiveScreen || 1);
  const setStatusBarStyle = useStoreActions(actions => actions.setStatusBarStyle);
  useOnFocus(() => setStatusBarStyle(false));

  const words = useChildOfWords();
  const { form, change, origin, onTextSaved, failure, retry } = useEntryForm(journalId);
  // The child recorded in `origin` goes first; the chosen child counts when that id is null or
  // undefined.
  const childId = origin?.childId ?? words.childId;
  const kept = useKeptForm(form, origin, childId);
  const {
    onLogJournalEntry: save,
    inProg,
    isSaved,
  } = useSaveEntry({ form, change, origin, childId, kept, onTextSaved });

  // This return must stay below the hooks, since React needs them in the same order on each
  // render.
  if (!origin) {
    // A new one only waits for the phone.
    return journalId || failure ? <LoadWaiting what="this entry" failure={failure} onRetry={retry} /> : null;
  }

  // While the child of a new entry is closed, the button asks for another child instead of saving.
  // Once the parent agrees, `chooseOther` is undefined and the next press saves.
  const onLogJournalEntry = (!origin.childId && words.chooseOther) || save;
  const page = { form, change, isEdit: journalId !== '', inProg, isSaved, onLogJournalEntry };
  if (activePage === 1) {
    const goBack = () => navigation.goBack();
    // Leaves the page if `giveUp` yields true; otherwise the parent stays with the form.
    const onCancel = async () => {
      if (await kept.giveUp()) goBack();
    };
    return <JEStepOne {...page} isDraft={origin.draft !== undefined} goBack={goBack} onCancel={onCancel} />;
  }
  if (activePage === 2) return <JEStepTwo {...page} allBehaviours={origin.behaviours} setPageActive={setPageActive} />;
  return null;
}

/** An entry that is in the journal already. */
export function EditJournal() {
  const { journalId } = useRoute().params as JournalEntryParams;
  return <JournalEntry journalId={journalId} />;
}
