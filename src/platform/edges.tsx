import { createContext, type ReactNode, use } from 'react';
import { View } from 'react-native';
import { type EdgeInsets, SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';

import { Colors } from '@/theme/Colors';

/*
 * The app reaches all edges of the screen, below the system's own bars. How much of a page they cover stands in
 * `SafeAreaInsetsContext`: nothing where something else keeps the page clear of them.
 */

const WindowInsets = createContext<EdgeInsets>({ top: 0, bottom: 0, left: 0, right: 0 });

/** For what draws a layer over the whole window, whatever page it is opened from. */
export const useWindowInsets = () => use(WindowInsets);

/** Around the whole app. */
export function WindowEdges({ children }: { children: ReactNode }) {
  return <WindowInsets value={useSafeAreaInsets()}>{children}</WindowInsets>;
}

/** Around what stands in such a layer. */
export function WholeWindow({ children }: { children: ReactNode }) {
  return <SafeAreaInsetsContext value={use(WindowInsets)}>{children}</SafeAreaInsetsContext>;
}

/** A white page that ends above the bar at the bottom, with all that stands over its lower edge. */
export function AboveSystemBar({ children }: { children: ReactNode }) {
  const insets = use(SafeAreaInsetsContext);
  return (
    <View style={{ flex: 1, paddingBottom: insets?.bottom, backgroundColor: Colors.white }}>
      <SafeAreaInsetsContext value={insets && { ...insets, bottom: 0 }}>{children}</SafeAreaInsetsContext>
    </View>
  );
}

/** For the option `layout` of a screen, or `screenLayout` of a group. */
export const aboveSystemBar = ({ children }: { children: ReactNode }) => <AboveSystemBar>{children}</AboveSystemBar>;
