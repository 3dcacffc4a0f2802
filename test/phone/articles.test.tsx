/*
 * Starts the app already signed in and on the article list, then lets go of the list at different
 * heights. The page numbers the backend has received tell when more articles were asked for.
 */
import { expect, test } from '@jest/globals';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { keychain, stored } from './native';
import { openApp, useBackend } from './runningApp';

const backend = useBackend();

/**
 * Fetches a token from the backend directly, which spares this test the log-in form.
 */
async function logIn(): Promise<string> {
  const [{ email: username, password }] = backend().accounts;
  const query = 'mutation ($input: LoginInput!) { login(input: $input) { token } }';
  const variables = { input: { username, password, isMobile: true } };
  const answer = await fetch(`${backend().address}/graphql`, {
    method: 'POST',
    body: JSON.stringify({ query, variables }),
  });
  return ((await answer.json()) as { data: { login: { token: string } } }).data.login.token;
}

test('the next articles come when a parent lets go of the list at its end, not before', async () => {
  // All three entries have to be in place before `openApp`, which finds the token and the page to
  // open in them.
  keychain.set('authToken', JSON.stringify(await logIn()));
  stored.set('authToken.isProtected', 'true');
  stored.set('deepLink', 'ArticleNavigation');
  await openApp();

  const article = await screen.findByRole('button', { name: /^Playing is learning/ });
  const letGoAt = (y: number) =>
    fireEvent(article, 'scrollEndDrag', { nativeEvent: { contentOffset: { y }, contentSize: { height: 5000 } } });
  const pages = () =>
    backend()
      .backend.control.received.filter(({ name }) => name === 'APIsArticlesGetArtByCatQuery')
      .map(({ variables }) => (variables as { pageNum: number }).pageNum);

  letGoAt(1000);
  await act(async () => undefined);
  expect(pages()).toEqual([1]);
  // The content is 5000 high, so 1000 is far from its end and 4900 is close. Letting go there
  // twice must ask for page 2 once, giving `[1, 2]` and not `[1, 2, 2]`.
  letGoAt(4900);
  letGoAt(4900);
  await waitFor(() => expect(pages()).toEqual([1, 2]));
});
