import * as LocalAuthentication from 'expo-local-authentication';

import { currentAppState, listenToAppState } from '@/platform/appState';
import { isAndroid } from '@/platform/system';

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

/** Android never answers a question that came too late to be shown, and refuses all others until then. */
const UNANSWERED = 1000;
/** Who leaves the app cancels the question, and the app hears of both in any order. */
const UNTIL_LEFT = 300;

/**
 * Resolves when the owner of the phone has been recognised, and rejects in every other case. They are asked when the app
 * is in front, and again on return when they leave it meanwhile.
 */
export async function authenticate(settings: PromptSettings): Promise<void> {
  await comeToFront();
  let hasLeft = false;
  let timer: ReturnType<typeof setTimeout> | undefined;
  const stopListening = listenToAppState(state => {
    if (state === 'background') hasLeft = true;
    if (state === 'active' && hasLeft && isAndroid) {
      timer = setTimeout(() => void LocalAuthentication.cancelAuthenticate(), UNANSWERED);
    }
  });
  try {
    const result = await LocalAuthentication.authenticateAsync({
      promptMessage: settings.title,
      cancelLabel: settings.cancelText,
      fallbackLabel: settings.fallbackLabel,
      disableDeviceFallback: !settings.passcodeFallback,
    });
    if (result.success) return;
    await new Promise(resolve => setTimeout(resolve, UNTIL_LEFT));
    if (!hasLeft && result.error !== 'system_cancel') throw new Error(result.error);
  } finally {
    stopListening();
    clearTimeout(timer);
  }
  return authenticate(settings);
}

function comeToFront(): Promise<void> {
  if (currentAppState() === 'active') return Promise.resolve();
  return new Promise(resolve => {
    const stopListening = listenToAppState(state => {
      if (state !== 'active') return;
      stopListening();
      resolve();
    });
  });
}
