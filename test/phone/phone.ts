import { readFileSync } from 'node:fs';
import { request as sendRequest } from 'node:http';
import { runInContext, type Context } from 'node:vm';
import type { ComponentType } from 'react';

import { type RunningBackend, type StartOptions, startBackend } from '../../backend/server';
import { receivedAs, type PlannedAnswer } from '../../backend/server/plans';
import { Bundle, openEngine, type System } from './engine';
import { buttons, draw, flat, holds, isShown, type Item, matches, type Seen, type Wanted } from './screen';

/** What the app takes for its service; the backend runs on a port of its own. */
const SERVICE = 'localhost:4000';
/** Longer than any answer that the backend gives late. */
const SILENCE_MS = 12_000;
/** In seconds on the phone, which take no time. */
const PATIENCE = 20;

/** What the phone answers, unless a test says otherwise. */
const usual = {
  /** or "FaceID", "none" */
  biometry: 'TouchID',
  /** Whether it recognises its owner; null: it waits for a press on "Recognised" or "Cancel". */
  recognises: true as boolean | null,
  /** or "denied", which the app can ask for, "blocked", and for photos "limited" */
  camera: 'granted',
  photoLibrary: 'granted',
  notifications: 'granted',
  /** What the parent says when the app asks for one of these. */
  allows: true,
  /** Files that are picked or taken, by name or with more of what the picker tells; [] cancels; null: one that fits. */
  picks: null as (string | object)[] | null,
  /** Of a calendar or a clock; null: what it opens with. */
  date: null as string | null,
  /** or "slow", by which every answer takes eight seconds, or "none" */
  connection: 'good',
  /** The name of an operation that the service never answers. */
  unanswered: '',
  /** The name of an operation that the service carries out, and whose answer gets lost. */
  lostAnswer: '',
  /** The name of an operation whose answer takes half a minute. */
  lateAnswer: '',
  /** What the app's storage takes for an answer, in milliseconds. */
  storageDelay: 1,
  /** A part of the name of native views that can’t be drawn. */
  brokenView: '',
};
type Settings = typeof usual;

type Push = { title: string; message: string; data?: object };
type Kept = { stored: [string, string][]; keychain: [string, string][]; files: [string, Uint8Array][] };
type Start = Partial<Settings> & {
  link?: string;
  push?: Push;
  kept?: Kept;
  /** Another app than this one, as `exportScript` has named it. */
  bundle?: string;
  /** What is changed on the phone before the app runs, such as a native module's answers. */
  prepare?: (phone: Phone) => void;
};
type Failure = { what: string; where?: string; message: string; stack: string };
/** When a text first stands on the screen */
type Reached = { modules: number; views: number };
type Request = { method: string; url: string; headers: Record<string, string>; body?: string | Uint8Array | null };

/** The stand-in of a native module; a test may put functions of its own into it. */
type NativeModule = Record<string, (...given: unknown[]) => unknown>;

/** What engine/index.js gives. */
type Native = {
  acts: {
    look: () => Seen;
    kept: () => Kept;
    back: () => Promise<boolean>;
    follow: (url: string) => Promise<boolean>;
    wait: (ms: number) => Promise<void>;
  } & Record<
    'press' | 'type' | 'perform' | 'draw' | 'answer' | 'scroll' | 'leave' | 'comeBack' | 'openLink' | 'push' | 'tap',
    (...given: unknown[]) => Promise<void>
  >;
  mistakes: {
    fail: (what: string, error: unknown) => void;
    noteUncaught: (error: unknown) => void;
    take: () => { failures: Failure[]; notes: string[] };
  };
  modules: { moduleOf: (name: string) => NativeModule; takeUnanswered: () => string[] };
  gauge: {
    until: (text: string, note: (reached: Reached) => void) => void;
    takeDrawn: () => { steps: number; components: Map<string, number> };
  };
  now: () => number;
  run: () => Promise<void>;
};

const appConfig = (JSON.parse(readFileSync('app.json', 'utf8')) as { expo: object }).expo;
const opened = new Set<Phone>();

/** When each journey begins, so that none of them passes midnight by chance. */
const morning = new Date();
morning.setHours(10, 0, 0, 0);

export class Phone {
  /** A new phone on which the app starts, with a backend of its own. */
  static async open(system: System, { family, ...start }: Start & Pick<StartOptions, 'family'> = {}) {
    const phone = new Phone(system, await startBackend({ port: 0, family, now: () => morning }));
    try {
      await phone.start(start);
    } catch (error) {
      await phone.end();
      throw error;
    }
    return phone;
  }

  readonly settings = { ...usual };
  private bundle!: Bundle;
  private native!: Native;
  private context!: Context;

  private constructor(
    readonly system: System,
    readonly backend: RunningBackend,
  ) {
    opened.add(this);
    // One clock for both, since time on the phone goes faster.
    backend.backend.now = () => new Date(this.native?.now() ?? morning);
  }

  get state() {
    return this.backend.backend.state;
  }
  /** What the backend has received, and how it answers. */
  get control() {
    return this.backend.backend.control;
  }
  /** The requests that went by this name: that of an operation, of a field of it, or of a vendor service. */
  sent = (name: string) => receivedAs(this.control, name);
  /** The parent who uses this phone. */
  get me() {
    return this.state.users.find(({ email }) => email === this.backend.accounts[0].email)!;
  }

  async start({
    link,
    push,
    bundle = this.system,
    prepare,
    kept = { stored: [], keychain: [], files: [] },
    ...changes
  }: Start): Promise<void> {
    Object.assign(this.settings, changes);
    this.bundle = Bundle.of(bundle);
    const { native, context } = openEngine<Native>({
      system: this.system,
      settings: this.settings,
      now: this.backend.backend.now().getTime(),
      appConfig,
      link,
      push,
      kept,
      nextTurn: () => new Promise(resolve => setImmediate(resolve)),
      send: (request: Request) => this.send(request),
      toText: (bytes: Uint8Array) => Buffer.from(bytes).toString('utf8'),
      toBytes: (text: string) => Buffer.from(text, 'utf8'),
    });
    Object.assign(this, { native, context });
    prepare?.(this);
    this.bundle.script.runInContext(context);
    await native.run();
    this.check();
  }

  /** The app ends and is started again, by a `link` or a `push` if one is given. */
  restart(start: Start = {}): Promise<void> {
    return this.start({ kept: this.native.acts.kept(), ...start });
  }

  private send({ method, url, headers, body }: Request) {
    const { host, pathname, search } = new URL(url);
    if (host !== SERVICE) return Promise.resolve({ error: `nothing leaves this machine, not even for ${host}` });
    const text = Buffer.from(body ?? '');
    if (pathname === '/vendor/crash-reports') this.noteReport(text.toString());
    const { unanswered, lostAnswer, lateAnswer } = this.settings;
    if (unanswered && (pathname.includes(unanswered) || text.includes(`query ${unanswered}`)))
      return Promise.resolve({ error: 'silence', ms: 1e9 });
    const begun = Date.now();
    return new Promise(resolve => {
      const answered = (answer: object) => {
        const ms = Date.now() - begun;
        const isLost = lostAnswer && text.includes(lostAnswer);
        const isLate = lateAnswer && text.includes(lateAnswer);
        resolve({
          ms: isLate ? 30_000 : ms < 300 ? 20 : ms,
          ...(isLost ? { error: 'the connection was cut' } : answer),
        });
      };
      const path = pathname + search;
      const { port } = this.backend;
      const sent = sendRequest({ port, method, path, headers: { ...headers, host: SERVICE }, timeout: SILENCE_MS });
      sent.on('response', response => {
        response.toArray().then(
          parts => answered({ status: response.statusCode, headers: response.headers, bytes: Buffer.concat(parts) }),
          () => answered({ error: 'the connection was cut' }),
        );
      });
      sent.on('timeout', () => {
        answered({ error: 'silence', ms: 1e9 });
        sent.destroy();
      });
      sent.on('error', error => answered({ error: error.message }));
      sent.end(text);
    });
  }

  private noteReport(body: string) {
    const { kind, message, stack } = JSON.parse(body) as Record<string, string>;
    if (kind === 'error') this.native.mistakes.fail('The app told its crash reporter', { message, stack });
  }

  /** Throws what has gone wrong unseen. */
  async close(): Promise<void> {
    await this.end();
    this.check();
  }

  private async end(): Promise<void> {
    await this.backend.stop();
    opened.delete(this);
  }

  /** Throws what has gone wrong since the last look, with its place in the source files. */
  check(): void {
    const { failures, notes } = this.native.mistakes.take();
    const unanswered = this.native.modules.takeUnanswered();
    const [failure] = failures;
    if (!failure) return;
    const { what, where, message, stack } = failure;
    const lines = [`${what}: ${message}`, ...(where ? [`    ${where}`] : []), ...this.bundle.sourcesOf(stack)];
    if (notes.length) lines.push('', 'The console said:', ...notes);
    if (unanswered.length) lines.push('', `These native functions have no stand-in: ${unanswered.join(', ')}`);
    throw new Error([...lines, '', 'On the screen:', draw(this.native.acts.look())].join('\n'));
  }

  private async act<Answer>(work: Promise<Answer>): Promise<Answer> {
    const answer = await work;
    this.check();
    return answer;
  }

  // ---- looking

  /** An app that shows nothing for ten seconds has failed. */
  async look(): Promise<Seen> {
    for (let second = 0; ; second++) {
      const seen = this.native.acts.look();
      if (seen.items.length || seen.dialog || seen.elsewhere) return seen;
      if (second === 10) throw new Error('The screen is empty.');
      await this.wait(1);
    }
  }

  async sees(wanted: Wanted): Promise<boolean> {
    return isShown(await this.look(), wanted);
  }

  /** Also waits, as a parent would. */
  async expect(wanted: Wanted): Promise<void> {
    for (let second = 0; second < PATIENCE; second++) {
      if (await this.sees(wanted)) return;
      await this.wait(1);
    }
    throw new Error(`There is no ${show(wanted)} on the screen:\n${draw(await this.look())}`);
  }

  async expectNot(wanted: Wanted): Promise<void> {
    const seen = await this.look();
    if (isShown(seen, wanted)) throw new Error(`${show(wanted)} is on the screen:\n${draw(seen)}`);
  }

  // ---- doing

  wait = (seconds: number) => this.act(this.native.acts.wait(seconds * 1000));

  /** Lets time pass until the app's own promise has an answer. */
  async answerOf<Answer>(promise: Promise<Answer>): Promise<Answer> {
    let isSettled = false;
    const settle = () => void (isSettled = true);
    promise.then(settle, settle);
    for (let second = 0; !isSettled && second < 60; second++) await this.wait(1);
    this.check();
    return promise;
  }

  /** Also waits, as a parent would, for what can be pressed by this name: a button, a notification. */
  async press(wanted: Wanted, { role, place = 0 }: { role?: string; place?: number } = {}): Promise<void> {
    const { acts } = this.native;
    for (let second = 0; ; second++) {
      const seen = await this.look();
      const answer = seen.dialog?.buttons.findIndex(text => matches(text, wanted)) ?? -1;
      if (answer >= 0) return this.act(acts.answer(answer));
      const notification = seen.notifications.findIndex(text => holds(text, wanted));
      if (notification >= 0) return this.act(acts.tap(notification));
      const found = seen.dialog ? [] : buttons(seen, wanted, role);
      const button = found.filter(({ isDisabled }) => !isDisabled).at(place);
      if (button) return this.act(acts.press(button.id));
      if (second === PATIENCE) throw new Error(`${show(wanted)} can’t be pressed:\n${draw(seen)}`);
      await this.wait(1);
    }
  }

  /** The day of a calendar, or the time of a clock, that is open. */
  confirmDate = () => this.press(this.system === 'ios' ? 'Confirm' : 'OK');

  /** What a screen reader offers beside a press. */
  async perform(action: string, wanted: Wanted): Promise<void> {
    const seen = await this.look();
    const [item] = buttons(seen, wanted);
    if (!item) throw new Error(`${show(wanted)} isn’t there:\n${draw(seen)}`);
    return this.act(this.native.acts.perform(item.id, action));
  }

  /** Into the field with this label or placeholder, in place of what was there. */
  async type(wanted: Wanted, text: string): Promise<void> {
    const seen = await this.look();
    const fields = flat(seen.items).filter(({ kind }) => kind === 'field');
    const field: Item | undefined =
      fields.find(({ name }) => matches(name, wanted)) ?? fields.find(({ name }) => holds(name, wanted));
    if (!field) throw new Error(`There is no field ${show(wanted)}:\n${draw(seen)}`);
    return this.act(this.native.acts.type(field.id, text));
  }

  /** Android's button; on an iPhone a swipe, or what its screen has instead. From another app it leads to this one. */
  async back(): Promise<void> {
    if (await this.act(this.native.acts.back())) return;
    const seen = await this.look();
    const button = ['Back', 'Close', 'Cancel'].flatMap(name => buttons(seen, name)).at(0);
    if (!button) throw new Error(`Nothing leads back:\n${draw(seen)}`);
    await this.act(this.native.acts.press(button.id));
  }

  /** A link on the web page that is shown; tells whether the page goes there itself. */
  follow = (url: string) => this.act(this.native.acts.follow(url));

  /** To this part of the way down, from 0 to 1; then the finger lets go. */
  scroll = (part = 1) => this.act(this.native.acts.scroll(part));

  /** To the phone's home screen. */
  leave = () => this.act(this.native.acts.leave());
  comeBack = ({ minutes = 0 } = {}) => this.act(this.native.acts.comeBack(minutes * 60_000));

  /** A link is tapped elsewhere while the app runs. */
  openLink = (url: string) => this.act(this.native.acts.openLink(url));
  /** A notification arrives; press its text to tap it. */
  push = (push: Push) => this.act(this.native.acts.push(push));

  /** What lies on the phone: the values of the app's storage, the keys of the protected one, the files' addresses. */
  kept() {
    const { stored, keychain, files } = this.native.acts.kept();
    const names = (pairs: [string, unknown][]) => pairs.map(([name]) => name);
    return { stored: Object.fromEntries(stored), keychain: names(keychain), files: names(files) };
  }

  /** What a log-out would ask about. */
  unsent = () => Object.keys(this.kept().stored).filter(key => key.startsWith('unsent'));

  /** All that lies on the phone, for a later `restart({ kept })` from this moment. */
  remember = () => this.native.acts.kept();

  textIn(file: string): string {
    const bytes = new Map(this.native.acts.kept().files).get(file);
    if (!bytes) throw new Error(`There is no ${file} on the phone.`);
    return Buffer.from(bytes).toString('utf8');
  }

  async logIn({ email, password } = this.backend.accounts[0]): Promise<void> {
    await this.press('Log In');
    await this.type('Email', email);
    await this.type('Password', password);
    await this.press('Log In');
    await this.wait(5);
  }

  // ---- behind the screens

  /** The next answer to this operation, or to this field of one. */
  plan(operation: string, give: PlannedAnswer['give'], more: Omit<PlannedAnswer, 'operation' | 'give'> = {}): void {
    this.control.answers.push({ operation, give, ...more });
  }

  /** The stand-in of a native module by the name with which its library asks for it. */
  module = (name: string): NativeModule => this.native.modules.moduleOf(name);

  /** A file of the app as it runs on this phone, such as load<typeof import('@/platform/alert')>('src/platform/alert.ts') */
  load<Exports>(path: string): Exports {
    return runInContext(`__r(${this.bundle.moduleAt(path)})`, this.context) as Exports;
  }

  get gauge() {
    return this.native.gauge;
  }

  /** Shows a component of the app by itself, such as one of src/platform. */
  draw = <Props extends object>(component: ComponentType<Props>, props: Props) =>
    this.act(this.native.acts.draw(component, props));

  owns = (promise: Promise<unknown>) => runInContext('Promise', this.context) === promise.constructor;
  noteUncaught = (error: unknown) => this.native.mistakes.noteUncaught(error);
}

const show = (wanted: Wanted) => (typeof wanted === 'string' ? `“${wanted}”` : String(wanted));

/** On a phone nobody hears of these: they would end Node.js. */
const listeners = process.listeners('unhandledRejection');
process.removeAllListeners('unhandledRejection');
process.on('unhandledRejection', (error, promise) => {
  if (promise instanceof Promise) {
    if (listeners.length === 0) throw error;
    for (const listener of listeners) listener(error, promise);
  } else {
    [...opened].find(phone => phone.owns(promise))?.noteUncaught(error);
  }
});
