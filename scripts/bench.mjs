import { spawn } from 'node:child_process';
import { rmSync, statSync } from 'node:fs';
import { join } from 'node:path';

import { launch, newPhone, open } from './bench/browser.mjs';
import { buildFloor, floorDist } from './bench/floor.mjs';
import { buildFormer } from './bench/former.mjs';
import { measureList, measurePresses } from './bench/lists.mjs';
import { notMemoised } from './bench/memoised.mjs';
import { bin, buildForBrowser, exportFor, filesBelow, generate, install, once, root } from './tools.mjs';

// npm run bench                 the app as it is
// npm run bench -- a-commit     beside it, in turns, as it was then
const RUNS = 7;
const [formerCommit] = process.argv.slice(2);

await install();
await generate();
await Promise.all([buildForBrowser(), once('floor', ['package-lock.json', 'scripts/bench/floor.mjs'], buildFloor)]);

/** All builds come from the same kind of server and talk to the same backend, so that only what they bring differs. */
let port = 4190;
const servers = [];
function serve(dist) {
  const env = { ...process.env, DIST: dist, PORT: String(++port) };
  servers.push(spawn(bin('tsx'), ['backend/main.ts'], { env, stdio: 'ignore' }));
  return `http://localhost:${port}`;
}

const post = (address, path, body) =>
  fetch(address + path, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify(body),
  }).then(answer => answer.json());

/** Long lists for the family; answers what a signed-in phone has stored. */
async function startFamily(address) {
  for (let tries = 0; ; tries++) {
    try {
      const { accounts } = await post(address, '/control/start', { family: 'many' });
      const query = 'mutation ($input: LoginInput!) { login(input: $input) { token } }';
      const input = { username: accounts[0].email, password: accounts[0].password, isMobile: true };
      const { data } = await post(address, '/graphql', { query, variables: { input } });
      return { authToken: JSON.stringify(data.login.token), phone: '{"thumb":"calm"}' };
    } catch (error) {
      if (tries === 50) throw error;
      await new Promise(done => setTimeout(done, 200));
    }
  }
}

const builds = { 'empty page': floorDist('empty-page'), 'empty home': floorDist('empty-home') };
if (formerCommit) builds.former = await buildFormer(formerCommit);
builds.now = join(root, 'dist');
const browser = await launch();
const median = numbers => numbers.toSorted((a, b) => a - b)[Math.floor(numbers.length / 2)];
const kilobytes = bytes => `${Math.round(bytes / 1024)} KB`;

const places = {};
for (const [name, dist] of Object.entries(builds)) {
  const address = serve(dist);
  places[name] = { address, stored: await startFamily(address) };
}

/** A first visit, and the next one of the same phone, which has kept the scripts and the child. */
async function visit(name, stored, text) {
  const phone = await newPhone(browser, stored);
  const first = await open(phone, places[name].address, text);
  await first.page.waitForLoadState('networkidle').catch(() => undefined);
  await first.page.close();
  const again = await open(phone, places[name].address, text);
  await phone.close();
  return { first: first.time, again: again.time, bytes: first.bytes };
}

const starts = {
  'signed out': { names: ['former', 'now'], text: 'Log In', isSignedIn: false },
  'signed in': { names: ['empty home', 'former', 'now'], text: 'Ella', isSignedIn: true },
  framework: { names: ['empty page'], text: 'Ready', isSignedIn: false },
};

console.log(
  `\nThe whole browser on two cores, 100 ms and 10 Mbit/s, median of ${RUNS} in turns; signed in until the child's name stands.\n`,
);
for (const [start, { names, text, isSignedIn }] of Object.entries(starts)) {
  const present = names.filter(name => places[name]);
  const visits = Object.fromEntries(present.map(name => [name, []]));
  for (let run = 0; run < RUNS; run++) {
    for (const name of present) {
      visits[name].push(await visit(name, isSignedIn ? places[name].stored : { phone: '{"thumb":"calm"}' }, text));
    }
  }
  for (const name of present) {
    const of = key => median(visits[name].map(one => one[key]));
    console.log(
      `${start.padEnd(11)} ${name.padEnd(11)} first visit ${Math.round(of('first'))} ms, again ${Math.round(of('again'))} ms, ${kilobytes(of('bytes'))} script`,
    );
  }
}

/** One phone a list, so that none is measured with another's memory. */
async function onPhone(work, child = ella) {
  const phone = await newPhone(browser, { ...places.now.stored, child: JSON.stringify(child) });
  const app = await open(phone, places.now.address, child.firstName);
  const result = await work(app);
  await phone.close();
  return result;
}

const tab = (page, name) => page.getByRole('tab', { name, exact: true });
const { children } = await fetch(`${places.now.address}/control/state`).then(answer => answer.json());
const named = name => children.find(({ firstName }) => firstName === name);
const ella = named('Ella');
// Her fourth tab is the journal.
const linnea = named('Linnea');

const lists = {
  'journey of 300 milestones': async ({ page }) => {
    await tab(page, 'Milestones').click();
    await tab(page, 'Journey').click();
    await page.locator('[aria-label*="Typical at"]').first().waitFor();
  },
  'journal of 500 entries': async ({ page }) => {
    await tab(page, 'Journal').click();
    await page.getByRole('button', { name: 'Options' }).first().waitFor();
  },
  'all activities of an age': async ({ page }) => {
    await tab(page, 'Activities').click();
    await page.waitForTimeout(2000);
  },
};
console.log('');
for (const [name, reach] of Object.entries(lists)) {
  const { shown, dropped, late, before, after } = await onPhone(
    async app => {
      await reach(app);
      return measureList(app);
    },
    name.startsWith('journal') ? linnea : ella,
  );
  console.log(
    `${name}: ${dropped} of ${shown} frames dropped from end to end and back, ${late} with a part that came a frame later; ${kilobytes(before)} memory before, ${kilobytes(after)} after`,
  );
}

const presses = await onPhone(async ({ page }) => {
  await page.waitForTimeout(2000);
  const press = name => () => tab(page, name).tap();
  return measurePresses(page, {
    'the milestones': press('Milestones'),
    'an answer': () => page.getByRole('radio', { name: 'Sometimes' }).first().tap(),
    'the journey': press('Journey'),
    'the activities': press('Activities'),
    'the home': press('Home'),
  });
});
console.log(
  `\nFrom the press to the next change: ${Object.entries(presses)
    .map(([name, time]) => `${name} ${time} ms`)
    .join(', ')}`,
);

await browser.close();
for (const server of servers) server.kill();

const android = 'node_modules/.cache/bundle-android';
await exportFor('android', android);
const sizeOf = path => filesBelow(path).reduce((sum, file) => sum + statSync(file).size, 0);
console.log(
  `\nAndroid bundle ${kilobytes(sizeOf(join(android, '_expo')))}, its files ${kilobytes(sizeOf(join(android, 'assets')))}`,
);
rmSync(android, { recursive: true, force: true });

console.log(`\nReact’s compiler passes over\n${notMemoised().join('\n')}`);
