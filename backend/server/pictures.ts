/*
 * Serves drawn pictures and video clips. A picture address is first looked up in bucket, which
 * leads from the app's file names to the path of a scene or portrait; an address not listed there
 * is taken as such a path itself. The name in it is then drawn as SVG on request. Clips are files
 * on disk and go through sendFile, so a player can ask for parts.
 */
import { existsSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { drawPortrait, portraitPath } from '../content/portraits';
import { drawScene, scenePath } from '../content/scenes';
import { sendFile } from './files';
import { HttpError, type Exchange } from './http';

/** The pictures that the app expects in its public file bucket */
const bucket: Record<string, string> = {
  '/bucket/today_plan/swycScrening.png': scenePath('care', 'clipboard', 'baby'),
  '/bucket/today_plan/mchatScreening.png': scenePath('care', 'clipboard', 'puzzle-piece'),
  '/bucket/today_plan/milestone.png': scenePath('movement', 'footprints'),
  '/bucket/today_plan/smartDetection.png': scenePath('cognitive', 'movie-camera'),
  '/bucket/today_plan/journal.png': scenePath('warm', 'notebook-with-decorative-cover', 'pencil'),
  '/bucket/clinical_team/amara-osei.png': portraitPath('woman-health-worker-dark'),
  '/bucket/clinical_team/mateo-rivas.png': portraitPath('man-health-worker-medium'),
  '/bucket/clinical_team/hannah-lindgren.png': portraitPath('woman-health-worker-light'),
  '/bucket/clinical_team/priya-raman.png': portraitPath('woman-teacher-medium'),
  '/bucket/clinical_team/tomas-novak.png': portraitPath('man-health-worker-medium-light'),
  '/bucket/clinical_team/jonas-feld.png': portraitPath('man-health-worker-light'),
  ...tipTiles('0-2yrs', 0),
  ...tipTiles('2-5yrs', 1),
};

/** With something for babies, or for older children */
function tipTiles(age: string, which: 0 | 1) {
  // Picks the first or second of each pair by which: '2-5yrs' comes with 1, so its Nutrition tile
  // gets 'red-apple', where '0-2yrs' gets 'baby-bottle'. Favorites is the same for both.
  const scenes = {
    'Behavior+&+Social': scenePath('social', ['people-hugging', 'handshake'][which]),
    Family: scenePath('warm', ['house', 'house-with-garden'][which]),
    'Language+&+Communication': scenePath('language', ['parrot', 'open-book'][which]),
    Nutrition: scenePath('cognitive', ['baby-bottle', 'red-apple'][which]),
    Physical: scenePath('movement', ['baby', 'soccer-ball'][which]),
    Safety: scenePath('care', ['shield', 'rescue-workers-helmet'][which]),
    Sleep: scenePath('language', ['crescent-moon', 'bed'][which]),
    Favorites: scenePath('warm', 'red-heart'),
  };
  return Object.fromEntries(Object.entries(scenes).map(([name, path]) => [`/bucket/tips/${age}/${name}.jpg`, path]));
}

export function pictures({ response, url }: Exchange): void {
  // Some bucket keys hold a plain &, which may arrive as %26; decodeURIComponent restores it and
  // leaves + as it is, as the keys need.
  const path = decodeURIComponent(url.pathname);
  const [, folder, name] = /^\/(scenes|portraits)\/(.+)\.svg$/.exec(bucket[path] ?? path) ?? [];
  const drawing = name && (folder === 'portraits' ? drawPortrait(name) : drawScene(name));
  if (!drawing) throw new HttpError(404, 'There is no such picture.');
  // The picture is SVG even where the address ends in .png or .jpg, so the type sent here has to
  // tell the client how to read it.
  response.writeHead(200, {
    'Content-Type': 'image/svg+xml',
    'Cache-Control': 'public, max-age=86400',
    'X-Content-Type-Options': 'nosniff',
  });
  response.end(drawing);
}

export async function clips({ request, response, url }: Exchange): Promise<void> {
  // Only letters, digits, _ and - fit: without dots or slashes a name can't lead out of the clips
  // folder.
  const [, name] = /^\/clips\/([\w-]+)\.mp4$/.exec(url.pathname) ?? [];
  const path = fileURLToPath(new URL(`../content/clips/${name}.mp4`, import.meta.url));
  if (!name || !existsSync(path)) throw new HttpError(404, 'We couldn’t find this video.');
  await sendFile(request, response, path, 'video/mp4');
}
