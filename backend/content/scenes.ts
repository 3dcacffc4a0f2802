import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';

// Pictures for everything that a real service would keep photographs of, drawn on request from an open set of
// drawings: /scenes/movement_soccer-ball_shoe.svg is a soft ground with up to three of them.

const WIDTH = 480;
const HEIGHT = 360;

const grounds = {
  social: { back: '#DDF0FB', hill: '#C3E2F4', light: '#F1FAFF' },
  language: { back: '#E6E4F6', hill: '#D3CFEC', light: '#F7F5FF' },
  cognitive: { back: '#FFF1CC', hill: '#FBE3A6', light: '#FFFAEA' },
  movement: { back: '#E5F1D8', hill: '#CFE3B9', light: '#F8FCF1' },
  care: { back: '#DDEFEF', hill: '#BFE0E1', light: '#F2FBFB' },
  warm: { back: '#FBE5E0', hill: '#F4CEC6', light: '#FFF6F4' },
} as const;

export type Ground = keyof typeof grounds;

/** Centre and size of each drawing, by how many there are: the middle survives a square or a wide crop */
const places = [
  [{ x: 240, y: 178, size: 196 }],
  [
    { x: 198, y: 168, size: 178 },
    { x: 322, y: 232, size: 108 },
  ],
  [
    { x: 240, y: 158, size: 164 },
    { x: 138, y: 238, size: 96 },
    { x: 344, y: 240, size: 96 },
  ],
];

export function scenePath(ground: Ground, ...drawings: string[]): string {
  return `/scenes/${[ground, ...drawings].join('_')}.svg`;
}

/** The picture of a name such as "care_hospital", or null when one of its drawings doesn't exist */
export function drawScene(name: string): string | null {
  const [ground, ...drawings] = name.split('_');
  if (!Object.hasOwn(grounds, ground) || drawings.length < 1 || drawings.length > places.length) return null;
  const bodies = drawings.map(bodyOf);
  if (bodies.includes(null)) return null;
  const { back, hill, light } = grounds[ground as Ground];
  const parts = places[drawings.length - 1].map(({ x, y, size }, i) => {
    const scale = size / drawingSize;
    return `<ellipse cx="${x}" cy="${y + size * 0.47}" rx="${size * 0.42}" ry="${size * 0.07}" opacity=".1"/>
<g transform="translate(${x - size / 2} ${y - size / 2}) scale(${scale})">${bodies[i]}</g>`;
  });
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${WIDTH}" height="${HEIGHT}" viewBox="0 0 ${WIDTH} ${HEIGHT}">
<path fill="${back}" d="M0 0h${WIDTH}v${HEIGHT}H0z"/>
<circle cx="240" cy="170" r="150" fill="${light}"/>
<path fill="${hill}" d="M0 268c90-44 170-30 250-8s160 18 230-16v116H0z"/>
${parts.join('\n')}
</svg>`;
}

const drawingSize = 32;
let icons: Record<string, { body: string }> | undefined;

export function bodyOf(drawing: string): string | null {
  icons ??= JSON.parse(
    readFileSync(createRequire(import.meta.url).resolve('@iconify-json/fluent-emoji-flat/icons.json'), 'utf8'),
  ).icons as Record<string, { body: string }>;
  return Object.hasOwn(icons, drawing) ? icons[drawing].body : null;
}
