/*
 * Seeks a loaded video to the wanted moment, draws that frame on a canvas at the video's own size
 * and returns an object URL of the PNG.
 */
import { loadVideo } from '@/platform/videoElement';

export async function thumbnailOf(url: string, atMs: number): Promise<string> {
  const video = await loadVideo(url);
  await new Promise((resolve, reject) => {
    video.onseeked = resolve;
    video.onerror = reject;
    // Set after the handlers, since it starts the seek they wait for. A time past the end is cut
    // to the length: 5000 ms in a 3 s video gives 3. An unknown length (NaN) gives 0.
    video.currentTime = Math.min(atMs / 1000, video.duration || 0);
  });
  const canvas = document.createElement('canvas');
  canvas.width = video.videoWidth;
  canvas.height = video.videoHeight;
  canvas.getContext('2d')?.drawImage(video, 0, 0);
  const picture = await new Promise<Blob | null>(resolve => canvas.toBlob(resolve, 'image/png'));
  if (!picture) throw new Error('The video has no picture.');
  return URL.createObjectURL(picture);
}
