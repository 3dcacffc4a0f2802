/** What an image view takes as its source, with the picture's own size in layout units. */
export type PictureSource = { uri: string; width: number; height: number };

export function picture(name: string): PictureSource {
  return { uri: `/pictures/${name}.svg`, width: 24, height: 24 };
}
