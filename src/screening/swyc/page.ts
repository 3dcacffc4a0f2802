import { Enums } from '@/common/Enums';
import type { APIsAssessmentQuery } from '@/screening/operations/__generated__/APIsAssessmentQuery.graphql';
import type { APIsAssessmentSwycResponseQuery } from '@/screening/operations/__generated__/APIsAssessmentSwycResponseQuery.graphql';

export type Question = NonNullable<NonNullable<APIsAssessmentQuery['response']['questions']>[number]>;
export type Option = NonNullable<NonNullable<NonNullable<Question['options']>['edges']>[number]>['node'] & object;
type Responses = APIsAssessmentSwycResponseQuery['response']['getAllResponse'];

/** What is filled in on a page, by the questions' ids */
export type Page = {
  /** Ids of options, in the order in which they were ticked */
  chosen: Readonly<Record<string, readonly string[] | undefined>>;
  notes: Readonly<Record<string, { isShown: boolean; text: string } | undefined>>;
};

export const optionsOf = ({ options }: Question): Option[] => options?.edges?.flatMap(edge => edge?.node ?? []) ?? [];

const hasNotes = (section: number) => section === Enums.SWYCSection.PARENTS;

export function savedPage(section: number, questions: readonly Question[], responses: Responses): Page {
  const page: { chosen: Record<string, string[]>; notes: Record<string, { isShown: boolean; text: string }> } = {
    chosen: {},
    notes: {},
  };
  for (const question of questions) {
    const response = responses?.find(one => one?.question?.id === question.id);
    const saved = response?.swycOptions?.edges?.flatMap(edge => edge?.node?.option?.id ?? []) ?? [];
    const known = saved.filter(id => optionsOf(question).some(option => option.id === id));
    page.chosen[question.id] = question.isMultipleAnswer ? known : known.slice(0, 1);
    const text = response?.moreNotes?.text;
    if (hasNotes(section) && text) page.notes[question.id] = { isShown: true, text };
  }
  return page;
}

/** A tap on an option. Where there is a concern the parent can write about it. */
export function withTap(page: Page, section: number, question: Question, option: Option): Page {
  const former = page.chosen[question.id] ?? [];
  const others = question.isMultipleAnswer ? former.filter(id => id !== option.id) : [];
  const chosen = former.includes(option.id) ? others : [...others, option.id];
  const next = { ...page, chosen: { ...page.chosen, [question.id]: chosen } };
  if (!hasNotes(section)) return next;
  // What was written stays until it is sent: a slip of the thumb must not cost it.
  const note = { isShown: option.value !== 0, text: page.notes[question.id]?.text ?? '' };
  return { ...next, notes: { ...page.notes, [question.id]: note } };
}

export const withNote = (page: Page, questionId: string, text: string): Page => ({
  ...page,
  notes: { ...page.notes, [questionId]: { isShown: true, text } },
});

/** Its place, or -1 */
export const firstUnanswered = (questions: readonly Question[], { chosen }: Page) =>
  questions.findIndex(({ id }) => !chosen[id]?.length);

type Given = [questionId: string, optionIds: readonly string[], note: string];

/** The same answers give the same text, in whichever order they were given. */
const textOf = (answers: readonly Given[]) =>
  JSON.stringify(
    answers
      .filter(([, optionIds, note]) => optionIds.length > 0 || note)
      .map(([id, optionIds, note]) => [id, [...optionIds].sort(), note])
      .sort(),
  );

export const answersIn = ({ chosen, notes }: Page) =>
  textOf(
    Object.entries(chosen).map(([id, optionIds = []]) => [id, optionIds, notes[id]?.isShown ? notes[id].text : '']),
  );

export const storedAnswersIn = (responses: NonNullable<Responses>) =>
  textOf(
    responses.map(response => [
      response?.question?.id ?? '',
      response?.swycOptions?.edges?.flatMap(edge => edge?.node?.option?.id ?? []) ?? [],
      response?.moreNotes?.text ?? '',
    ]),
  );

/** The answers as the service takes them. Of several options the highest counts. */
export function inputsOf(questions: readonly Question[], { chosen, notes }: Page) {
  return questions.map(question => {
    const optionIds = chosen[question.id] ?? [];
    const values = optionsOf(question).flatMap(({ id, value }) => (optionIds.includes(id) ? (value ?? 0) : []));
    const note = notes[question.id];
    return {
      questionId: question.id,
      option: Math.max(...values),
      optionIds,
      ...(note?.isShown && { tellUsMore: note.text }),
    };
  });
}

/** The whole part of how much of the form lies behind the parent */
export function completedPercent(section: number, sequence: readonly number[]): number {
  const place = sequence.indexOf(section);
  const length = sequence.length || Enums.SWYCSection.CHOICE_LIST.length;
  return Math.trunc(((place < 0 ? 1 : place) * 100) / length);
}
