import type { ReactNode } from 'react';
import { View } from 'react-native';

/** A browser needs no root for gestures; this keeps their library out of the first script. */
export function GestureRoot({ children }: { children: ReactNode }) {
  return <View style={{ flex: 1 }}>{children}</View>;
}
