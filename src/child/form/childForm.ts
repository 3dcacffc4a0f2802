/*
 * Turns a child's record into form answers and back into the inputs of the create and update
 * mutations. A profile goes through profileForm when it opens; on saving, withNews lays the
 * touched answers over a fresh record and updateInput builds the input from the result. A new
 * child goes through createInput instead. hasGeneral and hasClinical decide whether the profile's
 * save buttons work.
 */
import { genderOptions, POUNDS, YES, yesNoOptions } from '@/child/form/childOptions';
import { GramToPounds, KgToGrams, PoundsToGrams } from '@/child/form/WeightConversions';
import type { CreateChildInput } from '@/child/operations/__generated__/APIsChildAddChildMutation.graphql';
import type { UpdateChildInput } from '@/child/operations/__generated__/APIsChildEditChildMutation.graphql';
import { type ChildPhoto, constructChildPhotoMedia, isNewPhoto } from '@/child/saving/childPhoto';
import { Enums } from '@/common/Enums';
import type { Child } from '@/common/types';
import { fullName } from '@/common/utils/childNames';
import { childPicture } from '@/common/utils/childPicture';
import { splitName } from '@/common/utils/text';
import { type FormOption, optionOf } from '@/components/form/options';

/** The answers about a child. A new child is asked for those up to `weekBorn`. */
export type ChildForm = {
  name: string;
  gender?: FormOption;
  /** YYYY-MM-DD; empty until a day is chosen. */
  dob: string;
  race: number | null;
  relation: number | null;
  photo: ChildPhoto;
  isPremature?: FormOption;
  weekBorn: number;
  zipCode: string;
  weightUnit: number;
  /** Kilograms with the other unit. */
  weightInPound: number;
  /** Hundreds of grams with the other unit. */
  weightInOunces: number;
  /** Until then the stored weight counts, which is finer than the numbers shown. */
  isWeightChanged: boolean;
  isParentAsd?: FormOption;
  isSiblingAsd?: FormOption;
};

export const FULL_TERM = 40;
/**
 * Shown when the stored weight is missing or 0. Left as it is, it is sent as 3175.14659 g from the
 * Clinical tab, while a save from General leaves the stored value alone.
 */
const USUAL_WEIGHT = { lb: 7, oz: 0 };

export const emptyForm: ChildForm = {
  name: '',
  dob: '',
  race: null,
  relation: null,
  photo: {},
  weekBorn: 36,
  zipCode: '',
  weightUnit: POUNDS,
  weightInPound: 0,
  weightInOunces: 0,
  isWeightChanged: false,
};

/**
 * `== null` also catches undefined, so an unanswered question stays unanswered instead of becoming
 * No.
 */
const yesNo = (answer?: boolean | null) => (answer == null ? undefined : yesNoOptions[answer ? 0 : 1]);

export function profileForm(child: Child): ChildForm {
  const picture = childPicture(child);
  const weight = child.weight ? GramToPounds(child.weight) : USUAL_WEIGHT;
  return {
    name: fullName(child),
    gender: optionOf(genderOptions, child.gender),
    dob: child.dob ?? '',
    race: child.races ?? null,
    relation: child.relation ?? null,
    photo: picture ? { path: picture } : {},
    isPremature: yesNo(Boolean(child.isBirthPremature)),
    weekBorn: child.birthPrematureWeek ?? FULL_TERM,
    zipCode: child.zipcode ?? '',
    weightUnit: POUNDS,
    weightInPound: weight.lb,
    weightInOunces: weight.oz,
    isWeightChanged: false,
    isParentAsd: yesNo(child.isParentsAsd),
    isSiblingAsd: optionOf(yesNoOptions, child.isSiblingAsd),
  };
}

const WEIGHT = ['weightUnit', 'weightInPound', 'weightInOunces'];

/**
 * Another caregiver may have changed the child while the form was open. What this parent hasn't touched since it was
 * `opened` is saved as the child has it `now`.
 */
export function withNews(form: ChildForm, opened: ChildForm, now: ChildForm): ChildForm {
  // Answers are compared by identity, so an untouched option or photo must still be the object
  // from `opened`. The three weight keys go together: with 7 lb 11 oz opened, 8 lb set and 6 lb 2
  // oz stored meanwhile, keeping the pounds alone would give 8 lb 2 oz. A new photo is kept even
  // when `opened` already held it, since the record doesn't have it yet.
  const isKept = (key: string) =>
    form[key as keyof ChildForm] !== opened[key as keyof ChildForm] ||
    (form.isWeightChanged && WEIGHT.includes(key)) ||
    (key === 'photo' && isNewPhoto(form.photo));
  return { ...now, ...Object.fromEntries(Object.entries(form).filter(([key]) => isKept(key))) };
}

/** What no child can be saved without. */
export function hasGeneral({ name, gender, dob, race, relation }: ChildForm): boolean {
  return Boolean(name.trim() && gender && dob && race && race !== Enums.Races.NONE && relation);
}

export function hasClinical(form: ChildForm): boolean {
  // The larger weight number must be above 0, so a newly picked unit blocks saving until it is
  // set.
  return Boolean(form.weightInPound && form.isParentAsd && form.isSiblingAsd && form.weekBorn);
}

/**
 * hasFile is true for a stored photo as well, while fileUploadData lists only a new one.
 */
const commonInput = (form: ChildForm) => ({
  ...splitName(form.name.trim()),
  gender: form.gender?.value,
  dob: form.dob,
  races: form.race ?? Enums.Races.NONE,
  relation: form.relation,
  hasFile: form.photo.path !== undefined,
  isAddressSameParent: false,
  isScreeningPermitted: true,
  fileUploadData: constructChildPhotoMedia(form.photo),
});

/**
 * A week set before the answer went back to No must not be sent.
 */
export function createInput(form: ChildForm): CreateChildInput {
  return {
    ...commonInput(form),
    birthPrematureWeek: form.isPremature?.value === YES ? form.weekBorn : FULL_TERM,
  };
}

type Save = {
  /** The tab that shows the weight sends what it shows. */
  isWeightShown: boolean;
  isDobUpdated: boolean;
  parentInviteId?: string;
};

/**
 * `child` must be the current record: its weight and isLowBirthWeight pass through, as the form
 * can't show the one exactly or the other at all. Unanswered questions about ASD are sent as
 * undefined, not as No.
 */
export function updateInput(child: Child, form: ChildForm, save: Save): UpdateChildInput {
  // Both take the larger number first: 3 and 5 give 3500 g in kilograms.
  const toGrams = form.weightUnit === POUNDS ? PoundsToGrams : KgToGrams;
  return {
    ...commonInput(form),
    id: child.id,
    birthPrematureWeek: form.weekBorn,
    zipcode: form.zipCode,
    weight:
      save.isWeightShown || form.isWeightChanged
        ? toGrams(form.weightInPound, form.weightInOunces)
        : (child.weight ?? undefined),
    isLowBirthWeight: child.isLowBirthWeight ?? undefined,
    isParentsAsd: form.isParentAsd && form.isParentAsd.value === YES,
    parentAsdRelation: Enums.ParentsASDRelation.NONE,
    siblingAsdRelation: form.isSiblingAsd?.value,
    daycareInvitationId: save.parentInviteId,
    isDobUpdated: save.isDobUpdated,
  };
}
