import type { ReactNode } from 'react';
import { View } from 'react-native';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';

import { Colors } from '@/theme/Colors';

type Props = {
  banners: ReactNode[];
  /** No header stands between the status bar and what is drawn here. */
  reachesTop: boolean;
  children: ReactNode;
};

/** Strips over a page. They keep clear of the status bar, and then the page below them need not. */
export function BelowBanners({ banners, reachesTop, children }: Props) {
  const insets = useSafeAreaInsets();
  const isMoved = reachesTop && banners.some(Boolean);

  return (
    <SafeAreaInsetsContext value={isMoved ? { ...insets, top: 0 } : insets}>
      <View style={isMoved && { paddingTop: insets.top, backgroundColor: Colors.themeGreen1 }}>{banners}</View>
      {children}
    </SafeAreaInsetsContext>
  );
}
