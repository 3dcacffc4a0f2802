import { useNavigation } from '@react-navigation/native';

import { currentAppState } from '@/platform/appState';

/** What opens another app asks first: a file that comes slowly must not open over what the parent has gone on to. */
export function useIsInFront(): () => boolean {
  const navigation = useNavigation();
  return () => navigation.isFocused() && currentAppState() === 'active';
}
