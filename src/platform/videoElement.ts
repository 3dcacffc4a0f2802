/** A video of the page that knows its length and size; rejects what the browser can't play. */
export function loadVideo(url: string): Promise<HTMLVideoElement> {
  return new Promise((resolve, reject) => {
    const video = document.createElement('video');
    video.crossOrigin = 'anonymous';
    video.muted = true;
    video.preload = 'metadata';
    // Not the first picture: some browsers load none before the video is played.
    video.onloadedmetadata = () => resolve(video);
    video.onerror = () => reject(new Error('The video can’t be read.'));
    video.src = url;
  });
}
