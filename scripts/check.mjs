/*
 * Checks types, lint and floors side by side, and reports each failure instead of stopping at the
 * first.
 */
import { checkFloors } from './floors.mjs';
import { checkTypes, generate, install, lint } from './tools.mjs';

await install();
await generate();
const results = await Promise.allSettled([checkTypes(), lint(), checkFloors()]);
for (const { reason } of results) if (reason) console.error(reason.output ?? reason);
process.exitCode = results.some(({ reason }) => reason) ? 1 : 0;
