/*
 * Checks which answers count as flagged in the different kinds of section, and how they are joined
 * to their questions. The two helpers build just the fields that the functions read, so reading a
 * new field there means adding it here.
 */
import { expect, test } from 'vitest';

import {
  type Answer,
  chosenOptions,
  filterFailedFamOrEmoQuestion,
  flaggedAnswers,
  type Question,
} from '@/reports/swyc/flaggedAnswers';

/**
 * Called without values it has no edges, like a question left open; answer('d') below must not be
 * flagged.
 */
const answer = (text: string, ...values: number[]) =>
  ({
    question: { text },
    swycOptions: { edges: values.map(value => ({ node: { option: { value, label: `Option ${value}` } } })) },
  }) as unknown as Answer;
const question = (text: string) => ({ text, options: { edges: [] } }) as unknown as Question;

test.each([
  ['milestones not yet or only somewhat reached', 1, [0, 1]],
  ['concerns', 5, [1, 2]],
  ['changes of mood', 7, [1, 2]],
])('%s are worth a talk', (_, section, values) => {
  const flagged = flaggedAnswers(section, [answer('a', 0), answer('b', 1), answer('c', 2), answer('d')]);
  expect(flagged.map(one => chosenOptions(one)[0].value)).toEqual(values);
});

test('a family question with several answers counts when any of them does, and all its answers are marked', () => {
  // The 0 comes first, so looking at the first option alone would miss this answer. The questions
  // below stand in another order, so the match has to go by text.
  const answers = [answer('Who smokes?', 0, 2), answer('Enough food?', 0)];
  const flagged = flaggedAnswers(6, answers);
  const shown = filterFailedFamOrEmoQuestion([question('Enough food?'), question('Who smokes?')], flagged);
  expect(shown).toMatchObject([{ text: 'Who smokes?', chosen: [{ value: 0 }, { value: 2 }] }]);
});
