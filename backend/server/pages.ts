/*
 * Serves the web pages that links lead to: texts from website, and two forms, for a new password
 * and for joining a care circle. A GET shows the form and a POST sends it in. Then reset or join
 * does the work and returns a text, or throws one, and either text takes the form's place on the
 * page.
 */
import { website } from '../content/website';
import { isAlive, useUp } from '../subjects/account/codes';
import { isPasswordRight } from '../subjects/account/passwords';
import { setPassword, userByEmail } from '../subjects/account/users';
import { followInvitation } from '../subjects/caregivers/invite';
import { contextOf } from './endpoint';
import { readText, sendText, type Exchange } from './http';
import { readingPage } from './readingPage';

/** Where the app's links lead, and those of e-mails and invitations: in real life, to the service's website */
export async function pages(exchange: Exchange): Promise<void> {
  const { request, response, url } = exchange;
  const reading = website[url.pathname];
  // Found by exact path, whatever the method, and before any body is read.
  if (reading) return sendText(response, 'text/html', readingPage({ site: 'Rarerodud Vadezo', ...reading }));

  const given = new URLSearchParams(request.method === 'POST' ? await readText(request) : '');
  const code = url.searchParams.get('code') ?? '';
  let message = '';
  if (request.method === 'POST') {
    try {
      // A POST to a path other than /invitation is treated as a password reset. Failures are
      // caught here and shown as the message of a page with status 200.
      message = url.pathname === '/invitation' ? join(code, given, exchange) : reset(code, given, exchange);
    } catch (error) {
      message = (error as Error).message;
    }
  }
  sendText(response, 'text/html', page(url.pathname, message));
}

/**
 * The code has to be one for resetPassword; the same text with another purpose isn't found. It is
 * used up last, so when setPassword throws, useUp isn't reached.
 */
function reset(code: string, given: URLSearchParams, exchange: Exchange): string {
  const context = contextOf(exchange);
  const sent = context.state.codes.find(other => other.purpose === 'resetPassword' && other.code === code);
  const user = context.state.users.find(({ id }) => id === sent?.userId);
  if (!sent || !user || !isAlive(sent, context))
    throw new Error('This link is no longer valid. You can request a new one in the app.');
  setPassword(user, given.get('password') ?? '', context);
  useUp(sent, context);
  return 'Your password has been changed. You can now log in to the app with it.';
}

/**
 * An unknown address and a wrong password get the same text, so the page doesn't tell which of the
 * two was wrong. The invitation is followed only after this login.
 */
function join(code: string, given: URLSearchParams, { backend }: Exchange): string {
  const user = userByEmail(given.get('email'), backend.state);
  if (!user || !isPasswordRight(given.get('password') ?? '', user.password)) {
    throw new Error('Please enter valid credentials.');
  }
  followInvitation(backend, code, user);
  return 'You’ve joined the care circle. Open the app to continue.';
}

function page(path: string, message: string): string {
  const forms: Record<string, string> = {
    '/reset-password': `<h1>Choose a new password</h1>
      <label>New password <input name="password" type="password" minlength="8" required autocomplete="new-password"></label>
      <button>Save</button>`,
    '/invitation': `<h1>Join the care circle</h1>
      <p>Log in with your account. If you don’t have one yet, create it in the app first.</p>
      <label>Email <input name="email" type="email" required></label>
      <label>Password <input name="password" type="password" required></label>
      <button>Join</button>`,
  };
  const form =
    forms[path] ?? '<p>This page is part of the service’s website, which the local backend does not have.</p>';
  // The form has no action, so the browser posts to the address it is on, ?code=… included. With
  // an address of its own that left out the query, the code would be lost.
  return `<!doctype html>
<html lang="en"><meta charset="utf-8"><meta name="viewport" content="width=device-width">
<title>Rarerodud Vadezo</title>
<style>
  body { font: 16px/1.5 system-ui, sans-serif; color: #212121; max-width: 24rem; margin: 3rem auto; padding: 0 1rem }
  label, input, button { display: block; width: 100%; box-sizing: border-box; font: inherit }
  label { margin: 1rem 0 } input, button { padding: .75rem; border-radius: .5rem; border: 1px solid #25858f }
  button { background: #25858f; color: white }
</style>
<form method="post">${message ? `<p role="status">${message}</p>` : form}</form>`;
}
