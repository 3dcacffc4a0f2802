import { View, type ViewStyle } from 'react-native';

import type { GradientProps } from '@/platform/Gradient';

export function Gradient({ stops, style, children }: GradientProps) {
  // A stop of `['red', 0.25]` becomes `red 25%`; without a direction, CSS runs from top to bottom.
  const colors = stops.map(([color, place]) => `${color} ${place * 100}%`).join(', ');
  return <View style={[style, { backgroundImage: `linear-gradient(${colors})` } as ViewStyle]}>{children}</View>;
}
