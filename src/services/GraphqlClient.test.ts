// @vitest-environment jsdom
import { beforeEach, expect, test, vi } from 'vitest';

import currentUserQuery, {
  type AuthenticatedNavigationQuery,
} from '@/app/operations/__generated__/AuthenticatedNavigationQuery.graphql';
import { fetchFields, fetchQuery, mutate, mutate2 } from '@/services/GraphqlClient';
import { LocalStorage } from '@/services/LocalStorage';
import { failureOf } from '@/services/outcome';
import updateProfileMutation, {
  type apiUpdateProfileMutation,
} from '@/settings/operations/__generated__/apiUpdateProfileMutation.graphql';
import videosQuery, {
  type SmartDetectionApisGetSmartMilestoneVideosQuery,
} from '@/smartdetection/operations/__generated__/SmartDetectionApisGetSmartMilestoneVideosQuery.graphql';

const send = vi.fn();
/**
 * Each call gets this same Response, and the body of a Response can be read only once. A test that
 * has to read two answers must set a second one.
 */
const answer = (body: string) => send.mockResolvedValue(new Response(body));
const data = { updateProfile: { user: null } };
const errors = [{ message: 'A' }, { message: 'B' }];

beforeEach(() => {
  vi.stubGlobal('fetch', send);
  send.mockReset();
  // The token test expects its first request to go out with nobody signed in, so nothing stored by
  // an earlier test may remain.
  localStorage.clear();
});

// The last column is what the callbacks leave behind: 'success', or the failure message with ',
// refused' added when it came from the service. An empty `errors` list still counts as success,
// while errors beside usable data make the whole mutation fail, their messages joined as 'A; B'.
test.each([
  ['data', JSON.stringify({ data, errors: [] }), 'success'],
  ['data beside errors', JSON.stringify({ data, errors }), 'A; B, refused'],
  ['only errors', JSON.stringify({ data: null, errors }), 'A; B, refused'],
  ['neither', '{"data":null}', 'We’re having trouble connecting. Please try again.'],
  ['nothing at all', 'null', 'We’re having trouble connecting. Please try again.'],
  ['a page of text', '<h1>502</h1>', 'We’re having trouble connecting. Please try again.'],
  ['no answer', undefined, 'We couldn’t connect. Please check your connection.'],
])('a mutation that gets %s ends once', async (_, body, outcome) => {
  // An undefined body stands for a `fetch` that rejects, which it does with a TypeError when no
  // answer can be had.
  if (body === undefined) send.mockRejectedValue(new TypeError('Failed to fetch'));
  else answer(body);
  const ends: string[] = [];
  await mutate<apiUpdateProfileMutation>({
    mutation: updateProfileMutation,
    input: {},
    onSuccess: () => ends.push('success'),
    onFailure: (message, fromService) => ends.push(fromService ? `${message}, refused` : message),
  });
  // Comparing the whole list proves that one callback ran, and once: a second call of either would
  // leave two entries.
  expect(ends).toEqual([outcome]);
});

/**
 * No message is given here, so `toMatchObject` checks only that the failure isn't put down to the
 * service.
 */
const lost = { fromService: false };
const refused = { message: 'A; B', fromService: true };

// 'nothing' and 'a refusal' carry the same null for `me`; only the errors tell them apart.
// `fetchQuery` returns the first and throws for the second.
test.each([
  ['a value', { data: { me: 'Maya' } }, { me: 'Maya' }],
  ['nothing', { data: { me: null } }, { me: null }],
  ['a refusal', { data: { me: null }, errors }, refused],
  ['a refusal of everything', { data: null, errors }, refused],
  ['no usable answer', { data: null }, lost],
])('a query that gets %s tells it from the others', async (_, reply, expected) => {
  answer(JSON.stringify(reply));
  // Turning a rejection into a plain value lets one assertion serve both the rows that resolve and
  // those that fail.
  const outcome = await fetchQuery<AuthenticatedNavigationQuery>(currentUserQuery).catch((error: unknown) => error);
  expect(outcome).toMatchObject(expected);
});

// `fetchFields` hands over the list together with the refusal, filed under the field that its
// `path` names. `fetchQuery` would throw on this same reply, because the refused count is null.
test('one refused field doesn’t hide another that has come', async () => {
  const variables = { childId: '1' };
  const reply = {
    data: { getMilestoneVideos: [], milestoneVideosCount: null },
    errors: [{ message: 'Busy', path: ['milestoneVideosCount'] }],
  };
  answer(JSON.stringify(reply));
  expect(await fetchFields<SmartDetectionApisGetSmartMilestoneVideosQuery>(videosQuery, variables)).toEqual({
    data: reply.data,
    refused: { milestoneVideosCount: { message: 'Busy', fromService: true } },
  });
});

test('a mistake of our own reaches the crash reporter, and the parent hears nothing of the connection', async () => {
  answer('{}');
  // Nothing is awaited between this call and the look at `send`, so the report has to be on its
  // way before `failureOf` returns.
  const { message } = failureOf(new TypeError('undefined is not a function'));
  expect(message).toBe('Something went wrong. Please try again.');
  expect(send.mock.calls[0][0]).toMatch(/crash-reports$/);
  expect(JSON.parse(send.mock.calls[0][1].body)).toMatchObject({ message: 'undefined is not a function' });
});

test('each request carries the token of its moment, and only what the operation declares', async () => {
  answer(JSON.stringify({ data }));
  const request = { mutation: updateProfileMutation, onSuccess: () => undefined };
  await mutate2({ ...request, variables: { input: { zipcode: '1' }, other: 2 } });
  // The token is stored as JSON text, '"abc"', and decoded again for the header, which gives 'JWT
  // abc'.
  LocalStorage.onLogin('abc');
  await mutate2({ ...request, variables: {} });

  const sent = send.mock.calls.map(([, { headers, body }]) => ({ headers, variables: JSON.parse(body).variables }));
  const json = { 'Content-Type': 'application/json' };
  // `other` is dropped because the operation doesn't declare it, and the `input` left out of the
  // second request is sent as null.
  expect(sent).toEqual([
    { headers: json, variables: { input: { zipcode: '1' } } },
    { headers: { ...json, Authorization: 'JWT abc' }, variables: { input: null } },
  ]);
});
