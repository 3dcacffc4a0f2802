import { picture, type PictureName, type PictureSource } from '@/assets/picture';

const pictures: Partial<Record<string, PictureName>> = {
  'arrow-back': 'arrow-left',
  'arrow-forward': 'arrow-right',
  'broken-image': 'picture-broken',
  check: 'check',
  'check-circle': 'tick-in-circle',
  'chevron-down': 'chevron-down',
  'chevron-left': 'chevron-left',
  'chevron-right': 'chevron-right',
  close: 'close',
  cross: 'close',
  'dots-three-vertical': 'more',
  download: 'save-to-device',
  'exclamation-circle': 'exclamation',
  eye: 'eye',
  'eye-slash': 'eye-off',
  'minus-circle': 'minus-filled',
  star: 'star',
};

/** Icon fonts are large, and come late or never on a bad connection: a browser draws these glyphs from the script. */
export function drawnGlyph(name: string): PictureSource | undefined {
  const drawn = pictures[name];
  return drawn && picture(drawn);
}
