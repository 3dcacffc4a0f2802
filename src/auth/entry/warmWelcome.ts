import { REMOTECONFIGFLAGS } from '@/common/Constants';
import type { RemoteConfig } from '@/store/authModel';

/** Whether the build's remote configuration asks for the warm welcome instead of the landing slides. */
export function isWarmWelcome(remoteConfig: RemoteConfig): boolean {
  if (Array.isArray(remoteConfig)) return false;
  return remoteConfig[REMOTECONFIGFLAGS.WARM_WELCOME_FLAG]?._value === 'true';
}

/** An empty record means that remote configuration is still on its way; without values it is an empty list. */
export function isConfigPending(remoteConfig: RemoteConfig): boolean {
  return !Array.isArray(remoteConfig) && Object.keys(remoteConfig).length === 0;
}
