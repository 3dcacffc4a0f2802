import { existsSync, readFileSync, renameSync, rmSync, writeFileSync } from 'node:fs';
import { createRequire, SourceMap } from 'node:module';
import { dirname, join } from 'node:path';

import settings from './settings.cjs';
import { bin, filesBelow, once, root, run, sources } from './tools.mjs';

const folderOf = name => join(root, 'node_modules/.cache/phone', name);

/**
 * The app as this system ("android" or "ios") runs it, for the journeys in test/phone: as a readable script, with the
 * places of its modules, and compiled once by the phones' own engine, which knows less than Node.js.
 */
export async function buildForPhone(system) {
  const folder = folderOf(system);
  const work = () => exportScript(system, system);
  await once(`phone-${system}`, [...sources, 'app.config.ts', 'scripts/phoneBundle.mjs'], work, settings);
  if (!existsSync(join(folder, 'modules.json'))) await work();
}

/** The app in the folder `cwd` as one readable script, which the phones of the tests open by `name`. */
export async function exportScript(system, name, cwd = root) {
  const folder = folderOf(name);
  rmSync(folder, { recursive: true, force: true });
  const how = ['--no-bytecode', '--no-minify', '--source-maps', '--output-dir', folder];
  await run(join(root, bin('expo')), ['export', '--platform', system, ...how], { quiet: true, cwd });
  const script = filesBelow(join(folder, '_expo')).find(path => path.endsWith('.js'));
  await compile(script);
  renameSync(`${script}.map`, join(folder, 'app.js.map'));
  renameSync(script, join(folder, 'app.js'));
  writeFileSync(join(folder, 'modules.json'), JSON.stringify(modulesIn(folder)));
}

async function compile(script) {
  const place = dirname(createRequire(import.meta.url).resolve('hermes-compiler/package.json'));
  const compiler = { linux: 'linux64-bin/hermesc', darwin: 'osx-bin/hermesc', win32: 'win64-bin/hermesc.exe' };
  const path = join(place, 'hermesc', compiler[process.platform]);
  const output = `${script}.hbc`;
  await run(path, ['-O0', '-w', '-emit-binary', '-out', output, script], { quiet: true });
  rmSync(output);
}

/** Each module's number, its first line in the script, and its source file. */
function modulesIn(folder) {
  const map = new SourceMap(JSON.parse(readFileSync(join(folder, 'app.js.map'), 'utf8')));
  const modules = [];
  let first;
  readFileSync(join(folder, 'app.js'), 'utf8')
    .split('\n')
    .forEach((text, line) => {
      if (text.startsWith('__d(')) first = line;
      const [, id] = /^\},(\d+),[[{].*\);$/.exec(text) ?? [];
      if (!id) return;
      const { generatedLine, originalSource } = map.findEntry(line, 0);
      modules.push({ id: Number(id), line: first, path: generatedLine >= first ? originalSource.slice(1) : '' });
    });
  return modules;
}
