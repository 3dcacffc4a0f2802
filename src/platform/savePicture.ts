import type { ImageManipulator as Manipulator } from 'expo-image-manipulator';

/** An address, or a picture that a library holds in memory. */
type Picture = Parameters<typeof Manipulator.manipulate>[0];
type Options = { size?: { width: number; height: number }; quality?: number };

/** Draws a picture into a new file, and gives its address. */
export async function savePicture(picture: Picture, { size, quality }: Options): Promise<string> {
  const { ImageManipulator, SaveFormat } = await import('expo-image-manipulator');
  const change = ImageManipulator.manipulate(picture);
  if (size) change.resize(size);
  const drawn = await change.renderAsync();
  const { uri } = await drawn.saveAsync({ compress: quality, format: SaveFormat.JPEG });
  for (const used of [drawn, change]) used.release();
  return uri;
}
