import { pictureSizes, picturesVersion } from '@/assets/generated/pictureSizes';
import type { PictureName, PictureSource } from '@/assets/picture';

export function picture(name: PictureName | (string & {})): PictureSource {
  const [width, height] = (pictureSizes as any)[name] ?? [64, 64];
  return { uri: `/pictures/${name}.svg?v=${picturesVersion}`, width, height };
}
