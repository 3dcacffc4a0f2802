import { existsSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { run } from '../tools.mjs';

/** The folder of the app as it was at a commit, built with its own tools. */
export async function buildFormer(commit) {
  // Not below `node_modules`, where the tools look for no sources.
  const folder = join(tmpdir(), 'former-build');
  if (!existsSync(folder)) await run('git', ['worktree', 'add', '--detach', folder, commit], { quiet: true });
  await run('git', ['-C', folder, 'checkout', '--quiet', commit], { quiet: true });
  const build = `const t = await import('./scripts/tools.mjs'); await t.install(); await t.generate(); await t.buildForBrowser();`;
  await run('node', ['--input-type=module', '-e', build], { quiet: true, cwd: folder });
  return folder;
}
