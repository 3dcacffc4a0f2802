import { spawn } from 'node:child_process';
import { watch } from 'node:fs';
import { networkInterfaces } from 'node:os';
import { dirname } from 'node:path';

import { bin, buildForBrowser, filesBelow, generate, install, run } from './tools.mjs';

const isDev = process.argv.includes('--dev');
const say = text => console.log(text);

say('Getting ready …');
await install();
await generate();
if (!isDev) {
  say('Building the app for the browser (about a minute the first time) …');
  await buildForBrowser();
}

// For phones, "localhost" is the phone. Read by the backend's greeting and by the app while developing.
const nearby = Object.values(networkInterfaces())
  .flat()
  .find(({ family, internal }) => family === 'IPv4' && !internal);
if (nearby) process.env.EXPO_PUBLIC_LOCAL_BACKEND = `http://${nearby.address}:${process.env.PORT ?? 4000}`;

/** The compiler's own watch needs a program that few have installed. */
function compileOnChange() {
  let timer;
  const compile = () => run(bin('relay-compiler'), [], { quiet: true }).catch(({ output }) => console.error(output));
  const operations = new Set(
    filesBelow('src')
      .map(dirname)
      .filter(folder => folder.endsWith('/operations')),
  );
  // Folder by folder: a watch over all of them loses sight of files that an editor replaces.
  return ['backend', ...operations].map(folder =>
    watch(folder, (_, file) => {
      if (!/\.(ts|graphql)$/.test(file)) return;
      clearTimeout(timer);
      timer = setTimeout(compile, 200);
    }),
  );
}

const processes = [spawn(bin('tsx'), isDev ? ['watch', 'backend/main.ts'] : ['backend/main.ts'], { stdio: 'inherit' })];
if (isDev) {
  processes.push(
    spawn(bin('expo'), ['start', '--web'], { stdio: 'inherit', env: { ...process.env, EXPO_OFFLINE: '1', CI: '' } }),
  );
}
const watchers = isDev ? compileOnChange() : [];
const stop = () => {
  processes.forEach(child => child.kill());
  watchers.forEach(watcher => watcher.close());
};
process.on('SIGINT', stop);
process.on('SIGTERM', stop);
processes[0].on('exit', code => {
  stop();
  process.exitCode = code ?? 0;
});
