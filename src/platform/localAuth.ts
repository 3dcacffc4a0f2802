import * as LocalAuthentication from 'expo-local-authentication';

/** The texts and choices of the system's prompt. What a system draws by itself, it does without. */
export type PromptSettings = {
  title: string;
  imageColor?: string;
  imageErrorColor?: string;
  sensorDescription?: string;
  sensorErrorDescription?: string;
  cancelText?: string;
  fallbackLabel?: string;
  unifiedErrors?: boolean;
  passcodeFallback?: boolean;
};

/** Rejects when the phone can't check a face or a finger, or knows none yet. */
export async function supportedBiometry(): Promise<'FaceID' | 'TouchID'> {
  const isReady = (await LocalAuthentication.hasHardwareAsync()) && (await LocalAuthentication.isEnrolledAsync());
  if (!isReady) throw new Error('Biometric authentication is not available.');
  const types = await LocalAuthentication.supportedAuthenticationTypesAsync();
  return types.includes(LocalAuthentication.AuthenticationType.FINGERPRINT) ? 'TouchID' : 'FaceID';
}

/** Resolves when the owner of the phone has been recognised, and rejects in every other case. */
export async function authenticate(settings: PromptSettings): Promise<void> {
  const result = await LocalAuthentication.authenticateAsync({
    promptMessage: settings.title,
    cancelLabel: settings.cancelText,
    fallbackLabel: settings.fallbackLabel,
    disableDeviceFallback: !settings.passcodeFallback,
  });
  if (!result.success) throw new Error(result.error);
}
