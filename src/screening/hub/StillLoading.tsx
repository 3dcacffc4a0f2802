import { ActivityIndicator } from 'react-native';

import { useStoreState } from '@/store/hooks';
import { Colors } from '@/theme/Colors';

/** In the place of what isn't there yet, once the page is no longer covered. */
export function StillLoading() {
  const isCovered = useStoreState(state => state.showProgressLoader);
  return isCovered ? null : <ActivityIndicator size="large" color={Colors.themeGreen} accessibilityLabel="Loading" />;
}
