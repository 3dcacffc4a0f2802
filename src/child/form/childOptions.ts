import { ImageIconFiles } from '@/assets/Images';
import { Enums } from '@/common/Enums';
import { getOrderedArray } from '@/common/utils/lists';
import type { FormOption } from '@/components/form/options';

const { Gender, Relation, Races } = Enums;

export const genderOptions: FormOption[] = [
  { label: 'Male', value: Gender.MALE, imageUrl: ImageIconFiles.MALE },
  { label: 'Female', value: Gender.FEMALE, imageUrl: ImageIconFiles.FEMALE },
];

export const YES = 1;
export const yesNoOptions: FormOption[] = [
  { label: 'Yes', value: YES },
  { label: 'No', value: 2 },
];

export const POUNDS = 1;
export const weightUnits: FormOption[] = [
  { label: 'Pounds', value: POUNDS },
  { label: 'Kilogram', value: 2 },
];

const without = (list: readonly { label: string; value: number }[], ...values: number[]): FormOption[] =>
  list.filter(({ value }) => !values.includes(value));

export const raceOptions = without(Races.CHOICE_LIST, Races.NONE);

/** The family first, with the parents at the top. */
const relations = getOrderedArray<FormOption, 'value'>(
  Relation.CHOICE_LIST.map(option =>
    option.value === Relation.NANNY ? { ...option, label: 'Nanny / Babysitter' } : option,
  ),
  [10, 11, 3, 4, 5, 6, 2, 1, 7, 8, 12, 9, 14],
  'value',
);

export const relationOptions = without(relations, Relation.DAYCARE, Relation.PHYSICIAN, Relation.ADMIN);

/** Who follows an invitation may also look after the child for a living. */
export const invitedRelationOptions = without(relations, Relation.ADMIN);
