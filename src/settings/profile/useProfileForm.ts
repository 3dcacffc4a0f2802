/*
 * Holds the state of the profile form and hands it out in two kinds. Typed fields live in
 * useFields with their rules, while race, country code and lock live in a state of their own
 * beside the account they were read from. The values function joins both into the ProfileValues
 * that profileInput takes.
 */
import { useState } from 'react';

import { Enums } from '@/common/Enums';
import type { CurrentUser } from '@/common/types';
import { ValidationMessages } from '@/common/ValidationMessages';
import { ValidationPatterns } from '@/common/ValidationPatterns';
import { type Rule, useFields } from '@/components/form/useFields';
import type { ProfileValues } from '@/settings/profile/profileInput';
import { useStoreState } from '@/store/hooks';

/**
 * An empty value passes without meeting the pattern, so a parent can leave the field blank or
 * empty it.
 */
const optional =
  (pattern: RegExp, message: string): Rule =>
  value =>
    !value || pattern.test(value) ? undefined : message;

const rules = {
  name: () => undefined,
  email: optional(ValidationPatterns.EMAIL, ValidationMessages.EMAIL_ADDRESS),
  telephoneNumber: optional(ValidationPatterns.PHONE_NUMBER, ValidationMessages.PHONE),
  postalCode: optional(ValidationPatterns.ZIPCODE, ValidationMessages.ZIPCODE_ERROR_MESSAGE),
};

type Choices = Pick<ProfileValues, 'race' | 'countryCode' | 'isBiometric'>;

/**
 * The account's NONE becomes null, the form's sign for no choice; profileInput turns it back when
 * saving.
 */
const choicesOf = (user: CurrentUser | null): Choices => ({
  race: user?.race === Enums.Races.NONE ? null : (user?.race ?? null),
  countryCode: user?.countryCode || null,
  isBiometric: user?.authentication_method === Enums.UserAuthenticationMethods.BIOMETRIC,
});

/** Starts as the account is. The choices follow the account each time it is loaded anew, but for `unverifiedCode`. */
export function useProfileForm(unverifiedCode?: string | null) {
  const user = useStoreState(state => state.currentUser);
  const [chosen, setChosen] = useState({ user, choices: choicesOf(user) });
  // Compared by identity and set while rendering, so the choices of the former account are not
  // painted first. The new user must be stored along with them, or this condition would hold on
  // each render and never settle. For unverifiedCode only undefined means there is none: null
  // replaces the account's code too.
  if (chosen.user !== user) {
    const choices = choicesOf(user);
    setChosen({ user, choices: unverifiedCode === undefined ? choices : { ...choices, countryCode: unverifiedCode } });
  }
  const { field, isValid } = useFields(rules, {
    name: `${user?.firstName ?? ''} ${user?.lastName ?? ''}`,
    email: user?.email ?? '',
    telephoneNumber: user?.phone ?? '',
    postalCode: user?.zipcode ?? '',
  });

  // Removes first and cuts afterwards, so that removed characters don't use up the 5 places of a
  // postal code. Without `most`, slice keeps the whole text.
  const digits = (name: 'telephoneNumber' | 'postalCode', most?: number) => {
    const { onChange, ...rest } = field(name);
    const onChangeText = (text: string) => onChange(text.replace(ValidationPatterns.NUMBER_ONLY, '').slice(0, most));
    return { ...rest, onChangeText };
  };

  return {
    user,
    isValid,
    name: field('name'),
    email: field('email'),
    telephoneNumber: digits('telephoneNumber'),
    postalCode: digits('postalCode', 5),
    choices: chosen.choices,
    // Builds on the latest state, so two choices made before the next render both stay.
    choose: (change: Partial<Choices>) =>
      setChosen(latest => ({ ...latest, choices: { ...latest.choices, ...change } })),
    values: (): ProfileValues => ({
      name: field('name').value,
      email: field('email').value,
      telephoneNumber: field('telephoneNumber').value,
      postalCode: field('postalCode').value,
      ...chosen.choices,
    }),
  };
}
