import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { transformSync } from '@babel/core';

import { filesBelow } from '../tools.mjs';

const compiler = createRequire(createRequire(import.meta.url).resolve('babel-preset-expo'))(
  'babel-plugin-react-compiler',
);

/**
 * The components and hooks that React's compiler passes over without a word, and why: all that they give to others is
 * new each time, so that everything below them is drawn again.
 */
export function notMemoised() {
  const found = [];
  for (const filename of filesBelow('src').filter(path => /(?<!\.test|\.graphql)\.tsx?$/.test(path))) {
    const logEvent = (_, { kind, fnLoc, detail }) => {
      if (kind === 'CompileError') found.push(`${filename}:${fnLoc?.start.line} ${detail.reason}`);
    };
    transformSync(readFileSync(filename, 'utf8'), {
      filename,
      configFile: false,
      code: false,
      parserOpts: { plugins: ['typescript', 'jsx'] },
      plugins: [[compiler, { panicThreshold: 'none', logger: { logEvent } }]],
    });
  }
  return found;
}
