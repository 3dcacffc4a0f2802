import { fileURLToPath } from 'node:url';
import { defineConfig } from 'vitest/config';
import type { Reporter } from 'vitest/node';

const here = (path: string) => fileURLToPath(new URL(path, import.meta.url));

/** Where phone and browser differ, tests take the browser's file, as the journeys do. */
const extensions = ['.web.tsx', '.web.ts', '.tsx', '.ts', '.mjs', '.js', '.json'];

/** One line for each test that needed another try; `npm test` shows them too. */
const secondTries: Reporter = {
  onTestCaseResult(test) {
    if (!test.diagnostic()?.flaky) return;
    const [reason] = test.result().errors?.[0]?.message.split('\n') ?? [];
    process.stdout.write(`SECOND TRY  ${test.module.relativeModuleId} > ${test.fullName}: ${reason}\n`);
  },
};

export default defineConfig({
  define: { __DEV__: 'false' },
  resolve: {
    extensions,
    alias: [
      { find: /^@\//, replacement: here('./src/') },
      { find: /^react-native$/, replacement: 'react-native-web' },
    ],
  },
  test: {
    reporters: ['default', secondTries],
    projects: [
      {
        extends: true,
        test: {
          name: 'logic',
          include: ['src/**/*.test.{ts,tsx}', 'backend/**/*.test.ts', 'scripts/**/*.test.ts'],
          environment: 'node',
        },
      },
      {
        extends: true,
        test: {
          name: 'phones',
          include: ['test/phone/**/*.test.ts'],
          environment: 'node',
          // Each waits only in the phone's own time, so nothing hangs: a busy machine just takes longer.
          testTimeout: 180_000,
          globalSetup: 'test/phone/build.ts',
        },
      },
      {
        extends: true,
        test: {
          name: 'journeys',
          include: ['test/**/*.test.ts'],
          exclude: ['test/phone/**'],
          environment: 'node',
          testTimeout: 60_000,
          hookTimeout: 60_000,
          // As long as a press waits for its button.
          expect: { poll: { timeout: 15_000 } },
          // On a busy machine the browser now and then misses a moment; a fault of the app fails twice.
          retry: 1,
          maxWorkers: 4,
          sequence: { groupOrder: 1 },
        },
      },
    ],
  },
});
