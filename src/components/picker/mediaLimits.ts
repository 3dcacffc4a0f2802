import { PICKER_TEXTS } from '@/components/picker/pickerTexts';
import { showAlert } from '@/platform/alert';
import { forgetPickedFile } from '@/platform/forgetFiles';
import { bytesToMegaBytes, msToSec } from '@/services/media';

const MAX_MEGABYTES = 1024;
const MAX_SECONDS = 120;

type Measured = { path?: string; size: number; duration?: number | null };

/** What has no duration, or one that nobody knows (a browser then says Infinity), is judged by its size alone. */
const isOverLimit = ({ size, duration }: Measured) =>
  bytesToMegaBytes(size) > MAX_MEGABYTES || (Number.isFinite(duration) && msToSec(duration ?? 0) > MAX_SECONDS);

/** Tells the parent of each file that is too large or too long, and gives the others. */
export function withinLimits<File extends Measured>(files: readonly File[]): File[] {
  return files.filter(file => {
    if (!isOverLimit(file)) return true;
    showAlert(PICKER_TEXTS.limit.title, PICKER_TEXTS.limit.message);
    forgetPickedFile(file.path ?? '');
    return false;
  });
}
