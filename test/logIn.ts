/*
 * Logs in over the GraphQL endpoint, without a browser, and returns the token.
 */
import type { RunningBackend } from '../backend/server';

/** The token of the family's first account, as if the app had logged in. */
export async function logIn(backend: RunningBackend): Promise<string> {
  const [account] = backend.accounts;
  const query = 'mutation ($input: LoginInput!) { login(input: $input) { token } }';
  const variables = { input: { username: account.email, password: account.password, isMobile: true } };
  const answer = await fetch(`${backend.address}/graphql`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ query, variables }),
  });
  const { data } = (await answer.json()) as { data: { login: { token: string } } };
  // Emptied in place, so whoever holds this array sees it empty too, and the login leaves no entry
  // for a test to count.
  backend.backend.control.received.length = 0;
  return data.login.token;
}
