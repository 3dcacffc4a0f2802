import type { ViewStyle } from 'react-native';

export const selfContained = { contain: 'layout style' } as ViewStyle;
