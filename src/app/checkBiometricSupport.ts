/*
 * Reports the biometry lookup through two callbacks; a rejected lookup becomes "not supported"
 * with a null type.
 */
import { supportedBiometry } from '@/platform/localAuth';

export async function checkBiometricSupport(
  onType: (type: 'FaceID' | 'TouchID' | null) => void = () => undefined,
  onSupported: (isSupported: boolean) => void = () => undefined,
) {
  try {
    const type = await supportedBiometry();
    onSupported(true);
    // Any answer but `FaceID` counts as `TouchID`.
    onType(type === 'FaceID' ? 'FaceID' : 'TouchID');
  } catch {
    onSupported(false);
    onType(null);
  }
}
