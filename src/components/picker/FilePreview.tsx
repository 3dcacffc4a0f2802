import { ImageComponent } from '@/components/media/ImageComponent';
import { MediaPicker } from '@/components/picker/MediaPicker';
import { isVideoType } from '@/components/upload/mimeType';
import { QMVideoPlayer } from '@/components/video/QMVideoPlayer';

type Props = { file: { path: string; mime?: string } };

/** A file as the phone's picker gave it: videos can be played where they stand. */
export function FilePreview({ file: { path, mime } }: Props) {
  return isVideoType(mime) ? (
    <QMVideoPlayer url={path} videoStyles={MediaPicker.video} />
  ) : (
    <ImageComponent source={{ uri: path }} style={MediaPicker.image} />
  );
}
