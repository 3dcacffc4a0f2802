import { Image } from 'react-native';

import { pictureFiles } from '@/assets/generated/pictureFiles';
import { pictureSizes } from '@/assets/generated/pictureSizes';

export type PictureName = keyof typeof pictureSizes;

/** What an image view takes as its source, with the picture's own size in layout units. */
export type PictureSource = { readonly uri: string; readonly width: number; readonly height: number };

export function picture(name: PictureName): PictureSource {
  const [width, height] = pictureSizes[name];
  return {
    // Looked up when it is drawn: the registry names far more pictures than a screen shows.
    get uri() {
      return Image.resolveAssetSource(pictureFiles[name]()).uri;
    },
    width,
    height,
  };
}
