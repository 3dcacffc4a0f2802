import { createHash } from 'node:crypto';
import { readFileSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { basename, dirname, join } from 'node:path';

import { filesBelow } from './tools.mjs';

/*
 * The export puts what two pieces of the app have in common into one script that is loaded before anything else. Here it
 * is divided by who needs it: nobody waits for the code of a page that isn't open.
 */

const DEFINITION = /,(\d+),(\[[^\]]*\]|\{(?:[^{}]|\{[^{}]*\})*\})\);\s*(?:__r\(\d+\);\s*)*$/;

/** Each script as the modules in it, with what they need at once and what they load later. */
function readModules(scripts) {
  const modules = new Map();
  for (const script of scripts) {
    for (const text of readFileSync(script, 'utf8').split(/^(?=__d\()/m)) {
      if (!text.startsWith('__d(')) continue;
      const found = DEFINITION.exec(text);
      if (!found) throw new Error(`A module in ${script} has another form than before: …${text.slice(-80)}`);
      const { paths = {}, ...needs } = JSON.parse(found[2]);
      const isNow = id => id !== null && !(id in paths);
      modules.set(Number(found[1]), { script, text, needs: Object.values(needs).filter(isNow), later: paths });
    }
  }
  return modules;
}

/** All that has to be there before these modules can run. */
function reach(modules, ids) {
  const found = new Set();
  const open = [...ids].map(Number);
  for (let id = open.pop(); id !== undefined; id = open.pop()) {
    if (found.has(id) || !modules.has(id)) continue;
    found.add(id);
    open.push(...modules.get(id).needs);
  }
  return found;
}

/** Which pieces each way into the app loads by itself. They are asked for side by side, where the first screen stands. */
function findStart(modules) {
  for (const { later } of modules.values()) {
    const pieces = Object.entries(later);
    const everybody = pieces.filter(([, path]) => basename(path).startsWith('Sides-'));
    if (everybody.length && pieces.length > 1) return { everybody, signedIn: pieces };
  }
  throw new Error('The start of the app is no longer found in its scripts.');
}

/** In KB. Whoever adds a feature adds to its own pieces, not to this. */
const START_LIMIT = 1600;

/** Says when a signed-in start has to load more than was agreed. */
export function checkStartSize(folder = 'dist') {
  const html = readFileSync(join(folder, 'index.html'), 'utf8').replace(/sharedScripts = .*/, '');
  const scripts = new Set(html.match(/\/_expo\/[\w/.-]+\.js/g));
  const size = [...scripts].reduce((sum, path) => sum + statSync(join(folder, path)).size, 0) / 1024;
  if (size <= START_LIMIT) return;
  throw Object.assign(new Error('The start has grown'), {
    output: `A signed-in start loads ${Math.round(size)} KB of scripts; ${START_LIMIT} were agreed. See what it takes from the features.`,
  });
}

export function divideSharedScripts(folder = 'dist') {
  const scripts = filesBelow(join(folder, '_expo/static/js')).filter(path => path.endsWith('.js'));
  const whole = scripts.find(path => basename(path).startsWith('__common'));
  const modules = readModules(scripts);
  const isShared = id => modules.get(id).script === whole;
  const idsOf = pieces => pieces.map(([id]) => id);

  const own = [...modules].filter(([, { script }]) => basename(script).startsWith('index-')).map(([id]) => id);
  const { everybody, signedIn } = findStart(modules);
  const taken = new Set();
  const take = ids => {
    const free = [...ids].filter(id => isShared(id) && !taken.has(id));
    for (const id of free) taken.add(id);
    return new Set(free);
  };
  const parts = [
    ['first', take(reach(modules, own))],
    ['start', take(reach(modules, idsOf(everybody)))],
    ['home', take(reach(modules, idsOf(signedIn)))],
    ['pages', take([...modules.keys()])],
  ].map(([name, ids]) => {
    const text = [...ids].map(id => modules.get(id).text).join('');
    const hash = createHash('md5').update(text).digest('hex');
    const path = join(dirname(whole), `shared-${name}-${hash}.js`);
    writeFileSync(path, text);
    return { ids, path: path.slice(folder.length) };
  });
  rmSync(whole);

  const [first, ...others] = parts;
  const pieces = new Map([...modules.values()].flatMap(({ later }) => Object.entries(later)));
  const needed = {};
  for (const [id, path] of pieces) {
    const ids = reach(modules, [id]);
    const last = others.findLastIndex(part => [...part.ids].some(shared => ids.has(shared)));
    if (last >= 0) needed[path] = last + 1;
  }

  const preload = paths => paths.map(path => `<link rel="preload" as="script" href="${path}">`).join('');
  const pathsOf = list => list.map(([, path]) => path);
  const page = join(folder, 'index.html');
  const later = pathsOf(signedIn).filter(path => !pathsOf(everybody).includes(path));
  const html = readFileSync(page, 'utf8')
    .replace(whole.slice(folder.length), first.path)
    .replace(
      '</head>',
      `${preload([others[0].path, ...pathsOf(everybody)])}<script>
        sharedScripts = ${JSON.stringify({ parts: others.map(({ path }) => path), needed })};
        if (localStorage.authToken) ${JSON.stringify([others[1].path, ...later])}.forEach(path =>
          document.head.append(Object.assign(document.createElement('link'), { rel: 'preload', as: 'script', href: path })));
      </script></head>`,
    );
  writeFileSync(page, html);
}
