/*
 * Measures how quick and how large the app is, on a phone and in a browser, and prints what it
 * finds as tables. The phone part runs a script inside each checkout; the browser part starts a
 * backend for each build and visits them all with one shared browser. Given a commit, it builds
 * that as well and shows it beside the present state, with an almost empty app for comparison. The
 * measurements are awaited one after another, so that they don't slow each other down. The
 * backends run until the process exits.
 */
import { spawn } from 'node:child_process';
import { existsSync, rmSync, statSync } from 'node:fs';
import { join } from 'node:path';

import { launch, newPhone, open } from './bench/browser.mjs';
import { buildFloor, floorDist } from './bench/floor.mjs';
import { buildFormer } from './bench/former.mjs';
import { measureList, measurePresses } from './bench/lists.mjs';
import { notMemoised } from './bench/memoised.mjs';
import { bin, buildForBrowser, exportFor, filesBelow, generate, install, once, root, run } from './tools.mjs';

// npm run bench                 the app as it is
// npm run bench -- a-commit     beside it, as it was then
const RUNS = 7;
const [formerCommit] = process.argv.slice(2);

await install();
await generate();
const former = formerCommit && (await buildFormer(formerCommit));

const megabytes = bytes => `${(bytes / 1024 / 1024).toFixed(1)} MB`;
const print = (title, rows) => {
  // The first row sets the number of columns and the widest cell their width: cells of 4 and 6
  // characters are both padded to 6. Cells have to be strings, since a number has no length.
  const widths = rows[0].map((_, column) => Math.max(...rows.map(row => row[column].length)));
  const lines = rows.map(row => row.map((cell, column) => cell.padEnd(widths[column])).join('   '));
  console.log(`\n${title}\n\n${lines.join('\n')}`);
};

// ---- On a phone: each commit is measured by its own tools, beside the same empty home.

const measurePhone = cwd => run(join(root, bin('tsx')), ['scripts/bench/phone.mts'], { cwd });
if (former) {
  console.log(`\n==== ${formerCommit}`);
  // A commit without this script is still compared in the browser further down.
  if (existsSync(join(former, 'scripts/bench/phone.mts'))) await measurePhone(former);
  else console.log('\nThis commit can’t measure what it makes a phone do.');
  console.log('\n==== now');
}
await measurePhone(root);

const android = 'node_modules/.cache/bundle-android';
await exportFor('android', android);
/**
 * Adds up the sizes on disk, so 3145728 bytes read as 3.0 MB.
 */
const sizeOf = path => megabytes(filesBelow(join(android, path)).reduce((sum, file) => sum + statSync(file).size, 0));
console.log(`\nThe phone gets ${sizeOf('_expo')} of code, and ${sizeOf('assets')} of pictures, fonts and films.`);
rmSync(android, { recursive: true, force: true });

const passedOver = notMemoised();
if (passedOver.length > 0) {
  console.log('\nReact’s compiler passes over these, so what they hand on is new each time, and drawn again:\n');
  console.log(passedOver.join('\n'));
}

// ---- In a browser: all builds come from the same kind of server, so that only what they bring differs.

await Promise.all([buildForBrowser(), once('floor', ['package-lock.json', 'scripts/bench/floor.mjs'], buildFloor)]);
const browser = await launch();
const servers = [];
// Also runs when an uncaught error ends the script, so that the backends don't keep their ports
// afterwards.
process.on('exit', () => servers.forEach(server => server.kill()));

const post = (address, path, body) =>
  fetch(address + path, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify(body),
  }).then(answer => answer.json());

/** A backend with long lists for the family, and what a signed-in phone has stored. */
async function serve(dist) {
  // Read before the push below with nothing awaited in between, so that servers don't share a
  // port: 4191, then 4192, then 4193.
  const port = 4191 + servers.length;
  const address = `http://localhost:${port}`;
  const env = { ...process.env, DIST: dist, PORT: String(port) };
  // The former build and the empty home run on the present backend too; DIST picks what it serves.
  // The paths are relative, so the script has to be started in the project's folder.
  servers.push(spawn(bin('tsx'), ['backend/main.ts'], { env, stdio: 'ignore' }));
  // The backend needs a moment before it answers. A failure at any step begins the whole sequence
  // again after 200 ms; the 51st is thrown, after some ten seconds of pauses.
  for (let tries = 0; ; tries++) {
    try {
      const { accounts } = await post(address, '/control/start', { family: 'many' });
      const query = 'mutation ($input: LoginInput!) { login(input: $input) { token } }';
      const input = { username: accounts[0].email, password: accounts[0].password, isMobile: true };
      const { data } = await post(address, '/graphql', { query, variables: { input } });
      const { children, users } = await fetch(`${address}/control/state`).then(answer => answer.json());
      const owner = users.find(({ email }) => email === input.username).id;
      // `newPhone` copies these entries into localStorage, which holds only strings. The token is
      // stored as JSON because the empty home parses it before use.
      return {
        address,
        children,
        stored: { authToken: JSON.stringify(data.login.token), owner, phone: '{"thumb":"calm"}' },
      };
    } catch (error) {
      if (tries === 50) throw error;
      await new Promise(done => setTimeout(done, 200));
    }
  }
}

const now = await serve(join(root, 'dist'));
/**
 * Without a commit, `former` is undefined and spreading it adds nothing, which leaves `now` as the
 * only entry.
 */
const apps = { ...(former && { [formerCommit]: await serve(join(former, 'dist')) }), now };
const emptyHome = await serve(floorDist);

/** A first visit, and the next one of the same phone, which has kept the scripts and the child. */
async function visit({ address, stored }, isSignedIn) {
  // Signed out, the phone keeps its own settings but gets neither token nor owner, so the login
  // screen appears.
  const phone = await newPhone(browser, isSignedIn ? stored : { phone: stored.phone });
  const text = isSignedIn ? 'Ella' : 'Log In';
  const first = await open(phone, address, text);
  // Scripts that arrive after the awaited text should be in the cache before the next visit. A
  // page that never falls quiet runs into the timeout, which is ignored.
  await first.page.waitForLoadState('networkidle').catch(() => undefined);
  await first.page.close();
  const again = await open(phone, address, text);
  await phone.close();
  return { first: first.time, again: again.time, bytes: first.bytes };
}

/**
 * Sorts a copy and takes the middle: of 7 runs the fourth, so a single slow one doesn't count.
 * With an even number it takes the upper of the two in the middle.
 */
const median = numbers => numbers.toSorted((a, b) => a - b)[Math.floor(numbers.length / 2)];

/** In turns, since the computer isn't equally quick all the time. */
async function compareStarts(places, isSignedIn) {
  const visits = Object.entries(places).map(([name, place]) => ({ name, place, all: [] }));
  for (let turn = 0; turn < RUNS; turn++) for (const { place, all } of visits) all.push(await visit(place, isSignedIn));
  return visits.map(({ name, all }) => {
    // Each figure has its own median, so the numbers in one row may come from different visits.
    const of = key => median(all.map(one => one[key]));
    const times = [of('first'), of('again')].map(time => `${Math.round(time)} ms`);
    return [isSignedIn ? 'signed in' : 'signed out', name, ...times, megabytes(of('bytes'))];
  });
}

// The empty home has no login screen to wait for, so it takes part only in the signed-in
// comparison.
print('A browser on two cores, 100 ms and 10 Mbit/s, until “Log In” or, signed in, the child’s name stands:', [
  ['', '', 'first visit', 'next visit', 'code until then'],
  ...(await compareStarts(apps, false)),
  ...(await compareStarts({ 'empty home': emptyHome, ...apps }, true)),
]);

/** A phone of its own each time, so that nothing is measured with another's memory. */
async function onPhone(name, work) {
  // The stored child decides whose app opens, and `open` waits for that name. The data comes from
  // the present build's backend, so these measurements leave the former build out.
  const child = now.children.find(({ firstName }) => firstName === name);
  const phone = await newPhone(browser, { ...now.stored, child: JSON.stringify(child) });
  const app = await open(phone, now.address, name);
  const result = await work(app);
  await phone.close();
  return result;
}

const tab = (page, name) => page.getByRole('tab', { name, exact: true });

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
    await page
      .getByRole('button', { name: /^Bookmark/ })
      .first()
      .waitFor();
  },
};
const scrolled = [];
for (const [name, reach] of Object.entries(lists)) {
  // Only an older child has the journal as a tab.
  const measured = await onPhone(name.startsWith('journal') ? 'Linnea' : 'Ella', async app => {
    // The list has to stand on the page first: `measureList` looks for the longest one that
    // scrolls and would otherwise take another.
    await reach(app);
    return measureList(app);
  });
  const { shown, dropped, before, after } = measured;
  scrolled.push([name, String(shown), String(dropped), megabytes(before), megabytes(after)]);
}
print('Long lists in the same browser, scrolled quickly from end to end and back:', [
  ['', 'frames shown', 'frames missed', 'memory before', 'memory after'],
  ...scrolled,
]);

const presses = await onPhone('Ella', async ({ page }) => {
  // Lets the work of the start settle, so that it isn't counted with the first press.
  await page.waitForTimeout(2000);
  const press = name => () => tab(page, name).tap();
  // The order matters, since the presses run on one page in turn: the answer and the journey can
  // be reached only once the milestones are open.
  return measurePresses(page, {
    'the milestones': press('Milestones'),
    'an answer': () => page.getByRole('radio', { name: 'Sometimes' }).first().tap(),
    'the journey': press('Journey'),
    'the activities': press('Activities'),
    'the home': press('Home'),
  });
});
print(
  'From a press to the next change on the screen, in the same browser:',
  Object.entries(presses).map(([name, time]) => [name, `${time} ms`]),
);

await browser.close();
// The backends still running would keep Node from ending by itself; this call sets off the handler
// that stops them.
process.exit();
