import { getThumbnailAsync } from 'expo-video-thumbnails';

/** The address of a picture of the video, taken at this many milliseconds. */
export async function thumbnailOf(url: string, atMs: number): Promise<string> {
  return (await getThumbnailAsync(url, { time: atMs })).uri;
}
