import { checkFloors } from './floors.mjs';
import { buildForPhone } from './phoneBundle.mjs';
import { bin, buildForBrowser, checkTypes, findChromium, generate, install, lint, run } from './tools.mjs';

const started = Date.now();
const results = [];

/** One line a step, its output only when it fails, but always what needed a second try. */
async function step(name, work) {
  const from = Date.now();
  const seconds = () => `${((Date.now() - from) / 1000).toFixed(1)} s`;
  try {
    const output = await work();
    results.push(true);
    console.log(`passed  ${name} (${seconds()})`);
    for (const line of String(output).match(/^SECOND TRY .*$/gm) ?? []) console.log(`        ${line}`);
  } catch (error) {
    results.push(false);
    console.log(`FAILED  ${name} (${seconds()})\n${error.output ?? error.stack ?? error}`);
  }
}

const tests = (project, env) =>
  run(bin('vitest'), ['run', '--project', project], { quiet: true, env: { NO_COLOR: '1', ...env } });

async function browser() {
  await Promise.all([step('browser build', buildForBrowser), step('browser', findChromium)]);
  await step('journeys', () => tests('journeys'));
}

async function phones() {
  await step('Android bundle', () => buildForPhone('android'));
  await step('iOS bundle', () => buildForPhone('ios'));
  await step('phones', () => tests('phones'));
}

/** Days are counted where the parent is, so the logic runs on both sides of the machine's own time as well. */
async function logic() {
  await step('logic', () => tests('logic'));
  await step('logic in New York', () => tests('logic', { TZ: 'America/New_York' }));
  await step('logic in Auckland', () => tests('logic', { TZ: 'Pacific/Auckland' }));
}

await install();
await step('operations and pictures', generate);
await Promise.all([
  step('types', checkTypes),
  step('lint', lint),
  step('floors', checkFloors),
  browser(),
  // Beside the journeys, which leave half of the machine idle.
  phones().then(logic),
]);

const passed = results.filter(Boolean).length;
console.log(`\nTook ${Math.round((Date.now() - started) / 1000)} s.`);
console.log(`${passed} passed, ${results.length - passed} failed`);
process.exitCode = passed === results.length ? 0 : 1;
