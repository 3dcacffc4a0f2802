import { addNetworkStateListener, getNetworkStateAsync, type NetworkState } from 'expo-network';

import { listenToAppState } from '@/platform/appState';

/** A phone that wakes up tells within this time of the app's return and of the connection's. */
const MOMENT = 500;

/** Tells when the connection is back, or may be: whenever the parent returns to the app. */
export function listenToConnection(onBack: () => void): () => void {
  let wasConnected: boolean | undefined;
  let telling: ReturnType<typeof setTimeout> | undefined;
  const tell = () => {
    clearTimeout(telling);
    telling = setTimeout(onBack, MOMENT);
  };
  const follow = ({ isConnected }: Partial<NetworkState> = {}) => {
    if (isConnected && wasConnected === false) tell();
    wasConnected = isConnected;
  };

  // Android tells of changes only, and the connection is mostly away already.
  getNetworkStateAsync().then(follow, () => undefined);
  const network = addNetworkStateListener(follow);
  const stopListening = listenToAppState(state => {
    if (state === 'active') tell();
  });
  return () => {
    clearTimeout(telling);
    network.remove();
    stopListening();
  };
}
