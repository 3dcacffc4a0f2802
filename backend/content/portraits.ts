import { bodyOf } from './scenes';

const grounds = ['#FBE5E0', '#DDF0FB', '#FFF1CC', '#E5F1D8', '#E6E4F6'];

export function portraitPath(drawing: string): string {
  return `/portraits/${drawing}.svg`;
}

/** A face that fills a circle, or null when there is no such drawing */
export function drawPortrait(drawing: string): string | null {
  const body = bodyOf(drawing);
  if (!body) return null;
  const ground = grounds[[...drawing].reduce((sum, letter) => sum + letter.charCodeAt(0), 0) % grounds.length];
  return `<svg xmlns="http://www.w3.org/2000/svg" width="320" height="320" viewBox="-4 -4 40 40">
<path fill="${ground}" d="M-4-4h40v40H-4z"/>${body}
</svg>`;
}
