import { rmSync } from 'node:fs';

import { checkFloors } from './floors.mjs';
import { checkStartSize } from './sharedScripts.mjs';
import { bin, buildForBrowser, checkTypes, exportFor, findChromium, generate, install, lint, run } from './tools.mjs';

const started = Date.now();
const results = [];

/** One line a step, its output only when it fails. */
async function step(name, work) {
  const from = Date.now();
  const seconds = () => `${((Date.now() - from) / 1000).toFixed(1)} s`;
  try {
    const output = await work();
    results.push(true);
    console.log(`passed  ${name} (${seconds()})`);
    return output;
  } catch (error) {
    results.push(false);
    console.log(`FAILED  ${name} (${seconds()})\n${error.output ?? error.stack ?? error}`);
    return undefined;
  }
}

const tests = project => run(bin('vitest'), ['run', '--project', project], { quiet: true, env: { NO_COLOR: '1' } });
const bundle = platform => async () => {
  const folder = `node_modules/.cache/bundle-${platform}`;
  await exportFor(platform, folder);
  rmSync(folder, { recursive: true, force: true });
};

await install();
await step('operations and pictures', generate);
await Promise.all([
  step('types', checkTypes),
  step('lint', lint),
  step('floors', checkFloors),
  step('logic', () => tests('logic')),
  step('phones', () => run(bin('jest'), [], { quiet: true, env: { NO_COLOR: '1' } })),
  step('browser build', buildForBrowser),
  step('browser', findChromium),
]);
await step('size of the start', async () => checkStartSize());
await step('journeys', () => tests('journeys'));
await step('Android bundle', bundle('android'));
await step('iOS bundle', bundle('ios'));

const passed = results.filter(Boolean).length;
console.log(`\nTook ${Math.round((Date.now() - started) / 1000)} s.`);
console.log(`${passed} passed, ${results.length - passed} failed`);
process.exitCode = passed === results.length ? 0 : 1;
