import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

/** The browser moves it by itself; the app's own animations would take a part of every frame. */
export function RippleAnimation({ animationViewStyles }: { animationViewStyles: StyleProp<ViewStyle> }) {
  return <View style={[styles.pulse, animationViewStyles]} />;
}

const styles = StyleSheet.create({
  pulse: {
    animationKeyframes: {
      '0%': { transform: 'scale(0)' },
      '50%': { transform: 'scale(1)' },
      '100%': { transform: 'scale(0.2)' },
    },
    animationDuration: '1400ms',
    animationTimingFunction: 'ease-in-out',
    animationIterationCount: 'infinite',
  } as ViewStyle,
});
