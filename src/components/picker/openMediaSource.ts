import type { MediaType } from '@/common/mediaType';
import { PICKER_TEXTS } from '@/components/picker/pickerTexts';
import { showAlert } from '@/platform/alert';
import {
  CAMERA_REFUSED,
  type MediaPickerSettings,
  type PickedFile,
  pickFromCamera,
  pickFromLibrary,
} from '@/platform/mediaPicker';
import { openAppSettings, readPermissions, requestPermissions } from '@/platform/permissions';
import { isIos } from '@/platform/system';

const PHOTO_SIZE = { maxWidth: 500, maxHeight: 500, quality: 0.7 };
const CAMERA_KINDS = ['camera', 'microphone'] as const;

const messageOf = (error: unknown) => (error instanceof Error ? error.message : String(error));

function explainCameraAccess(): void {
  const { title, message, openSettings } = PICKER_TEXTS.camera;
  showAlert(title, message, [
    { text: openSettings, onPress: () => void openAppSettings() },
    { text: PICKER_TEXTS.cancel, style: 'cancel' },
  ]);
}

async function isCameraAllowed(): Promise<boolean> {
  for (const ask of [readPermissions, requestPermissions]) {
    const { camera, microphone } = await ask(CAMERA_KINDS);
    if (camera === 'granted' && microphone === 'granted') return true;
  }
  return false;
}

/** What to do about a refused camera: whether it may be opened again. */
async function settleRefusal(): Promise<boolean> {
  try {
    if (isIos && (await isCameraAllowed())) return true;
  } catch (error) {
    showAlert(messageOf(error));
    return false;
  }
  explainCameraAccess();
  return false;
}

type CameraSettings = Pick<MediaPickerSettings, 'onFetching'> & {
  /** Tells the parent how to allow a refused camera. */
  settlesRefusal?: boolean;
};

/** No files when the parent closes the camera or doesn't allow it. */
export async function takeFromCamera(
  kind: MediaType,
  { settlesRefusal, ...settings }: CameraSettings = {},
): Promise<PickedFile[]> {
  try {
    return await pickFromCamera({ kind, ...PHOTO_SIZE, ...settings });
  } catch (error) {
    if (!settlesRefusal || messageOf(error) !== CAMERA_REFUSED || !(await settleRefusal())) return [];
    // Refused again in spite of the permission, the camera stays closed.
    return takeFromCamera(kind, settings);
  }
}

type LibrarySettings = Pick<MediaPickerSettings, 'multiple' | 'isVideoUnchanged' | 'onFetching'>;

/** No files when the parent closes the library. */
export async function chooseFromLibrary(kind: MediaType, settings: LibrarySettings): Promise<PickedFile[]> {
  try {
    return await pickFromLibrary({ kind, ...PHOTO_SIZE, ...settings });
  } catch {
    return [];
  }
}
