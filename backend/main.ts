import { networkInterfaces } from 'node:os';
import { startBackend, type RunningBackend } from './server';

function introduce({ address, port, accounts }: RunningBackend): void {
  const nearby = Object.values(networkInterfaces())
    .flatMap(addresses => addresses ?? [])
    .find(({ family, internal }) => family === 'IPv4' && !internal);
  const logIns = accounts.map(({ email, password }) => `${email}  password ${password}`);
  console.log(`
  The app        ${address}
  From a phone   ${nearby ? `http://${nearby.address}:${port}` : 'this machine is in no network'}
  Log in with    ${logIns.join('\n                 ')}
  Control        ${address}/control
`);
}

function stopOnSignal({ stop }: RunningBackend): void {
  for (const signal of ['SIGINT', 'SIGTERM'] as const) {
    process.once(signal, () => void stop().then(() => process.exit()));
  }
}

function explain(error: NodeJS.ErrnoException): void {
  const isTaken = error.code === 'EADDRINUSE';
  console.error(isTaken ? 'The port is taken. Choose another one: PORT=4001 npm start' : error);
  process.exitCode = 1;
}

startBackend({ port: Number(process.env.PORT ?? 4000) }).then(running => {
  introduce(running);
  stopOnSignal(running);
}, explain);
