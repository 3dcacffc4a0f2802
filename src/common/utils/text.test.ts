/*
 * Pins the text helpers on their edge cases: what counts as empty, which pronouns are replaced and
 * which are left alone, and where a name is split.
 */
import { describe, expect, it } from 'vitest';

import { capitalize, genderBasedText, isEmpty, splitName } from './text';

describe('isEmpty', () => {
  // An own `length` of 0 is enough, even when the object has other keys.
  it.each([[undefined], [null], [''], [[]], [{}], [{ length: 0, name: 'x' }]])('%j holds nothing', value => {
    expect(isEmpty(value)).toBe(true);
  });

  // A key counts even if its value is undefined, and a blank is a character like others.
  it.each([[0], [NaN], [false], [new Date()], [() => undefined], ['0'], [' '], [[0]], [{ id: undefined }]])(
    '%j holds something',
    value => {
      expect(isEmpty(value)).toBe(false);
    },
  );

  // The `text.length` and `list[0]` here only type-check because `isEmpty` rules out the missing
  // value.
  it('narrows the type on both sides', () => {
    const length = (text: string | null | undefined) => (isEmpty(text) ? 0 : text.length);
    const first = (list: string[] | undefined) => (isEmpty(list) ? 'none' : list[0]);
    expect([length(null), length('ab'), first([]), first(['a'])]).toEqual([0, 2, 'none', 'a']);
  });
});

// Replacement knows no context: every matching pronoun turns to the child's gender, even one meant
// for somebody else. Capitalized pronouns stay as written, and so does "her/him", which has no
// pattern of its own.
describe('genderBasedText', () => {
  it.each([
    [
      'Are his/her hands open when you hold him or her?',
      'Are her hands open when you hold her?',
      'Are his hands open when you hold him?',
    ],
    ['If he or she falls, does he/she cry?', 'If she falls, does she cry?', 'If he falls, does he cry?'],
    ['Can your child feed him/herself?', 'Can your child feed herself?', 'Can your child feed himself?'],
    ['Call her: does she look at him?', 'Call her: does she look at her?', 'Call him: does he look at him?'],
    ["She's shy, he's fine, she's calm", "She's shy, she's fine, she's calm", "She's shy, he's fine, he's calm"],
    [
      'Is it hers, here, with a hero in Himalaya?',
      'Is it hers, here, with a hero in Himalaya?',
      'Is it hers, here, with a hero in Himalaya?',
    ],
    ['Give her/him a ball', 'Give her/him a ball', 'Give her/him a ball'],
    ['He runs to his mother', 'He runs to her mother', 'He runs to his mother'],
  ])('%s', (text, girl, boy) => {
    expect(genderBasedText(text, true)).toBe(girl);
    expect(genderBasedText(text, false)).toBe(boy);
  });

  it('takes a missing text for an empty one', () => {
    expect(genderBasedText(undefined, true)).toBe('');
  });
});

// The split is at the first blank, so a leading blank leaves the first name empty; blanks inside
// the last name are kept.
it.each([
  ['Ana', 'Ana', ''],
  ['Ana  Maria  de Souza ', 'Ana', 'Maria  de Souza'],
  [' Ana', '', 'Ana'],
  ['', '', ''],
])('splits the name "%s"', (name, firstName, lastName) => {
  expect(splitName(name)).toEqual({ firstName, lastName });
});

it('capitalizes the first letter alone', () => {
  expect([capitalize('mARIA ana'), capitalize('')]).toEqual(['Maria ana', '']);
});
