import type { ViewStyle } from 'react-native';

export const selfContained = { contain: 'layout style' } as ViewStyle;

/** For a list of rich cards: as many at a time as fit between two frames. */
export const inSmallSteps = { maxToRenderPerBatch: 2, updateCellsBatchingPeriod: 16 };
