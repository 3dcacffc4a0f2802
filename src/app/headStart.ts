import { isEmpty } from '@/common/utils/text';
import { fetchRemoteConfig } from '@/platform/remoteConfig';
import { LocalStorage } from '@/services/LocalStorage';
import type { RemoteConfig } from '@/store/authModel';

/** What the first screen depends on, asked for while the app is still loading. */
export const headStart = {
  isSignedIn: LocalStorage.getAuthToken(),
  /** An empty list when there are no values, or none to be had. */
  remoteConfig: fetchRemoteConfig().then(
    (values): RemoteConfig => (isEmpty(values) ? [] : { ...values }),
    (): RemoteConfig => [],
  ),
};
