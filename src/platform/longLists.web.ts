import { InteractionManager, type ViewStyle } from 'react-native';

// By itself a list waits with its next cards until the browser has nothing to do: never, while a picture moves.
(InteractionManager as unknown as { setDeadline: (ms: number) => void }).setDeadline(8);

export const selfContained = { contain: 'layout style' } as ViewStyle;

/** For a list of rich cards: as many at a time as fit between two frames. */
export const inSmallSteps = { maxToRenderPerBatch: 2, updateCellsBatchingPeriod: 16 };
