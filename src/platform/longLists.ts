import type { ViewStyle } from 'react-native';

/** For one of many views of a long list: what changes within lets nothing else be laid out again. */
export const selfContained: ViewStyle = {};

/** For a list that is drawn again while most of its rows stay: only those with other data are. Its types don't know it. */
export const steadyRows = { strictMode: true };

/** For a list of rich cards: as many at a time as fit between two frames, and no more than three screens ahead. */
export const inSmallSteps = {
  ...steadyRows,
  initialNumToRender: 4,
  maxToRenderPerBatch: 2,
  updateCellsBatchingPeriod: 16,
  windowSize: 7,
};
