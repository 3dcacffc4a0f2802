/*
 * Checks the rules for answering a level: which ticks stand together, when the level is complete
 * and what is sent for it. The level helper fills in defaults, so a case names just the fields
 * that matter to it.
 */
import { expect, it } from 'vitest';

import { type Answers, isComplete, type Level, noAnswers, responsesOf, withTick } from './levelAnswers';

/**
 * position belongs to the level and item to the question it is about. options holds one number for
 * each follow-up question, and these get the ids q0, q1 and so on.
 */
type Shape = { position?: number; item?: number; minYesCount?: number; options?: number[] };

const level = ({ position = 1, item = 0, minYesCount = 0, options = [0, 0, 0] }: Shape): Level => ({
  id: 'level',
  text: '',
  position,
  minYesCount,
  question: { id: 'item', text: '', subText: '', position: item },
  followupQuestions: { edges: options.map((kind, i) => ({ node: { id: `q${i}`, text: '', options: kind } })) },
});

// The first and third cases press the same rows at the same level position. With item 0 both ticks
// stay; with item 1 the press on q1 replaces q0.
it.each([
  ['ticks go together', { position: 2, item: 0 }, ['q0', 'q1'], ['q0', 'q1']],
  ['a second press takes a tick back', {}, ['q0', 'q1', 'q0'], ['q1']],
  ['the result of a test is one', { position: 2, item: 1 }, ['q0', 'q1'], ['q1']],
  ['and can be taken back', { position: 2, item: 1 }, ['q0', 'q0'], []],
])('%s', (_, shape, presses, yes) => {
  expect(presses.reduce((answers, id) => withTick(answers, level(shape), id), noAnswers).yes).toEqual(yes);
});

it.each<[string, Shape, Partial<Answers>, boolean]>([
  ['nothing ticked where nothing needs to be', {}, {}, true],
  ['one tick of two', { minYesCount: 2 }, { yes: ['q0'] }, false],
  ['both ticks', { minYesCount: 2 }, { yes: ['q0', 'q2'] }, true],
  ['no earlier answer chosen', { options: [2] }, {}, false],
  ['an earlier answer chosen', { options: [2] }, { earlierId: 'earlier' }, true],
])('says whether a level can be sent: %s', (_, shape, given, expected) => {
  expect(isComplete({ ...noAnswers, ...given }, level(shape))).toBe(expected);
});

it('sends an answer for each question, or only the chosen earlier one', () => {
  // One set of answers goes to both levels. With options 0 the earlierId is ignored and the
  // unticked q0 is sent as false; with option 2 the tick plays no part, and earlierId goes out as
  // customResponse with isYes true.
  const answers = { ...noAnswers, yes: ['q1'], earlierId: 'earlier' };
  expect(responsesOf(answers, level({ options: [0, 0] }))).toEqual([
    { followupQuestionId: 'q0', isYes: false, customResponse: '' },
    { followupQuestionId: 'q1', isYes: true, customResponse: '' },
  ]);
  expect(responsesOf(answers, level({ options: [2] }))).toEqual([
    { followupQuestionId: 'q0', isYes: true, customResponse: 'earlier' },
  ]);
});
