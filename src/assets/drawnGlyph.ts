import type { PictureSource } from '@/assets/picture';

/** Phones have the icon fonts packaged. */
export function drawnGlyph(_name: string): PictureSource | undefined {
  return undefined;
}
