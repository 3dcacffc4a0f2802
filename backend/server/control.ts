/*
 * Steers the running backend over HTTP: swaps its records, queues wrong or late answers and shows
 * what was received. A request passes one check for the local machine and then a switch on method
 * and path. The cases change the shared backend object in place, so later requests find the new
 * state and plans there. Plans are only queued here; the code that answers a matching request
 * takes them out. Refusals are thrown as HttpError and left to the caller.
 */
import { startFamily } from '../families';
import type { State } from '../records/state';
import { userByEmail } from '../subjects/account/users';
import { reviewsOf } from '../subjects/smartDetection/reviews';
import { HttpError, readJson, sendJson, sendText, type Exchange } from './http';
import { answerKinds, newControl, release, uploadKinds, type PlannedAnswer, type PlannedUpload } from './plans';

const guide = `The local backend can be told what to do while it runs, from this machine only. Bodies are JSON.

POST /control/start      {"family": "sample"}
                         Forgets everything, starts anew and answers the accounts that can log in:
                           sample    four children, one of them archived, and their care circle
                           many      the same with 300 milestones
                           new       an account without a child
                           newborn   a newborn with a nearly empty home; a second account that opens the app first
                           invited   the sample, and a neighbor who has followed an invitation
                           screened  the sample with Juno, Ida, Mats and Vera: an autism screening that is half
                                     answered, one that needs its interview, one passed and one failed
                           empty     nobody
                         {"state": {…}} starts from given records instead, as GET /control/state shows them;
                         a user's password may be plain text.
POST /control/answers    {"operation": "createChild", "give": "errors", "messages": ["Try again."]}
                         What the next request gets, by the name of the operation or of its field, or
                         "journey" for that request:
                           errors    the field null beside these messages; nothing is done
                           empty     the field null, as where there is nothing; nothing is done
                           null      {"data": null}; nothing is done
                           late      the right answer as of now, "ms" milliseconds later, or without them when
                                     it is released
                           lost      {"data": null}, although it is done
                           notJson   a page of text
                           cut       the connection closes without an answer
                           silence   no answer, and the connection stays open
                         "times": 3 holds for the next three requests.
POST /control/uploads    {"file": "beach.jpg", "give": "refuse", "status": 403}
                         What the next upload gets, or the next one of the named file:
                           refuse    another answer than 204; the file is not kept
                           late      204, but "ms" milliseconds later, or when it is released
                           cut       the connection breaks in the middle of the file
POST /control/release    What is held back as "late" leaves now.
POST /control/detect     Every video that is in processing has its result now, not in a minute.
POST /control/vendors    {"remote-config": {"warm_welcome": "true"},
                          "version-check": {"isNeeded": true, "latestVersion": "2.0.0", "storeUrl": "https://…"},
                          "attribution": {"~referring_link": "http://localhost:4000/link/articles"}}
                         What the vendor services answer from now on; what is left out stays.
POST /control/sign-out   {"email": "maya.lindqvist@example.com"}
                         Ends the account's sessions, as a new password does, or without an address everybody's.
GET  /control/requests   every request, upload and vendor post received since the start, in order
GET  /control/messages   the e-mails and text messages that would have been sent, with their links and codes
GET  /control/state      every record
`;

export async function control({ request, response, url, address, backend }: Exchange): Promise<void> {
  const from = request.socket.remoteAddress ?? '';
  const isHere = /^(::ffff:)?127\.|^::1$/.test(from) && /^(localhost|127\.|\[::1\])/.test(url.hostname);
  // A request without an Origin header, as command line tools send it, counts as coming from the
  // backend's own address; a browser page of another origin names that origin and gets 403.
  const { origin = address } = request.headers;
  if (!isHere || origin !== address) throw new HttpError(403, 'Only from the machine that runs the backend.');
  const asked = `${request.method} ${url.pathname.replace(/\/$/, '')}`;
  switch (asked) {
    case 'GET /control':
      return sendText(response, 'text/plain', guide);
    case 'GET /control/requests':
      return sendJson(response, backend.control.received);
    case 'GET /control/messages':
      return sendJson(response, backend.state.messages);
    case 'GET /control/state':
      return sendJson(response, backend.state);
    case 'POST /control/start': {
      const { family, state } = (await readJson(request)) as { family?: string; state?: Partial<State> };
      // Runs before anything is replaced: if it throws, the old state, plans and held answers stay
      // as they were. Given records win over a family name, and a body of {} starts the sample.
      const started = start(state ?? family ?? 'sample', backend.now());
      // Has to come before the control is replaced: the waiting answers are in the held list of
      // the old one, which no later release would reach, and their clients would wait on.
      release(backend.control);
      Object.assign(backend, { state: started.state, control: newControl() });
      return sendJson(response, { accounts: started.accounts });
    }
    case 'POST /control/answers':
      // Plans wait in the order they came, and the first that fits is taken. With two for
      // createChild, the first with "times": 2, requests one and two get the first plan and
      // request three the second.
      backend.control.answers.push(planned<PlannedAnswer>(await readJson(request), answerKinds));
      return sendJson(response, backend.control.answers);
    case 'POST /control/uploads':
      backend.control.uploads.push(planned<PlannedUpload>(await readJson(request), uploadKinds));
      return sendJson(response, backend.control.uploads);
    case 'POST /control/release':
      release(backend.control);
      return sendJson(response, {});
    case 'POST /control/detect': {
      const { state, now } = backend;
      for (const child of state.children) reviewsOf(child, { state, now });
      // A review that has milestoneIds, even an empty list, keeps its time; the others become
      // ready at this moment.
      for (const review of state.videoReviews)
        review.readyAt = review.milestoneIds ? review.readyAt : now().toISOString();
      return sendJson(response, {});
    }
    case 'POST /control/vendors':
      // Replaces service by service, not setting by setting: {"remote-config": {}} removes
      // warm_welcome but leaves version-check and attribution alone.
      Object.assign(backend.control.vendors, await readJson(request));
      return sendJson(response, backend.control.vendors);
    case 'POST /control/sign-out': {
      const { email } = (await readJson(request)) as { email?: string };
      endSessions(backend.state, email);
      return sendJson(response, {});
    }
    default:
      throw new HttpError(404, `No ${asked}.\n\n${guide}`);
  }
}

/**
 * Without an address user is undefined, so the filter keeps no session; with one, the sessions of
 * other users stay. An address without an account is refused first, as it would otherwise end
 * everybody's sessions.
 */
function endSessions(state: State, email?: string): void {
  const user = email && userByEmail(email, state);
  if (email && !user) throw new HttpError(400, `${email} has no account.`);
  state.sessions = state.sessions.filter(({ userId }) => user && userId !== user.id);
}

function start(...given: Parameters<typeof startFamily>) {
  try {
    return startFamily(...given);
  } catch (error) {
    throw new HttpError(400, (error as Error).message);
  }
}

/**
 * Checks nothing but give; a missing one becomes the text "undefined" and is refused too. The
 * caller has to pair Plan with the list of its own kinds.
 */
function planned<Plan>(body: Record<string, unknown>, kinds: readonly string[]): Plan {
  if (!kinds.includes(String(body.give))) throw new HttpError(400, `"give" is one of ${kinds.join(', ')}.`);
  return body as Plan;
}
