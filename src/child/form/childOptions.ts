/*
 * Holds the choices the child forms offer, as labels with the values that are stored and sent.
 */
import { ImageIconFiles } from '@/assets/Images';
import { Enums } from '@/common/Enums';
import { type FormOption, without } from '@/components/form/options';

const { Gender, Races } = Enums;

export const genderOptions: FormOption[] = [
  { label: 'Male', value: Gender.MALE, imageUrl: ImageIconFiles.MALE },
  { label: 'Female', value: Gender.FEMALE, imageUrl: ImageIconFiles.FEMALE },
];

export const YES = 1;
/**
 * Yes must stay first: yesNo in childForm picks by index, 0 for true and 1 for false.
 */
export const yesNoOptions: FormOption[] = [
  { label: 'Yes', value: YES },
  { label: 'No', value: 2 },
];

export const POUNDS = 1;
export const weightUnits: FormOption[] = [
  { label: 'Pounds', value: POUNDS },
  { label: 'Kilogram', value: 2 },
];

export const raceOptions = without(Races.CHOICE_LIST, Races.NONE);
