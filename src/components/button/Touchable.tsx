import type { ReactNode } from 'react';
import { Pressable, type PressableProps, type StyleProp, type ViewStyle } from 'react-native';

import '@/components/button/focusRing';
import { pressReach } from '@/platform/pressReach';

/** Browsers know no `accessibilityState`, but phones know the `aria-` names. */
type Props = Omit<PressableProps, 'style' | 'hitSlop' | 'children' | 'accessibilityState' | 'accessibilityValue'> & {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  /** How far the touch area reaches beyond the drawn edges, for controls drawn smaller than a finger. */
  reach?: number;
  /** Of a button that stays pressed, such as a filter. */
  'aria-pressed'?: boolean;
};

/** For a control that shows a glyph or a picture: one that can be pressed needs a name for screen readers. */
export type NamedPress =
  | { onPress?: undefined; accessibilityLabel?: string }
  | { onPress: (() => void) | undefined; accessibilityLabel: string };

/** The `reach` that makes a control of this size as large as a finger. */
export const fingerReach = (size: number) => Math.max(0, (44 - size) / 2);

/** The pressable area under every control: a button to screen readers, fading while touched. */
export function Touchable({ style, reach = 0, children, ...rest }: Props) {
  return (
    <Pressable
      accessibilityRole="button"
      // The one `aria-` name that phones don't know.
      accessibilityState={{ selected: rest['aria-pressed'] }}
      {...rest}
      hitSlop={reach}
      style={({ pressed }) => [style, pressed && { opacity: 0.4 }]}
    >
      {pressReach(reach)}
      {children}
    </Pressable>
  );
}
