/*
 * Checks the links to a centre's place in the map and the host name taken from its web address,
 * above all for input that is incomplete or has special characters.
 */
import { expect, test } from 'vitest';

import { hostOf, mapLink } from '@/reports/nextSteps/eisCenters';

const centre = { address: '12 Oak St #4 & Elm, 50%', latitude: 44.9, longitude: -93.2 };

test('an address with signs of its own stays whole in the map link', () => {
  // Raw, the # would start a fragment and the & a new parameter; encoded as %23 and %26 they
  // remain part of the address.
  expect(mapLink(centre, false)).toBe('geo:0,0?q=44.9,-93.2(12%20Oak%20St%20%234%20%26%20Elm%2C%2050%25)');
  expect(mapLink(centre, true)).toBe('maps://0,0?q=12%20Oak%20St%20%234%20%26%20Elm%2C%2050%25@44.9,-93.2');
});

test.each([
  ['0 and 0', { ...centre, latitude: 0, longitude: 0 }],
  ['one coordinate only', { ...centre, longitude: null }],
])('there is no way to %s', (_, place) => {
  expect(mapLink(place, false)).toBeUndefined();
});

test.each([
  ['https://eis.example.org/centers/12', 'eis.example.org'],
  ['eis.example.org', undefined],
  ['', undefined],
  [null, undefined],
])('the site of %s is %s', (link, host) => {
  expect(hostOf(link)).toBe(host);
});
