/*
 * Picks the first screen from the remote configuration in the store, and passes onOpen on to
 * whichever it shows.
 */
import type { EntryProps } from '@/auth/entry/EntryProps';
import { LandingScreen } from '@/auth/entry/LandingScreen';
import { isConfigPending, isWarmWelcome } from '@/auth/entry/warmWelcome';
import { WelcomeScreen } from '@/auth/entry/WelcomeScreen';
import { Loader } from '@/components/layer/Loader';
import { useStoreState } from '@/store/hooks';

/** What a signed-out user sees first. */
export function EntryScreen({ onOpen }: EntryProps) {
  const remoteConfig = useStoreState(state => state.remoteConfig);
  // Must come before the choice: deciding earlier could show one screen and then swap it for the
  // other.
  if (isConfigPending(remoteConfig)) return <Loader />;
  return isWarmWelcome(remoteConfig) ? <WelcomeScreen onOpen={onOpen} /> : <LandingScreen onOpen={onOpen} />;
}
