/*
 * Checks the tables that `choices` builds: the label lookup, the order and completeness of every
 * set in `Enums`, and the area names that sets must share. The last lines are checked by the type
 * checker alone and assert nothing at run time.
 */
import { expect, it } from 'vitest';

import { Enums } from '@/common/Enums';
import type { ValueOf } from '@/common/enums/choices';

it('gives the label of a number and of its decimal text, and none for anything else', () => {
  const { CHOICES } = Enums.Action;
  expect([CHOICES[Enums.Action.PHY_ADD_FEEDBACK], CHOICES['10']]).toEqual(['Add Feedback', 'Add Feedback']);
  // 'constructor' would find an inherited function if the labels had a prototype.
  expect([11, 0, -1, '1.5', '', 'constructor', NaN].map(value => CHOICES[value])).toEqual(Array(7).fill(undefined));
  // Null marks a known value without a label, while undefined means that the value is unknown.
  expect(Enums.ActivityDurations.CHOICES[Enums.ActivityDurations.NONE]).toBeNull();
});

it('lists every set in ascending order, without a value or an entry lost', () => {
  for (const [name, { CHOICES, CHOICE_LIST, ...constants }] of Object.entries(Enums)) {
    const values = CHOICE_LIST.map(entry => entry.value);
    // The Set drops repeated numbers, so two names for one value make the lists differ in length
    // and fail here. The sort needs its comparer: by default 10 would come before 2.
    expect(values, name).toEqual([...new Set(Object.values(constants))].sort((one, other) => one - other));
    expect(Object.keys(CHOICES), name).toEqual(values.map(String));
  }
});

it('names the areas alike wherever colours are found by the name', () => {
  const { BehaviourArea, MilestoneUITabs, ActivitiesCategory, ActivitiesUITabs } = Enums;
  const areas = ActivitiesUITabs.CHOICE_LIST.map(entry => entry.label);
  // The slices cut off what is no area: here the fifth entry, Age Essentials, and below the tabs
  // Overview (0) and Overdue (5).
  expect(BehaviourArea.CHOICE_LIST.slice(0, 4).map(entry => entry.label)).toEqual(areas);
  expect(MilestoneUITabs.CHOICE_LIST.slice(1, 5).map(entry => entry.label)).toEqual(areas);
  // Both sides are sorted, so only the texts must agree here, not their order.
  expect(
    ActivitiesCategory.CHOICE_LIST.slice(1)
      .map(entry => entry.label)
      .sort(),
  ).toEqual([...areas].sort());
});

// Checked by the compiler: a value or a name that the set doesn't hold is an error.
const female: ValueOf<typeof Enums.Gender> = Enums.Gender.FEMALE;
// @ts-expect-error
const noGender: ValueOf<typeof Enums.Gender> = 5;
// @ts-expect-error
void [female, noGender, Enums.Gender.NONE];
