/* Camera, photo library, pictures and videos. */
const { now } = require('./clock');
const { behindSystem, isIos, settings } = require('./device');
const { newFile, typeOf } = require('./files');
const { SharedObject, SharedRef } = require('./sharedObjects');

/** `picked` is a file's name, or a record with whatever the picker should tell of it. */
function pickedFile(picked) {
  const { name, ...told } = typeof picked === 'string' ? { name: picked } : picked;
  const isVideo = typeOf(name).startsWith('video');
  return {
    uri: newFile('ImagePicker', name.split('.').at(-1)),
    fileName: name,
    type: isVideo ? 'video' : 'image',
    mimeType: typeOf(name),
    width: 1200,
    height: 900,
    fileSize: isVideo ? 5e6 : 5e5,
    duration: isVideo ? 20000 : null,
    assetId: null,
    ...told,
  };
}

const pick = ({ mediaTypes, allowsMultipleSelection }) =>
  behindSystem(() => {
    const fitting = Array.isArray(mediaTypes) && !mediaTypes.includes('images') ? 'film.mp4' : 'beach.jpg';
    const assets = (settings.picks ?? [fitting]).slice(0, allowsMultipleSelection ? undefined : 1).map(pickedFile);
    return assets.length ? { canceled: false, assets } : { canceled: true, assets: null };
  });

/** A photo, or a still of a video, that is changed; the folder of what comes out says what was done. */
class Picture extends SharedRef {
  constructor(source) {
    super();
    this.changes = source?.changes ?? 'none';
  }
  resize({ width, height }) {
    this.changes = `${width}x${height}`;
    return this;
  }
  async renderAsync() {
    return this;
  }
  async saveAsync({ format }) {
    return { uri: newFile(`ImageManipulator/${this.changes}`, format === 'png' ? 'png' : 'jpg') };
  }
}

/** Plays without a picture, for twenty seconds. */
class VideoPlayer extends SharedObject {
  status = 'readyToPlay';
  madeAt = now();
  playing = false;
  currentTime = 0;
  duration = 20;
  play() {
    this.change(true);
    globalThis.clearTimeout(this.timer);
    this.timer = globalThis.setInterval(() => {
      this.seekBy(0.25);
      if (this.currentTime < this.duration) return;
      this.pause();
      this.emit('playToEnd');
    }, 250);
  }
  pause() {
    globalThis.clearTimeout(this.timer);
    this.change(false);
  }
  change(playing) {
    if (this.playing === playing) return;
    this.playing = playing;
    this.emit('playingChange', { isPlaying: playing });
  }
  seekBy(seconds) {
    this.currentTime = Math.min(Math.max(this.currentTime + seconds, 0), this.duration);
    this.emit('timeUpdate', { currentTime: this.currentTime });
  }
  replay() {
    this.currentTime = 0;
    this.play();
  }
  replace() {
    this.currentTime = 0;
  }
  async replaceAsync() {
    this.replace();
  }
  /** At these seconds; on iOS a new player has no video for a moment. */
  async generateThumbnailsAsync(times) {
    if (isIos && now() - this.madeAt < 400) return [];
    return [times].flat().map(requestedTime => {
      const still = Object.assign(new SharedRef(), { width: 320, height: 180, requestedTime });
      return Object.assign(still, { changes: `at ${requestedTime * 1000} ms` });
    });
  }
  release() {
    globalThis.clearTimeout(this.timer);
  }
}

module.exports = { pick, Picture, VideoPlayer };
