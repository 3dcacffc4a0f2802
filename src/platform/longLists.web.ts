import type { ViewStyle } from 'react-native';

export const selfContained = { contain: 'layout style' } as ViewStyle;

export const steadyRows = { strictMode: true };

/** As many at a time as fit between two frames. */
export const inSmallSteps = { ...steadyRows, maxToRenderPerBatch: 2, updateCellsBatchingPeriod: 16 };
