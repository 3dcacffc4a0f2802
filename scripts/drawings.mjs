// Writes the app's pictures: public/pictures/NAME.svg, and their index in src/assets/generated.
//
// A picture comes from src/assets/drawings, in one of two ways:
// - taken.json names a drawing of an open set as it is:   "gift": "emoji:wrapped-gift"
//   or a single-colour icon with its colour and size:     "arrow-white": "icon:arrow-left-24-regular #fff 24"
// - NAME.svg is a drawing of its own, which may place drawings of the sets:
//   <use href="emoji:teddy-bear" x="10" y="20" width="80"/>   (transform, opacity and an icon's fill go too)
//   Its <text> becomes outlines of the app's font, since a picture can't load one.
//   Phones don't play an SVG's animation: a moving drawing has its frames beside it in NAME.webp.
//
// In a browser a control must be seen without a connection, too: icons and what is as small come with the script.
//
// The sets: emoji (coloured), ink (the same in one colour), icon (one colour, for controls).
import { createHash } from 'node:crypto';
import { copyFileSync, existsSync, mkdirSync, readFileSync, readdirSync, rmSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { fileURLToPath } from 'node:url';
import { parse as parseFont } from 'opentype.js/dist/opentype.mjs';

const root = path.resolve(path.dirname(fileURLToPath(import.meta.url)), '..');
const drawingsFolder = path.join(root, 'src/assets/drawings');
const picturesFolder = path.join(root, 'public/pictures');
const indexFolder = path.join(root, 'src/assets/generated');

const sets = {
  emoji: { file: 'node_modules/@iconify-json/fluent-emoji-flat/icons.json', size: 64 },
  ink: { file: 'node_modules/@iconify-json/fluent-emoji-high-contrast/icons.json', size: 48 },
  icon: { file: 'node_modules/@iconify-json/fluent/icons.json', size: 24 },
};

const read = file => readFileSync(file, 'utf8');

function loadSet(name) {
  const set = sets[name];
  set.json ??= JSON.parse(read(path.join(root, set.file)));
  return set.json;
}

function takeDrawing(reference) {
  const [setName, name] = reference.split(':');
  if (!sets[setName]) throw new Error(`No set "${setName}" (${reference})`);
  const json = loadSet(setName);
  const drawing = json.icons[name] ?? json.icons[json.aliases?.[name]?.parent];
  if (!drawing) throw new Error(`No drawing "${name}" in the set "${setName}"`);
  return { body: drawing.body, size: drawing.width ?? json.width, ownSize: sets[setName].size };
}

const fontFaces = { 400: '400Regular', 600: '600SemiBold', 700: '700Bold' };
const fonts = {};

function loadFont(weight) {
  const face = fontFaces[weight];
  const file = path.join(root, 'node_modules/@expo-google-fonts/inter', face, `Inter_${face}.ttf`);
  return (fonts[weight] ??= parseFont(new Uint8Array(readFileSync(file)).buffer));
}

function outlinedText(attributes, text) {
  const { x = 0, y = 0, 'font-size': size, 'font-weight': weight = 600, 'text-anchor': anchor, ...others } = attributes;
  const font = loadFont(weight);
  const label = text.replaceAll('&amp;', '&').replaceAll('&lt;', '<').replaceAll('&gt;', '>');
  const before = { middle: 0.5, end: 1 }[anchor] ?? 0;
  const left = Number(x) - before * font.getAdvanceWidth(label, Number(size));
  const kept = Object.entries(others).map(([key, value]) => ` ${key}="${value}"`);
  return `<path${kept.join('')} d="${font.getPath(label, left, Number(y), Number(size)).toPathData(1)}"/>`;
}

const attributesOf = tag =>
  Object.fromEntries([...tag.matchAll(/([\w-]+)="([^"]*)"/g)].map(([, key, value]) => [key, value]));

const coloured = (body, colour) => body.replaceAll('currentColor', colour ?? '#000');

function takenPicture(entry) {
  const [reference, colour, size] = entry.split(' ');
  const drawing = takeDrawing(reference);
  const side = size ?? drawing.ownSize;
  const box = `width="${side}" height="${side}" viewBox="0 0 ${drawing.size} ${drawing.size}"`;
  return `<svg xmlns="http://www.w3.org/2000/svg" ${box}>${coloured(drawing.body, colour)}</svg>`;
}

function composedPicture(svg) {
  let placed = 0;
  return svg
    .replace(/<!--[^]*?-->/g, '')
    .replace(/<use\s+href="(\w+:[^"]+)"([^>]*?)\/>/g, (_, reference, rest) => {
      const drawing = takeDrawing(reference);
      const { x = 0, y = 0, width = drawing.size, transform = '', opacity, fill } = attributesOf(rest);
      const place = `${transform} translate(${x} ${y}) scale(${+(width / drawing.size).toFixed(4)})`.trim();
      const prefix = `d${placed++}`;
      const body = coloured(drawing.body, fill).replace(/(\bid="|url\(#|href="#)/g, `$1${prefix}`);
      return `<g transform="${place}"${opacity ? ` opacity="${opacity}"` : ''}>${body}</g>`;
    })
    .replace(/<text([^>]*)>([^<]*)<\/text>/g, (_, tag, text) => outlinedText(attributesOf(tag), text))
    .replace(/>\s+</g, '><')
    .replace(/\s+/g, ' ')
    .trim();
}

function sizeOf(name, svg) {
  const tag = svg.slice(0, svg.indexOf('>'));
  const size = ['width', 'height'].map(side => Number(tag.match(new RegExp(` ${side}="([\\d.]+)"`))?.[1]));
  if (!size.every(Boolean)) throw new Error(`${name}.svg needs a width and a height`);
  return size;
}

function writeIfChanged(file, text) {
  if (!existsSync(file) || read(file) !== text) writeFileSync(file, text);
}

function inputs() {
  const files = readdirSync(drawingsFolder).map(file => path.join(drawingsFolder, file));
  const packages = Object.values(sets).map(set => path.join(root, path.dirname(set.file), 'package.json'));
  return [fileURLToPath(import.meta.url), ...packages, ...files.sort()];
}

const SMALL = 500;

/** As the end of a data address, which also stands in a style's url("…"). */
const inAddress = svg => svg.replaceAll('"', "'").replaceAll('%', '%25').replaceAll('#', '%23');

function writePictures() {
  const hash = createHash('sha1');
  for (const file of inputs()) hash.update(path.basename(file)).update(read(file));
  const version = hash.digest('hex').slice(0, 8);
  const sizesFile = path.join(indexFolder, 'pictureSizes.ts');
  if (existsSync(picturesFolder) && existsSync(sizesFile) && read(sizesFile).includes(version)) return;

  const taken = JSON.parse(read(path.join(drawingsFolder, 'taken.json')));
  const pictures = Object.entries(taken).map(([name, entry]) => [name, takenPicture(entry)]);
  for (const file of readdirSync(drawingsFolder)) {
    if (!file.endsWith('.svg')) continue;
    pictures.push([path.basename(file, '.svg'), composedPicture(read(path.join(drawingsFolder, file)))]);
  }
  pictures.sort(([a], [b]) => (a < b ? -1 : 1));

  mkdirSync(picturesFolder, { recursive: true });
  mkdirSync(indexFolder, { recursive: true });
  const names = new Set(pictures.map(([name]) => `${name}.svg`));
  for (const file of readdirSync(picturesFolder)) if (!names.has(file)) rmSync(path.join(picturesFolder, file));
  for (const [name, svg] of pictures) writeIfChanged(path.join(picturesFolder, `${name}.svg`), svg);
  copyFileSync(path.join(drawingsFolder, 'LICENSE.txt'), path.join(picturesFolder, 'LICENSE.txt'));

  const hasFrames = name => existsSync(path.join(drawingsFolder, `${name}.webp`));
  const phoneFile = name => (hasFrames(name) ? `../drawings/${name}.webp` : `../../../public/pictures/${name}.svg`);
  const files = pictures.map(([name]) => `  '${name}': () => require('${phoneFile(name)}'),`);
  writeIfChanged(
    path.join(indexFolder, 'pictureFiles.ts'),
    `export const pictureFiles = {\n${files.join('\n')}\n} satisfies Record<string, () => number>;\n`,
  );
  const icons = pictures
    .filter(([name, svg]) => taken[name]?.startsWith('icon:') || svg.length <= SMALL)
    .map(([name, svg]) => `  '${name}': "${inAddress(svg)}",`);
  writeIfChanged(
    path.join(indexFolder, 'pictureIcons.ts'),
    `export const pictureIcons: Record<string, string | undefined> = {\n${icons.join('\n')}\n};\n`,
  );
  const sizes = pictures.map(([name, svg]) => `  '${name}': [${sizeOf(name, svg).join(', ')}],`);
  writeFileSync(
    sizesFile,
    `export const picturesVersion = '${version}';\n\nexport const pictureSizes = {\n${sizes.join('\n')}\n} as const;\n`,
  );
}

writePictures();
