/*
 * Turns the values of the profile form into the input of the update mutation. The former account
 * serves only to tell a field that was emptied from one that never had a value.
 */
import { Enums } from '@/common/Enums';
import type { CurrentUser } from '@/common/types';
import { isEmpty, splitName } from '@/common/utils/text';

const { BIOMETRIC, NO_ACTIVATION } = Enums.UserAuthenticationMethods;

export type ProfileValues = {
  name: string;
  email: string;
  telephoneNumber: string;
  postalCode: string;
  /**
   * Null while nothing is chosen; it is sent as Enums.Races.NONE.
   */
  race: number | null;
  countryCode: string | null;
  isBiometric: boolean;
};

/** The whole profile, changed or not. What the parent has emptied is named, since an empty value alone means "as it was". */
export function profileInput(values: ProfileValues, user: Partial<CurrentUser>) {
  const { telephoneNumber: phone, postalCode: zipcode, countryCode } = values;
  // Both halves are needed: '55414' before and '' now gives true, while null before and '' now
  // gives false.
  const isCleared = (former: string | null | undefined, now: string | null) => !isEmpty(former) && isEmpty(now);
  return {
    ...splitName(values.name),
    race: values.race ?? Enums.Races.NONE,
    countryCode,
    hasClearedCountryCode: isCleared(user.countryCode, countryCode),
    phone,
    hasClearedPhone: isCleared(user.phone, phone),
    zipcode,
    hasClearedZipcode: isCleared(user.zipcode, zipcode),
    email: values.email,
    isDeviceIdUpdated: false,
    authenticationMethod: values.isBiometric ? BIOMETRIC : NO_ACTIVATION,
  };
}
