import { spawn } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readdirSync, readFileSync, statSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';

import settings from './settings.cjs';

export const root = dirname(dirname(fileURLToPath(import.meta.url)));
process.chdir(root);

const environment = { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', CI: process.env.CI ?? '1' };

/** Runs a command; its output is shown at once, or kept for the caller. Rejects when it fails. */
export function run(command, args, { quiet = false, env = {}, cwd = root } = {}) {
  return new Promise((resolve, reject) => {
    const child = spawn(command, args, {
      cwd,
      env: { ...environment, ...env },
      stdio: ['ignore', quiet ? 'pipe' : 'inherit', quiet ? 'pipe' : 'inherit'],
    });
    let output = '';
    child.stdout?.on('data', text => (output += text));
    child.stderr?.on('data', text => (output += text));
    child.on('error', reject);
    child.on('close', code =>
      code === 0
        ? resolve(output)
        : reject(Object.assign(new Error(`${command} ${args.join(' ')} ended with ${code}`), { output })),
    );
  });
}

export const bin = name => join('node_modules', '.bin', name);

export function filesBelow(path) {
  if (!existsSync(path)) return [];
  if (!statSync(path).isDirectory()) return [path];
  return readdirSync(path).flatMap(name => filesBelow(join(path, name)));
}

/** Runs `work` unless it has already run for these very files and this `version`. */
export async function once(name, paths, work, version = '') {
  const hash = createHash('sha256').update(version);
  for (const file of paths.flatMap(filesBelow).sort()) hash.update(file).update(readFileSync(file));
  const stamp = join('node_modules', '.cache', `${name}.stamp`);
  const now = hash.digest('hex');
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === now) return;
  await work();
  mkdirSync(dirname(stamp), { recursive: true });
  writeFileSync(stamp, now);
}

export const install = () => once('install', ['package-lock.json'], () => run('npm', ['ci']));

/** What the code is made from: the operations' types and texts, the pictures and the phones' fonts. */
export async function generate() {
  await Promise.all([
    run(bin('relay-compiler'), [], { quiet: true }),
    run('node', ['scripts/drawings.mjs'], { quiet: true }),
    run('node', ['scripts/fonts.mjs'], { quiet: true }),
  ]);
}

/** What phones load is read once more with only what phones have. Both readings tell all that they find, at once. */
export async function checkTypes() {
  const readings = [[], ['-p', 'scripts/phone']].map(project => run(bin('tsc'), project, { quiet: true }));
  const failures = (await Promise.allSettled(readings)).flatMap(({ reason }) => reason ?? []);
  if (failures.length === 0) return;
  // What explains an error is indented. Of the same one, each reading may word the types differently.
  const errors = failures.flatMap(({ output, message }) => (output || message).trim().split(/\n(?=\S)/));
  const byPlace = new Map(errors.map(error => [error.match(/^.+?: error TS\d+/)?.[0] ?? error, error]));
  throw Object.assign(new Error('The types don’t fit.'), { output: [...byPlace.values()].join('\n') });
}
export const lint = () => run(bin('oxlint'), ['--deny-warnings'], { quiet: true });

export const sources = [
  'src',
  'assets',
  'index.ts',
  'app.json',
  'babel.config.js',
  'metro.config.js',
  'package-lock.json',
];

export const exportFor = (platform, folder, env = {}) =>
  run(bin('expo'), ['export', '--platform', platform, '--output-dir', folder], { quiet: true, env });

/** What every first screen needs, asked for by the page itself: otherwise by a script, once that has come and runs. */
function preloadFirstScreen() {
  const files = filesBelow('dist').map(path => path.replace('dist', ''));
  const preload = (name, as) =>
    files.filter(path => path.includes(name)).map(path => `<link rel="preload" href="${path}" as=${as}>`);
  const links = [
    ...preload('/inter-latin-wght-normal.', '"font" type="font/woff2" crossorigin'),
    ...preload('/Sides-', '"script"'),
  ];
  const html = readFileSync('dist/index.html', 'utf8');
  writeFileSync('dist/index.html', html.replace('</head>', `${links.join('')}</head>`));
}

async function exportForBrowser() {
  await exportFor('web', 'dist');
  preloadFirstScreen();
}

export async function buildForBrowser() {
  await once('browser', [...sources, 'app.config.ts', 'public', 'scripts/tools.mjs'], exportForBrowser, settings);
  if (!existsSync('dist/index.html')) await exportForBrowser();
}

/** The browser for the journeys: one from a setting, one on the path, or Debian's package. */
export async function findChromium() {
  const candidates = [process.env.CHROMIUM, '/usr/bin/chromium', '/usr/bin/chromium-browser', '/usr/bin/google-chrome'];
  const found = () => candidates.find(path => path && existsSync(path));
  if (!found() && process.getuid?.() === 0 && existsSync('/usr/bin/apt-get')) {
    console.log('Installing Chromium …');
    await run('apt-get', ['update'], { quiet: true });
    await run('apt-get', ['install', '-y', '--no-install-recommends', 'chromium'], { quiet: true });
  }
  if (!found()) throw new Error('Chromium is needed: install it, or name it in the variable CHROMIUM.');
  return found();
}
