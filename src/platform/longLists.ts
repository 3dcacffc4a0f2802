import type { ViewStyle } from 'react-native';

/** For one of many views of a long list: what changes within lets nothing else be laid out again. */
export const selfContained: ViewStyle = {};

/** For a list of rich cards: as many at a time as fit between two frames, and no more than three screens ahead. */
export const inSmallSteps = {
  initialNumToRender: 4,
  maxToRenderPerBatch: 2,
  updateCellsBatchingPeriod: 16,
  windowSize: 7,
};
