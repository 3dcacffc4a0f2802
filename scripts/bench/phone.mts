import { Session } from 'node:inspector/promises';

import { Phone } from '../../test/phone/phone.ts';
import { buildForPhone } from '../phoneBundle.mjs';
import { once } from '../tools.mjs';
import { buildPhoneFloor, phoneFloor } from './floor.mjs';

/*
 * What the app makes an Android phone do. Modules, views and components are counted; the engine's time is only worth
 * something beside that of the empty home, measured in the same run.
 */
const RUNS = 30;
/** In microseconds, between two looks at what the engine does. */
const INTERVAL = 200;
const CHILD = 'Ella';
const OTHER_CHILD = 'Noah';

type Start = { modules: number; views: number; ms: number };

/** Microseconds that the engine spent on the app's own script until `end`. */
async function timeOf(work: () => Promise<{ end: number }>): Promise<number> {
  const session = new Session();
  session.connect();
  await session.post('Profiler.enable');
  await session.post('Profiler.setSamplingInterval', { interval: INTERVAL });
  await session.post('Profiler.start');
  const { end } = await work();
  const { profile } = await session.post('Profiler.stop');
  session.disconnect();

  const ofApp = new Set<number>();
  // A node comes before those that it has called: what the language has built in counts for the app, not the stand-ins for
  // what is native, nor the gauge.
  for (const { id, callFrame, children = [] } of profile.nodes) {
    if (callFrame.url.endsWith('app.js')) ofApp.add(id);
    else if (callFrame.url) ofApp.delete(id);
    if (ofApp.has(id)) children.forEach(child => ofApp.add(child));
  }
  let now = profile.startTime;
  let sum = 0;
  profile.samples!.forEach((id, index) => {
    const passed = profile.timeDeltas![index];
    now += passed;
    // In a longer pause the computer was busy with something else.
    if (now <= end && ofApp.has(id)) sum += Math.min(passed, 2 * INTERVAL);
  });
  return sum;
}

/** A start of a phone that knows its parent, until the child's name stands. */
async function measureStart(phone: Phone, kept: ReturnType<Phone['remember']>, bundle?: string): Promise<Start> {
  let reached: Pick<Start, 'modules' | 'views'> | undefined;
  const time = await timeOf(async () => {
    let end = 0;
    const prepare = ({ gauge }: Phone) =>
      gauge.until(CHILD, counted => {
        reached = counted;
        end = Number(process.hrtime.bigint() / 1000n);
      });
    await phone.start({ kept, bundle, prepare });
    return { end };
  });
  if (!reached) throw new Error(`${CHILD} hasn’t appeared.`);
  return { ...reached, ms: time / 1000 };
}

async function drawnBy(phone: Phone, act: () => Promise<void>) {
  await phone.wait(5);
  phone.gauge.takeDrawn();
  await act();
  await phone.wait(5);
  const { steps, components } = phone.gauge.takeDrawn();
  const most = [...components].sort(([, a], [, b]) => b - a).slice(0, 8);
  const sum = [...components.values()].reduce((all, count) => all + count, 0);
  return `${String(sum).padStart(5)} components in ${steps} steps, most of them ${most.map(([name, count]) => `${name} ${count}`).join(', ')}`;
}

await buildForPhone('android');
await once('phone-floor', ['package-lock.json', 'scripts/bench/floor.mjs'], buildPhoneFloor);

const phone = await Phone.open('android');
await phone.logIn();
await phone.expect(CHILD);
const kept = phone.remember();
const apps = { 'empty home': phoneFloor, 'the app': undefined };
const starts: Record<string, Start[]> = {};
// In turns, so that whatever else the computer does slows both down.
for (let run = 0; run < RUNS; run++) {
  for (const [name, bundle] of Object.entries(apps)) {
    (starts[name] ??= []).push(await measureStart(phone, kept, bundle));
  }
}
/** Single starts come out far too quick or too slow. */
const middle = (name: string) => starts[name].toSorted((one, other) => one.ms - other.ms)[RUNS / 2];

const tell = (name: string, { modules, views }: Omit<Start, 'ms'>, share: number) =>
  console.log(
    `${name.padEnd(11)} ${String(modules).padStart(4)} modules, ${String(views).padStart(3)} views, ${share.toFixed(2)} times the engine’s time for the empty home`,
  );
console.log('\nAn Android phone, signed in, until the child’s name stands:\n');
for (const name of Object.keys(apps)) tell(name, middle(name), middle(name).ms / middle('empty home').ms);
tell('goal', { modules: 900, views: 150 }, 1.77);

console.log('\nWhat is drawn by\n');
const { gauge } = phone;
const steps: Record<string, () => Promise<void>> = {
  'opening the activities': () => phone.press('Activities', { role: 'tab' }),
  'opening the milestones': () => phone.press('Milestones', { role: 'tab' }),
  'the activities again': () => phone.press('Activities', { role: 'tab' }),
  'the milestones again': () => phone.press('Milestones', { role: 'tab' }),
  'an answer': () => phone.press('Sometimes'),
  'a change of child': async () => {
    await phone.press('Home', { role: 'tab' });
    await phone.press(new RegExp(`^${CHILD}`));
    await phone.wait(5);
    gauge.takeDrawn();
    await phone.press(new RegExp(`^${OTHER_CHILD}`));
  },
};
for (const [name, act] of Object.entries(steps)) console.log(`${name.padEnd(23)} ${await drawnBy(phone, act)}`);
await phone.close();
