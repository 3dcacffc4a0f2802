import responseSectionQuery, {
  type APIsAssessmentSwycResponseQuery,
} from '@/screening/operations/__generated__/APIsAssessmentSwycResponseQuery.graphql';
import { answersIn, type Page, storedAnswersIn } from '@/screening/swyc/page';
import { fetchQuery } from '@/services/GraphqlClient';
import { keptRecords } from '@/services/keptRecords';
import { whilePatient } from '@/store/useLoader';

/** What the parent has filled in, from the first tap until the service has it. It outlives the page and the app. */
type Draft = Page & {
  /** What the service may have in its place: what it had before, and what was sent since without an answer. */
  replaces?: readonly string[];
  /** Nobody knows whether it has arrived. */
  isSent?: boolean;
};
type Place = { childId: string; assessmentId: string; section: number };

const drafts = keptRecords<Draft>('unsentPage');
const keyOf = ({ childId, assessmentId, section }: Place) => ({ childId, id: `${assessmentId}/${section}` });

export async function fetchAnswers(assessmentId: string, sectionId: number) {
  const variables = { assessmentId, sectionId };
  return (await fetchQuery<APIsAssessmentSwycResponseQuery>(responseSectionQuery, variables)).getAllResponse ?? [];
}

export async function readDraft(place: Place): Promise<Draft | null> {
  const draft = await drafts.read(keyOf(place));
  if (!draft?.isSent) return draft;
  const answers = fetchAnswers(place.assessmentId, place.section).catch(() => undefined);
  const stored = await whilePatient(answers);
  if (!stored || draft.replaces?.includes(storedAnswersIn(stored))) {
    // What is changed from now on may replace it.
    return { ...draft, replaces: [...(draft.replaces ?? []), answersIn(draft)] };
  }
  // It had arrived, only the answer was lost.
  await forgetDraft(place);
  return null;
}

export function keepDraft(place: Place, { chosen, notes }: Page, more: Omit<Draft, keyof Page>): Promise<void> {
  return drafts.write(keyOf(place), { chosen, notes, ...more });
}

export const forgetDraft = (place: Place): Promise<void> => drafts.remove(keyOf(place));

/** Pages that were left without an answer of the service no longer count as unsent once it has them. */
export async function forgetStoredPages(): Promise<void> {
  for (const { childId, id } of await drafts.places()) {
    const [assessmentId, section] = id.split('/');
    await readDraft({ childId, assessmentId, section: Number(section) });
  }
}
