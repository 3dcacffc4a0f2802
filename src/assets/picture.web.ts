import { pictureSizes, picturesVersion } from '@/assets/generated/pictureSizes';
import type { PictureName, PictureSource } from '@/assets/picture';

export function picture(name: PictureName): PictureSource {
  const [width, height] = pictureSizes[name];
  return { uri: `/pictures/${name}.svg?v=${picturesVersion}`, width, height };
}
