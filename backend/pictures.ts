/*
 * Answers a picture request with an SVG drawing, chosen by the folder and name in the path. Bucket
 * names are first translated into the name of a scene, so even a path ending in .png gets an SVG.
 */
import { HttpError, type Exchange } from './http';
import { drawPortrait } from './portraits';
import { drawScene } from './scenes';

/** The pictures that the app expects in its public file bucket */
const bucket: Record<string, string> = {
  'today_plan/swycScrening.png': 'care_clipboard_baby',
  'today_plan/mchatScreening.png': 'care_clipboard_puzzle-piece',
  'today_plan/milestone.png': 'movement_footprints',
  'today_plan/smartDetection.png': 'cognitive_movie-camera',
  'today_plan/journal.png': 'warm_notebook-with-decorative-cover_pencil',
};

export function pictures({ response, url }: Exchange): void {
  const path = decodeURIComponent(url.pathname);
  // /scenes/care_hospital.svg gives `scenes` and `care_hospital`. The name may contain slashes, as
  // the bucket's do. A path that does not match leaves both undefined and ends in the 404 below.
  const [, folder, name] = /^\/(\w+)\/(.+?)(?:\.svg)?$/.exec(path) ?? [];
  const scene = folder === 'bucket' ? bucket[name] : name;
  const drawing = scene && (folder === 'portraits' ? drawPortrait(scene) : drawScene(scene));
  if (!drawing) throw new HttpError(404, 'There is no such picture.');
  // Clients may keep a picture for 86400 seconds, so a changed drawing can take a day to show.
  response.writeHead(200, {
    'Content-Type': 'image/svg+xml',
    'Cache-Control': 'public, max-age=86400',
    'X-Content-Type-Options': 'nosniff',
  });
  response.end(drawing);
}
