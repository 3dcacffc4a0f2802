import { createVideoPlayer, type VideoPlayer, type VideoThumbnail } from 'expo-video';

import { savePicture } from '@/platform/savePicture';

const WIDTH = 1000;
const QUALITY = 0.8;
const PAUSE = 250;
const TRIES = 40;

/** The address of a picture of the video, taken at this many milliseconds. */
export async function thumbnailOf(url: string, atMs: number): Promise<string> {
  const player = createVideoPlayer(url);
  try {
    const still = await stillOf(player, atMs / 1000);
    const path = await savePicture(still, { quality: QUALITY });
    still.release();
    return path;
  } finally {
    player.release();
  }
}

/** On iOS, a new player has no video for a moment, and so no picture of it. */
async function stillOf(player: VideoPlayer, seconds: number): Promise<VideoThumbnail> {
  const canDraw = 'generateThumbnailsAsync' in player;
  for (let tries = 0; canDraw && tries < TRIES; tries += 1) {
    const [still] = await player.generateThumbnailsAsync([seconds], { maxWidth: WIDTH });
    if (still) return still;
    await new Promise(resolve => setTimeout(resolve, PAUSE));
  }
  throw new Error('The video has no picture.');
}
