// @vitest-environment jsdom
import { beforeEach, expect, test, vi } from 'vitest';

import currentUserQuery, {
  type AuthenticatedNavigationQuery,
} from '@/app/operations/__generated__/AuthenticatedNavigationQuery.graphql';
import { fetchQuery, mutate, mutate2 } from '@/services/GraphqlClient';
import { LocalStorage } from '@/services/LocalStorage';
import updateProfileMutation, {
  type apiUpdateProfileMutation,
} from '@/settings/operations/__generated__/apiUpdateProfileMutation.graphql';

const send = vi.fn();
const answer = (body: string) => send.mockResolvedValue(new Response(body));
const data = { updateProfile: { user: null } };
const errors = [{ message: 'A' }, { message: 'B' }];

beforeEach(() => {
  vi.stubGlobal('fetch', send);
  send.mockReset();
  localStorage.clear();
});

test.each([
  ['data', JSON.stringify({ data, errors: [] }), 'success'],
  ['data beside errors', JSON.stringify({ data, errors }), 'A; B, refused'],
  ['only errors', JSON.stringify({ data: null, errors }), 'A; B, refused'],
  ['neither', '{"data":null}', 'The service gave no usable answer. Please try again.'],
  ['nothing at all', 'null', 'The service gave no usable answer. Please try again.'],
  ['a page of text', '<h1>502</h1>', 'The service gave no usable answer. Please try again.'],
  ['no answer', undefined, 'The service could not be reached. Please check your connection.'],
])('a mutation that gets %s ends once', async (_, body, outcome) => {
  if (body === undefined) send.mockRejectedValue(new TypeError('Failed to fetch'));
  else answer(body);
  const ends: string[] = [];
  await mutate<apiUpdateProfileMutation>({
    mutation: updateProfileMutation,
    input: {},
    onSuccess: () => ends.push('success'),
    onFailure: (message, fromService) => ends.push(fromService ? `${message}, refused` : message),
  });
  expect(ends).toEqual([outcome]);
});

test('a query gives what the service has, and fails without data', async () => {
  answer(JSON.stringify({ data: { me: null }, errors }));
  expect(await fetchQuery<AuthenticatedNavigationQuery>(currentUserQuery)).toEqual({ me: null });
  answer(JSON.stringify({ data: { me: null }, errors }));
  await expect(fetchQuery(currentUserQuery, {}, { isWhole: true })).rejects.toMatchObject({ message: 'A; B' });
  answer(JSON.stringify({ data: null, errors }));
  await expect(fetchQuery(currentUserQuery)).rejects.toMatchObject({ message: 'A; B', fromService: true });
});

test('each request carries the token of its moment, and only what the operation declares', async () => {
  answer(JSON.stringify({ data }));
  const request = { mutation: updateProfileMutation, onSuccess: () => undefined };
  await mutate2({ ...request, variables: { input: { zipcode: '1' }, other: 2 } });
  LocalStorage.onLogin('abc');
  await mutate2({ ...request, variables: {} });

  const sent = send.mock.calls.map(([, { headers, body }]) => ({ headers, variables: JSON.parse(body).variables }));
  const json = { 'Content-Type': 'application/json' };
  expect(sent).toEqual([
    { headers: json, variables: { input: { zipcode: '1' } } },
    { headers: { ...json, Authorization: 'JWT abc' }, variables: { input: null } },
  ]);
});
