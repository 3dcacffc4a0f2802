/*
 * Runs the form rules without a screen: which answers suffice for saving, how they become the
 * input of the two mutations, and which weight is sent. `answered` stands for a new child and
 * `stored` for an existing one; the cases spread a few overrides over them. The last test fixes
 * the order of the relation options.
 */
import { expect, test } from 'vitest';

import { createInput, emptyForm, hasClinical, hasGeneral, profileForm, updateInput } from '@/child/form/childForm';
import { genderOptions, yesNoOptions } from '@/child/form/childOptions';
import type { Child } from '@/common/types';
import { invitedRelationOptions, relationOptions } from '@/components/child/relations';

const [yes, no] = yesNoOptions;
/**
 * Just enough for hasGeneral to pass; a case then takes one answer away or adds to them.
 */
const answered = {
  ...emptyForm,
  name: 'Ada Byron',
  gender: genderOptions[1],
  dob: '2026-01-31',
  race: 7,
  relation: 10,
};
/**
 * What WeightFields leaves behind after a unit is picked: zeros, with isWeightChanged still false.
 */
const otherUnit = { weightUnit: 2, weightInPound: 0, weightInOunces: 0 };
const photo = { path: 'blob:1', mime: 'image/png', size: 1, filename: 'ada.png' };
/**
 * isSiblingAsd is 3, which is neither Yes (1) nor No (2), so the form shows no answer for it. The
 * weight of 3500 g reads 7 lb 11 oz and would lose about 13 g if it were converted back.
 */
const stored: Child = {
  id: 'ChildType-1',
  firstName: 'Ada',
  lastName: null,
  dob: '2026-01-31',
  gender: 1,
  relation: 12,
  races: 7,
  weight: 3500,
  isLowBirthWeight: true,
  isBirthPremature: true,
  birthPrematureWeek: 33,
  isParentsAsd: false,
  isSiblingAsd: 3,
  hasFile: true,
  multimediaUrls: [{ url: 'https://store/ada.png' }],
};

test.each([
  ['Ada', { firstName: 'Ada', lastName: '' }],
  ['  Ada ', { firstName: 'Ada', lastName: '' }],
  [' Ada King Lovelace', { firstName: 'Ada', lastName: 'King Lovelace' }],
])('the name "%s" is saved as %o', (name, expected) => {
  expect(createInput({ ...answered, name })).toMatchObject(expected);
});

// A week of 30 counts only together with Yes; with No the input falls back to 40.
test.each([
  ['no, after a week was set', { isPremature: no, weekBorn: 30 }, { birthPrematureWeek: 40 }],
  ['yes', { isPremature: yes, weekBorn: 30 }, { birthPrematureWeek: 30 }],
  ['no photo', {}, { hasFile: false, fileUploadData: [] }],
  ['a photo', { photo }, { hasFile: true, fileUploadData: [{ kind: 1, fileExt: 'png', url: 'blob:1' }] }],
])('a new child with %s', (_name, answers, expected) => {
  expect(createInput({ ...answered, ...answers })).toMatchObject(expected);
});

test.each([
  ['everything', {}, true],
  ['a name of blanks', { name: '  ' }, false],
  ['no day of birth', { dob: '' }, false],
  ['a race that was never given', { race: 8 }, false],
  ['no relation', { relation: null }, false],
])('%s can be saved: %s', (_name, answers, expected) => {
  expect(hasGeneral({ ...answered, ...answers })).toBe(expected);
});

// toEqual skips undefined members, so siblingAsdRelation and daycareInvitationId needn't be
// listed. The form passes hasClinical only once the sibling question gets an answer.
test('a profile that is saved unchanged sends back what was stored', () => {
  const form = profileForm(stored);
  expect(updateInput(stored, form, { isWeightShown: false, isDobUpdated: false })).toEqual({
    id: 'ChildType-1',
    firstName: 'Ada',
    lastName: '',
    gender: 1,
    dob: '2026-01-31',
    races: 7,
    relation: 12,
    hasFile: true,
    fileUploadData: [],
    isAddressSameParent: false,
    isScreeningPermitted: true,
    birthPrematureWeek: 33,
    zipcode: '',
    weight: 3500,
    isLowBirthWeight: true,
    isParentsAsd: false,
    parentAsdRelation: 4,
    isDobUpdated: false,
  });
  expect(hasClinical(form)).toBe(false);
  expect(hasClinical({ ...form, isSiblingAsd: no })).toBe(true);
});

// The last two columns are whether the weight is on screen and the grams sent. A stored 0 shows
// the usual 7 lb, which becomes 3175.14659 g only from Clinical. Dropping the 11 oz from 3500 g
// gives the same 7 lb.
test.each([
  ['General, untouched', 0, {}, false, 0],
  ['Clinical, untouched', 0, {}, true, 3175.14659],
  ['General, after a number was changed', 3500, { weightInOunces: 0, isWeightChanged: true }, false, 3175.14659],
  ['General, after only the unit was changed', 3500, otherUnit, false, 3500],
  ['Clinical, in kilograms', 0, { weightUnit: 2, weightInPound: 3, weightInOunces: 5 }, true, 3500],
])('the weight sent from %s', (_name, weight, answers, isWeightShown, grams) => {
  const child = { ...stored, weight };
  const input = updateInput(child, { ...profileForm(child), ...answers }, { isWeightShown, isDobUpdated: false });
  expect(input.weight).toBeCloseTo(grams, 6);
});

test('parents come first, and only invited caregivers can be professionals', () => {
  const labels = invitedRelationOptions.map(({ label }) => label);
  expect(labels.join()).toBe(
    'Parent,Mother,Father,Grandma,Grandpa,Aunt,Uncle,Daycare,Nanny / Babysitter,Sister,Brother,Physician,Family Friend,Other',
  );
  expect(relationOptions.map(({ label }) => label)).toEqual(
    labels.filter(label => label !== 'Daycare' && label !== 'Physician'),
  );
});
