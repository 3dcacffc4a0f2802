/*
 * Checks profileInput as a table: a row lays its changes over one base profile, gives the former
 * account, and names just the fields it cares about, since toMatchObject ignores the others.
 */
import { expect, test } from 'vitest';

import { profileInput, type ProfileValues } from './profileInput';

/**
 * The base has empty or null fields, so a row about clearing needs to give only the former
 * account.
 */
const values: ProfileValues = {
  name: 'Maya',
  email: 'maya@example.com',
  telephoneNumber: '',
  postalCode: '',
  race: null,
  countryCode: null,
  isBiometric: false,
};
const cleared = (code: boolean, phone: boolean, zipcode: boolean) => ({
  hasClearedCountryCode: code,
  hasClearedPhone: phone,
  hasClearedZipcode: zipcode,
});

// The numbers 8, 3 and 2 are written out rather than taken from Enums, so a changed enum value
// fails here.
test.each([
  ['one word is a first name', {}, {}, { firstName: 'Maya', lastName: '' }],
  ['all others are the last', { name: 'Maya Lou Lindqvist' }, {}, { firstName: 'Maya', lastName: 'Lou Lindqvist' }],
  ['what never was can’t be cleared', {}, { phone: null, zipcode: '' }, cleared(false, false, false)],
  ['what was is', {}, { countryCode: '+1', phone: '6125550142', zipcode: '55414' }, cleared(true, true, true)],
  ['no race and no lock have values of their own', {}, {}, { race: 8, authenticationMethod: 3 }],
  ['the lock', { isBiometric: true }, { authentication_method: 1 }, { authenticationMethod: 2 }],
])('%s', (_, changes, user, expected) => {
  expect(profileInput({ ...values, ...changes }, user)).toMatchObject(expected);
});
