import type { ViewStyle } from 'react-native';

/** For one of many views of a long list: what changes within lets nothing else be laid out again. */
export const selfContained: ViewStyle = {};

/** For a list of rich cards: as many at a time as fit between two frames. */
export const inSmallSteps = { maxToRenderPerBatch: 2, updateCellsBatchingPeriod: 16 };
