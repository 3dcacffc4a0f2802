import { pictureSizes, picturesVersion } from '@/assets/generated/pictureSizes';
import type { PictureName, PictureSource } from '@/assets/picture';

let icons: Partial<Record<string, string>> = {};

/** From now on these are drawn from the script instead of being fetched. */
export function bringIcons(brought: typeof icons): void {
  icons = brought;
}

export function picture(name: PictureName): PictureSource {
  const [width, height] = pictureSizes[name];
  return {
    get uri() {
      const icon = icons[name];
      return icon ? `data:image/svg+xml,${icon}` : `/pictures/${name}.svg?v=${picturesVersion}`;
    },
    width,
    height,
  };
}
