import type { ViewStyle } from 'react-native';

/** For one of many views of a long list: what changes within lets nothing else be laid out again. */
export const selfContained: ViewStyle = {};
