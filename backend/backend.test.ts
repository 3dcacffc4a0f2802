/*
 * Runs the backend as a real HTTP server and talks to it from outside, with GraphQL posts, plain
 * fetches and form uploads. One server serves all tests here, and its records are set back to the
 * sample family ahead of each one, so a test may change accounts and children freely. The control
 * addresses let a test read sent messages and the stored state, end sessions, or arrange a faulty
 * answer. Since those records are shared, the tests have to run one after another.
 */
import { afterAll, beforeAll, beforeEach, describe, expect, it } from 'vitest';
import { links } from '../src/common/links';
import { startBackend, type RunningBackend } from './server';

let running: RunningBackend;

beforeAll(async () => {
  // Port 0 lets the system pick a free port, so addresses are built from running.address and not
  // from a fixed number.
  running = await startBackend({ port: 0 });
});
afterAll(() => running.stop());
// The promise is returned, so a test begins only when the records are back; a test that needs
// others calls start again itself.
beforeEach(() => tell('start', { family: 'sample' }));

async function tell(what: string, body: object) {
  const response = await fetch(`${running.address}/control/${what}`, {
    method: 'POST',
    body: JSON.stringify(body),
  });
  return response.json();
}

const heard = async (what: string) => (await fetch(`${running.address}/control/${what}`)).json();

/**
 * Without a token no Authorization header is sent at all. The HTTP status isn't looked at:
 * refusals come back as data and errors, while a body that isn't JSON makes the promise reject.
 */
async function ask(query: string, variables = {}, token = '') {
  const response = await fetch(`${running.address}/graphql`, {
    method: 'POST',
    headers: token ? { Authorization: `JWT ${token}` } : {},
    body: JSON.stringify({ query, variables }),
  });
  return response.json();
}

/**
 * A refused login has null in place of the token's object, so reading the token throws and the
 * calling test ends there.
 */
async function logIn(username = 'maya.lindqvist@example.com', password = 'sunny-garden-8'): Promise<string> {
  const text = 'mutation ($input: LoginInput!) { login(input: $input) { token } }';
  return (await ask(text, { input: { username, password } })).data.login.token;
}

async function register(email: string): Promise<string> {
  const text = 'mutation ($input: RegisterInput!) { register(input: $input) { user { id } } }';
  const input = {
    fullName: 'Tom Becker',
    username: email,
    password: 'first-day-home',
    hasSelectedTermsAndConditions: true,
  };
  // The answer isn't checked here; a failed registration shows in the login that follows.
  await ask(text, { input });
  return logIn(email, input.password);
}

describe('answers', () => {
  it('leaves the field of a refused mutation null beside the errors', async () => {
    const text = 'mutation ($input: LoginInput!) { login(input: $input) { token } }';
    const refused = await ask(text, { input: { username: 'maya.lindqvist@example.com', password: 'wrong' } });
    // toEqual wants data to be an object with a null field, not null as a whole.
    expect(refused.data).toEqual({ login: null });
    expect(refused.errors).toHaveLength(1);
  });

  it('leaves it null, too, when there is no such day as the one given', async () => {
    const text = 'mutation ($input: CreateChildInput!) { createChild(input: $input) { child { id } } }';
    // 2023 has no February 29. The uploads below use 2024-02-29, which exists.
    const refused = await ask(text, { input: { firstName: 'Ida', dob: '2023-02-29' } }, await logIn());
    // toMatchObject compares the length of arrays, so [{}] stands for exactly one error with
    // whatever content.
    expect(refused).toMatchObject({ data: { createChild: null }, errors: [{}] });
  });

  it('names an operation that it has no answer for', async () => {
    const answer = await ask('{ openEndedContent }', {}, await logIn());
    expect(answer.data).toEqual({ openEndedContent: null });
    expect(answer.errors[0].message).toContain('openEndedContent');
  });

  it('gives no child to a stranger, nor to somebody who is not signed in', async () => {
    const { data } = await ask('{ children { id } }', {}, await logIn());
    const query = `{ child(id: "${data.children[0].id}") { firstName } }`;
    const stranger = await register('tom.becker@example.com');
    // A valid session of an unrelated account, a token that was never given out, and none. For the
    // last, ask leaves the header out, whereas the journey request still sends one without a
    // token.
    for (const token of [stranger, 'made-up', '']) {
      const answer = await ask(query, {}, token);
      expect(answer).toMatchObject({ data: { child: null }, errors: [{}] });
      const journey = `${running.address}/journey/?child_id=${data.children[0].id}&timezone=Europe/Oslo`;
      expect((await fetch(journey, { headers: { Authorization: `JWT ${token}` } })).ok).toBe(false);
    }
  });

  it('ends all sessions when a password is reset by the link of the e-mail', async () => {
    // This token is taken before the reset, to see below that it no longer works afterwards.
    const former = await logIn();
    await ask('mutation { forgotPassword(input: { email: "maya.lindqvist@example.com" }) { user { id } } }');
    const [{ link }] = await heard('messages');
    // Called twice with the same link: the first call changes the password and uses the link up,
    // the second has to be turned away.
    const choose = () => fetch(link, { method: 'POST', body: new URLSearchParams({ password: 'another-garden' }) });
    expect(await (await choose()).text()).toContain('Your password has been changed');
    expect(await (await choose()).text()).toContain('no longer valid');
    expect((await ask('{ me }', {}, former)).data.me).toBeNull();
    expect(await logIn('maya.lindqvist@example.com', 'another-garden')).toBeTruthy();
  });

  it('asks a caregiver who followed an invitation for the relation, once', async () => {
    await tell('start', { family: 'invited' });
    const token = await logIn('ruth.adler@example.com', 'tea-at-four');
    // The me field is itself a JSON string, so it needs parsing again after ask has parsed the
    // answer.
    const me = async () => JSON.parse((await ask('{ me }', {}, token)).data.me);
    const { invitation } = (
      await ask(`{ invitation(id: "${(await me()).caregiver_invitation_id}") { child { id } } }`, {}, token)
    ).data;
    const text =
      'mutation ($input: ReactUpdateVillagerRelationInput!) { reactUpdateVillagerRelation(input: $input) { villager { id } } }';
    await ask(text, { input: { childId: invitation.child.id, relation: 9 } }, token);
    // Once the relation is given, the invitation id is gone from me, so there is nothing left to
    // ask about.
    expect(await me()).toMatchObject({ caregiver_invitation_id: null, child_count: 1 });
  });

  it('deletes an account by the right code alone, and leaves shared children to the others', async () => {
    const token = await logIn();
    const otpId = (await ask('{ smsOtp(isEmail: true) { id } }', {}, token)).data.smsOtp.id;
    const [{ code }] = await heard('messages');
    const text = 'mutation ($input: VerifyOtpMutationInput!) { verifyOtp(input: $input) { smsOtp { id } } }';
    const verify = (otp: string) => ask(text, { input: { otpId, otp, isEmail: true } }, token);
    // The wrong code must differ from the real one: 0000 is tried, or 0001 if the real one happens
    // to be 0000. The wrong try must not use up the code, as the same otpId is verified again
    // below.
    expect((await verify(code === '0000' ? '0001' : '0000')).errors).toHaveLength(1);
    expect((await ask('{ me }', {}, token)).data.me).not.toBeNull();
    await verify(code);
    expect((await ask('{ me }', {}, token)).data.me).toBeNull();
    const father = await logIn('erik.lindqvist@example.com');
    expect((await ask('{ children { id } }', {}, father)).data.children).toHaveLength(4);
  });

  // Empty, not an address, and already taken by another account of the sample family.
  it.each(['', 'maya', 'erik.lindqvist@example.com'])(
    'keeps the email address when the new one is "%s"',
    async email => {
      const token = await logIn();
      const text = 'mutation ($input: UpdateProfleInput!) { updateProfile(input: $input) { user { email } } }';
      // The valid first name is sent along to show that a refused update saves nothing: the name
      // has to stay as it was.
      expect((await ask(text, { input: { email, firstName: 'Mia' } }, token)).errors).toHaveLength(1);
      const me = JSON.parse((await ask('{ me }', {}, token)).data.me);
      expect(me).toMatchObject({ email: 'maya.lindqvist@example.com', firstName: 'Maya' });
    },
  );

  // CLOSED is an ordinary answer with success false; WRONG1 is a refusal, with a null field and an
  // error.
  it.each([
    ['HARBOR', { data: { inviteClinic: { success: true } } }],
    ['CLOSED', { data: { inviteClinic: { success: false } } }],
    ['WRONG1', { data: { inviteClinic: null }, errors: [{}] }],
  ])('judges the clinic code %s', async (clinicIcode, expected) => {
    const token = await logIn();
    const { data } = await ask('{ children { id } }', {}, token);
    const text = 'mutation ($input: ParentClinicInvitationInput!) { inviteClinic(input: $input) { success } }';
    const input = { childId: data.children[0].id, clinicIcode };
    expect(await ask(text, { input }, token)).toMatchObject(expected);
  });
});

describe('uploads', () => {
  // Ten bytes in which each digit equals its own offset, so a requested range can be read off the
  // result.
  const photo = new Blob(['0123456789'], { type: 'image/png' });

  async function newChild(token: string) {
    const text = 'mutation ($input: CreateChildInput!) { createChild(input: $input) { child { id } fileUploadData } }';
    const fileUploadData = [{ kind: 1, fileExt: 'png', url: 'blob:photo' }];
    const input = { firstName: 'Ida', dob: '2024-02-29', hasFile: true, fileUploadData };
    const { child, fileUploadData: targets } = (await ask(text, { input }, token)).data.createChild;
    return { id: child.id as string, target: targets[0] };
  }

  // Changes win over the signed fields of the same name, which is how a test forges one. The
  // content type is left to fetch, which has to add the boundary of the form.
  function post(target: { upload_url: { url: string; fields: Record<string, string> } }, changes = {}) {
    const form = new FormData();
    for (const [name, value] of Object.entries({ ...target.upload_url.fields, ...changes })) {
      form.append(name, value as string);
    }
    form.append('file', photo, 'beach.png');
    return fetch(target.upload_url.url, { method: 'POST', body: form });
  }

  // Takes the id of the upload target, not that of the child.
  const confirm = (id: string, token: string) =>
    ask(`mutation { multipleFileUploadSuccess(input: { files: ["${id}"] }) { success } }`, {}, token);

  it('shows a photo only when it has arrived and was confirmed', async () => {
    const token = await logIn();
    const { id, target } = await newChild(token);
    const picture = async () =>
      (await ask(`{ child(id: "${id}") { multimediaUrls } }`, {}, token)).data.child.multimediaUrls;

    expect((await post(target, { signature: 'forged' })).status).toBe(403);
    expect((await confirm(target.id, token)).errors).toHaveLength(1);
    expect((await post(target)).status).toBe(204);
    // Arrival alone isn't enough: the list stays empty until the upload is confirmed.
    expect(await picture()).toEqual([]);
    expect((await confirm(target.id, token)).data.multipleFileUploadSuccess.success).toBe(true);

    const [{ url }] = await picture();
    // Both ends of a range count, so 2-4 are three of the ten bytes: 234.
    const part = await fetch(url, { headers: { Range: 'bytes=2-4' } });
    expect([part.status, part.headers.get('content-range'), await part.text()]).toEqual([206, 'bytes 2-4/10', '234']);
  });

  it('refuses or cuts an upload on request, and keeps nothing of it', async () => {
    const token = await logIn();
    const { target } = await newChild(token);
    // Both orders are placed before the first upload, and each is used up by one: the first is
    // refused, though with status 200, the second breaks off, and the third arrives normally.
    await tell('uploads', { file: 'beach.png', give: 'refuse', status: 200 });
    await tell('uploads', { give: 'cut' });
    expect((await post(target)).status).toBe(200);
    await expect(post(target)).rejects.toThrow();
    expect((await confirm(target.id, token)).errors).toHaveLength(1);
    expect((await post(target)).status).toBe(204);
  });
});

describe('control', () => {
  it('gives the next answer as it was told, by operation or by field', async () => {
    const query = 'query TopBarQuery { notificationsCount }';
    const token = await logIn();
    await tell('answers', { operation: 'TopBarQuery', give: 'errors', messages: ['One.', 'Two.'] });
    // The name of the operation matches here; the orders below go by the field instead. Each holds
    // for one answer, so the last request gets the real count again.
    expect(await ask(query, {}, token)).toMatchObject({
      data: { notificationsCount: null },
      errors: [{ message: 'One.' }, { message: 'Two.' }],
    });
    await tell('answers', { operation: 'notificationsCount', give: 'null' });
    expect(await ask(query, {}, token)).toEqual({ data: null });
    await tell('answers', { operation: 'notificationsCount', give: 'notJson' });
    // The SyntaxError comes from parsing the body in ask; when the connection is cut, fetch itself
    // fails.
    await expect(ask(query, {}, token)).rejects.toThrow(SyntaxError);
    await tell('answers', { operation: 'notificationsCount', give: 'cut' });
    await expect(ask(query, {}, token)).rejects.toThrow('fetch failed');
    expect(await ask(query, {}, token)).toEqual({ data: { notificationsCount: 2 } });
  });

  it('ends the sessions of one account or of all', async () => {
    const [maya, erik] = [await logIn(), await logIn('erik.lindqvist@example.com')];
    const signedIn = async () => [(await ask('{ me }', {}, maya)).data.me, (await ask('{ me }', {}, erik)).data.me];
    await tell('sign-out', { email: 'maya.lindqvist@example.com' });
    expect(await signedIn()).toEqual([null, expect.any(String)]);
    // Without an email, the sessions of all accounts end.
    await tell('sign-out', {});
    expect(await signedIn()).toEqual([null, null]);
  });

  it('starts from the records that it shows, and gives no id a second time', async () => {
    // lastId is left out of the records sent back, so new ids can't simply be counted on from it.
    const { lastId: _, ...state } = await heard('state');
    const ella = state.children[0];
    await tell('start', { state: { ...state, children: [{ ...ella, firstName: 'Elsa' }] } });
    const token = await logIn();
    const text = 'mutation { createChild(input: { firstName: "Ida", dob: "2024-02-29" }) { child { id } } }';
    const created = (await ask(text, {}, token)).data.createChild.child.id;
    const { data } = await ask('{ children { id firstName } }', {}, token);
    expect(data.children).toEqual([
      { id: ella.id, firstName: 'Elsa' },
      { id: created, firstName: 'Ida' },
    ]);
    // The number must be new among the ids of every kind, also those of children dropped above.
    // For Child57 this looks for 57 and a closing quote, so 571 doesn't count as a match.
    expect(JSON.stringify(state)).not.toContain(`${created.replace('Child', '')}"`);
  });
});

describe('website', () => {
  it('has the legal pages that the app leads to, and their links stay on it', async () => {
    // Only the path of each public link is used, on the running server.
    for (const link of [links.terms_Conditions, links.privacy_Policy]) {
      const page = await (await fetch(running.address + new URL(link).pathname)).text();
      expect(page).toMatch(/Last (modified|updated)/);
      expect(page).not.toContain('href="http');
    }
  });
});
