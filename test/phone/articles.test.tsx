import { afterAll, beforeAll, expect, test } from '@jest/globals';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';

import { type RunningBackend, startBackend } from '../../backend/server';
import { keychain, stored } from './native';

let backend: RunningBackend;

beforeAll(async () => {
  backend = await startBackend({ port: 0 });
  process.env.EXPO_PUBLIC_API_HOST = backend.address;
});

afterAll(() => backend.stop());

async function logIn(): Promise<string> {
  const [{ email: username, password }] = backend.accounts;
  const query = 'mutation ($input: LoginInput!) { login(input: $input) { token } }';
  const variables = { input: { username, password, isMobile: true } };
  const answer = await fetch(`${backend.address}/graphql`, {
    method: 'POST',
    body: JSON.stringify({ query, variables }),
  });
  return ((await answer.json()) as { data: { login: { token: string } } }).data.login.token;
}

test('the next articles come when a parent lets go of the list at its end, not before', async () => {
  keychain.set('authToken', JSON.stringify(await logIn()));
  stored.set('authToken.isProtected', 'true');
  stored.set('deepLink', 'ArticleNavigation');
  const { RootApp } = await import('@/app/RootApp');
  render(<RootApp />);
  const insets = { top: 40, bottom: 30, left: 0, right: 0 };
  fireEvent(screen.root, 'insetsChange', { nativeEvent: { insets, frame: { x: 0, y: 0, width: 390, height: 844 } } });
  await act(async () => undefined);

  const article = await screen.findByRole('button', { name: /^Playing is learning/ });
  const letGoAt = (y: number) =>
    fireEvent(article, 'scrollEndDrag', { nativeEvent: { contentOffset: { y }, contentSize: { height: 5000 } } });
  const pages = () =>
    backend.backend.control.received
      .filter(({ name }) => name === 'APIsArticlesGetArtByCatQuery')
      .map(({ variables }) => (variables as { pageNum: number }).pageNum);

  letGoAt(1000);
  await act(async () => undefined);
  expect(pages()).toEqual([1]);
  letGoAt(4900);
  letGoAt(4900);
  await waitFor(() => expect(pages()).toEqual([1, 2]));
});
