import { Session } from 'node:inspector/promises';

import { Phone } from '../../test/phone/phone.ts';
import { buildForPhone } from '../phoneBundle.mjs';
import { once } from '../tools.mjs';
import { buildPhoneFloor, phoneFloor } from './floor.mjs';

/*
 * What the app makes an Android phone do. Modules, views and components are counted; the engine's time is only worth
 * something beside that of the empty home, measured in the same run.
 */
const RUNS = 7;
const CHILD = 'Ella';
const OTHER_CHILD = 'Noah';

type Start = { modules: number; views: number; ms: number };

/** Microseconds that the engine spent on the app's own script until `end`. */
async function timeOf(work: () => Promise<{ end: number }>): Promise<number> {
  const session = new Session();
  session.connect();
  await session.post('Profiler.enable');
  await session.post('Profiler.setSamplingInterval', { interval: 200 });
  await session.post('Profiler.start');
  const { end } = await work();
  const { profile } = await session.post('Profiler.stop');
  session.disconnect();

  const ofApp = new Set<number>();
  // A node comes before those that it has called.
  for (const { id, callFrame, children = [] } of profile.nodes) {
    if (callFrame.url.endsWith('app.js')) ofApp.add(id);
    if (ofApp.has(id)) children.forEach(child => ofApp.add(child));
  }
  let now = profile.startTime;
  let sum = 0;
  profile.samples!.forEach((id, index) => {
    now += profile.timeDeltas![index];
    if (now <= end && ofApp.has(id)) sum += profile.timeDeltas![index];
  });
  return sum;
}

const median = (numbers: number[]) => numbers.toSorted((a, b) => a - b)[Math.floor(numbers.length / 2)];

/** A start of a phone that knows its parent, until the child's name stands. */
async function measureStart(phone: Phone, kept: ReturnType<Phone['remember']>, bundle?: string) {
  let reached: Pick<Start, 'modules' | 'views'> | undefined;
  const times: number[] = [];
  for (let run = 0; run < RUNS; run++) {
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
    times.push(time / 1000);
  }
  if (!reached) throw new Error(`${CHILD} hasn’t appeared.`);
  return { ...reached, ms: median(times) };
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
const starts = {
  'empty home': await measureStart(phone, kept, phoneFloor),
  'the app': await measureStart(phone, kept),
};
console.log('\nAn Android phone, signed in, until the child’s name stands:\n');
for (const [name, { modules, views, ms }] of Object.entries(starts)) {
  const share = (ms / starts['empty home'].ms).toFixed(2);
  console.log(
    `${name.padEnd(11)} ${String(modules).padStart(5)} modules, ${views} views, ${ms.toFixed(0)} ms (${share})`,
  );
}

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
