import { spawn } from 'node:child_process';
import { networkInterfaces } from 'node:os';

import { bin, buildForBrowser, generate, install } from './tools.mjs';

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

const processes = [spawn(bin('tsx'), isDev ? ['watch', 'backend/main.ts'] : ['backend/main.ts'], { stdio: 'inherit' })];
if (isDev) {
  processes.push(spawn(bin('relay-compiler'), ['--watch'], { stdio: 'ignore' }));
  processes.push(
    spawn(bin('expo'), ['start', '--web'], { stdio: 'inherit', env: { ...process.env, EXPO_OFFLINE: '1', CI: '' } }),
  );
}
const stop = () => processes.forEach(child => child.kill());
process.on('SIGINT', stop);
process.on('SIGTERM', stop);
processes[0].on('exit', code => {
  stop();
  process.exitCode = code ?? 0;
});
