/*
 * Starts the backend on the port in PORT, or 4000, prints how to reach it and log in, and stops it
 * on a signal.
 */
import { startBackend, type RunningBackend } from './server';

function introduce({ address, accounts, backend }: RunningBackend): void {
  const logIns = accounts.map(({ email, password }) => `${email}  password ${password}`);
  // Takes the first code that is not refused, across the clinics. At least one must exist, or
  // reading `code` below throws.
  const [clinicCode] = backend.state.clinics.flatMap(({ codes }) => codes.filter(({ refused }) => !refused));
  console.log(`
  The app        ${address}
  From a phone   ${process.env.EXPO_PUBLIC_LOCAL_BACKEND ?? 'this machine is in no network'}
  Log in with    ${logIns.join('\n                 ')}
  Clinic’s code  ${clinicCode.code}
  Control        ${address}/control
`);
}

function stopOnSignal({ stop }: RunningBackend): void {
  for (const signal of ['SIGINT', 'SIGTERM'] as const) {
    // `once` removes the handler after the first signal, so a second Ctrl+C ends the process at
    // once if stopping hangs.
    process.once(signal, () => void stop().then(() => process.exit()));
  }
}

function explain(error: NodeJS.ErrnoException): void {
  const isTaken = error.code === 'EADDRINUSE';
  console.error(isTaken ? 'The port is taken. Choose another one: PORT=4001 npm start' : error);
  // Setting the code instead of calling `exit` lets the message be written out before the process
  // ends.
  process.exitCode = 1;
}

startBackend({ port: Number(process.env.PORT ?? 4000) }).then(running => {
  introduce(running);
  stopOnSignal(running);
}, explain);
