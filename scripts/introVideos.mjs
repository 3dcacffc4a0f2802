// Makes the films that introduce the screenings: src/assets/videos/NAME.mp4. Needs ffmpeg and Chromium; the films are
// kept with the code, so this only runs after a change here: node scripts/introVideos.mjs
import { mkdtempSync, readFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { chromium } from 'playwright-core';

import { findChromium, generate, run } from './tools.mjs';

/**
 * By film, which also names the mp4, the slides in order: an SVG in public/pictures without its
 * ending, a title and a text. Both texts go into the page as HTML.
 */
const films = {
  MChatR_INTRO: [
    ['family-together', '20 short questions', 'Yes or no, about how your child plays and gets along with others.'],
    ['mother-and-son', 'Think of most days', 'What you have seen only once or twice counts as a No.'],
    ['track-development', 'Every answer is kept', 'You can stop at any time and go on later.'],
    ['doctor', 'Then you know more', 'The result says whether a closer look would help. It is no diagnosis.'],
  ],
  MChatRF_INTRO: [
    ['know-what', 'A closer look', 'We come back to the answers that stood out, one at a time.'],
    ['father-and-child', 'Tick what you have seen', 'Small everyday things count, too.'],
    ['doctor', 'A clearer result', 'Often these few questions are enough to rule a worry out.'],
  ],
  SWYC_INTRO: [
    ['promote-growth', 'How is your child doing?', 'Five short pages about your child and your family.'],
    ['father-and-child', 'Nobody does it all', 'Answer as it is today. Some things are meant to come later.'],
    ['family-together', 'Is something on your mind?', 'Write it down. It goes into the report for your doctor.'],
  ],
};

/**
 * From the start of one slide to the start of the next. Four slides make a film of 4 × 4.5 + 0.5 =
 * 18.5 seconds.
 */
const SECONDS = 4.5;
const FADE = 0.5;
/**
 * Both numbers must stay even: yuv420p halves the colour in each direction, and libx264 refuses
 * odd sizes.
 */
const size = { width: 854, height: 480 };

/** The first slide stands still under the button that starts the film, so there the picture is in the middle. */
const cover = `
    body { flex-direction: column; justify-content: flex-start; gap: 8px; padding-top: 20px; text-align: center }
    img { order: 1; width: 400px; height: 236px }
    h1 { margin-bottom: 4px }
    div { font-size: 29px; text-wrap: balance }`;

/**
 * Font and picture are written into the page as data, because a page set from a string has no
 * folder to load them from. `cover` comes last so that its rules win over the general ones.
 */
const slide = ([picture, title, text], font, isFirst) => `
  <style>
    @font-face { font-family: Inter; font-weight: 100 900; src: url(data:font/woff2;base64,${font}) }
    body { margin: 0; height: 100vh; display: flex; align-items: center; gap: 30px; padding: 0 36px;
      box-sizing: border-box; background: #EAF5F6; color: #2D6973; font: 500 33px/1.35 Inter }
    img { width: 290px; height: 320px; object-fit: contain }
    h1 { margin: 0 0 14px; font: 700 48px/1.15 Inter }
    ${isFirst ? cover : ''}
  </style>
  <img src="data:image/svg+xml;base64,${readFileSync(`public/pictures/${picture}.svg`, 'base64')}">
  <div><h1>${title}</h1>${text}</div>`;

await generate();
const font = readFileSync('node_modules/@fontsource-variable/inter/files/inter-latin-wght-normal.woff2', 'base64');
const folder = mkdtempSync(join(tmpdir(), 'films-'));
const browser = await chromium.launch({ executablePath: await findChromium() });
const page = await browser.newPage({ viewport: size });
for (const [name, slides] of Object.entries(films)) {
  const inputs = [];
  for (const [i, content] of slides.entries()) {
    await page.setContent(slide(content, font, i === 0));
    // Without this wait the picture could be taken before Inter is ready, with the text missing or
    // in another font.
    await page.evaluate(() => document.fonts.ready);
    await page.screenshot({ path: join(folder, `${name}-${i}.png`) });
    // A still image is repeated for 5 seconds: 4.5 of its own and 0.5 that overlap with the next
    // slide while they fade.
    inputs.push('-loop', '1', '-t', `${SECONDS + FADE}`, '-i', join(folder, `${name}-${i}.png`));
  }
  // Each fade joins the film so far with the next slide. For three slides: `[0][1]` at 4.5 gives
  // `[f1]`, then `[f1][2]` at 9 gives `[f2]`.
  const fades = slides.slice(1).map((_, i) => {
    const [from, to] = [i === 0 ? '[0]' : `[f${i}]`, `[f${i + 1}]`];
    return `${from}[${i + 1}]xfade=duration=${FADE}:offset=${SECONDS * (i + 1)}${to}`;
  });
  // Takes up the label of the last fade, so a film needs at least two slides. Many players can't
  // show H.264 in other pixel formats than yuv420p.
  const film = `[f${slides.length - 1}]format=yuv420p[film]`;
  const look = ['-map', '[film]', '-r', '25', '-c:v', 'libx264', '-preset', 'veryslow', '-crf', '26'];
  const file = `src/assets/videos/${name}.mp4`;
  const graph = ['-filter_complex', [...fades, film].join(';')];
  // `-y` replaces the former film without asking; `+faststart` puts the index in front, so playing
  // can begin before all is loaded.
  await run('ffmpeg', ['-y', ...inputs, ...graph, ...look, '-movflags', '+faststart', file], { quiet: true });
}
await browser.close();
