import { existsSync, readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { dirname, join, relative } from 'node:path';

import { filesBelow } from './tools.mjs';

/**
 * The shared folders of `src` from the lowest to the highest. `operations` are the folders of that name in the
 * features. Above them stand the features, and `app` on top. Imports only run down.
 */
const shared = ['theme', 'common', 'platform', 'services', 'assets', 'operations', 'store', 'components'];
const FEATURES = shared.length;
const APP = FEATURES + 1;

const roomOf = path => (path.includes('/operations/') ? 'operations' : path.split('/')[0]);
const floorOf = room => (room === 'app' ? APP : shared.includes(room) ? shared.indexOf(room) : FEATURES);

/** Found only when it is needed: on a new machine these scripts install it first. */
const typescript = () => createRequire(import.meta.url)('typescript');

/** Imports between the rooms of `src`, types and lazily loaded screens included. */
function importsOf(path, text) {
  return typescript()
    .preProcessFile(text, true, true)
    .importedFiles.map(({ fileName }) => {
      if (fileName.startsWith('@/')) return fileName.slice(2);
      return fileName.startsWith('.') ? join(dirname(path), fileName) : undefined;
    })
    .filter(target => target !== undefined && !target.startsWith('..') && roomOf(target) !== roomOf(path))
    .map(target => ({ path, target, from: roomOf(path), to: roomOf(target) }));
}

/** Features that lead back to themselves, each with the imports on the way. */
function circles(imports) {
  const ways = imports.filter(({ from, to }) => floorOf(from) === FEATURES && floorOf(to) === FEATURES);
  const wayBack = (start, way) => {
    for (const step of ways.filter(({ from }) => from === way.at(-1).to)) {
      if (step.to === start) return [...way, step];
      if (way.some(({ from }) => from === step.to)) continue;
      const found = wayBack(start, [...way, step]);
      if (found) return found;
    }
    return undefined;
  };
  const found = new Map();
  for (const first of ways) {
    const circle = wayBack(first.from, [first]);
    if (circle)
      found.set(
        circle
          .map(({ from }) => from)
          .sort()
          .join(),
        circle,
      );
  }
  return [...found.values()];
}

const show = ({ path, target }) => `  src/${path} imports ${target}`;

/** What is wrong with the imports of `files`, which are pairs of a path below `src` and its text. */
export function wrongImports(files) {
  const imports = files.flatMap(([path, text]) => importsOf(path, text));
  const upwards = imports.filter(({ from, to }) => floorOf(to) > floorOf(from));
  // A module of texts would bring all its compiled operations along, into the first screen where two features want one.
  const heavy = files.flatMap(([path, text]) =>
    importsOf(path, text.replace(/import type[^;]*;/g, '')).filter(
      ({ to, target }) => to === 'operations' && !target.includes('/__generated__/'),
    ),
  );
  // The classic pages show once more what the features have.
  const between = files.flatMap(([path, text]) => {
    const later = new Set([...text.matchAll(/import\('@\/([^']+)'\)/g)].map(([, target]) => target));
    return importsOf(path, text).filter(
      ({ from, to, target }) =>
        from !== 'classic' &&
        floorOf(from) === FEATURES &&
        floorOf(to) === FEATURES &&
        !(target.endsWith('/screens') && later.has(target)),
    );
  });
  return [
    ...upwards.map(one => `${one.from} stands below ${one.to}:\n${show(one)}`),
    ...heavy.map(one => `Take compiled operations, one by one, from __generated__:\n${show(one)}`),
    ...between.map(
      one =>
        `Features open each other's screens.ts by import(); what they share moves to components or store:\n${show(one)}`,
    ),
    ...circles(imports).map(circle => `Features import each other in a circle:\n${circle.map(show).join('\n')}`),
  ];
}

/** Paths that the documents name and nobody finds. */
function lostPaths() {
  const ends = ['', '.ts', '.tsx'];
  const isThere = path => ['.', 'src'].some(folder => ends.some(end => existsSync(join(folder, path + end))));
  return ['README.md', 'docs/building-on.md'].flatMap(document =>
    [...readFileSync(document, 'utf8').matchAll(/`([\w-]+(?:\/[\w.-]+)+)\/?`/g)]
      .filter(([, path]) => !isThere(path))
      .map(([, path]) => `${document} names ${path}, which isn't there.`),
  );
}

export async function checkFloors() {
  const files = filesBelow('src')
    .filter(path => /\.tsx?$/.test(path) && !/\.test\.tsx?$/.test(path) && !path.includes('__generated__'))
    .map(path => [relative('src', path), readFileSync(path, 'utf8')]);
  const wrong = [...wrongImports(files), ...lostPaths()];
  if (wrong.length > 0)
    throw Object.assign(new Error('The house isn’t as it is described'), { output: wrong.join('\n\n') });
}
