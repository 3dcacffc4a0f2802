import { bin, generate, install, run } from './tools.mjs';

await install();
await generate();
const results = await Promise.allSettled([
  run(bin('tsc'), ['--noEmit', '-p', '.'], { quiet: true }),
  run(bin('oxlint'), ['--deny-warnings'], { quiet: true }),
]);
for (const { reason } of results) if (reason) console.error(reason.output ?? reason);
process.exitCode = results.some(({ reason }) => reason) ? 1 : 0;
