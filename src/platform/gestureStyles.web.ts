import type { CSSProperties } from 'react';
import type { ViewStyle } from 'react-native';

/** react-native-web takes every style that browsers know. */
const browser = (style: CSSProperties) => style as ViewStyle;

export const forAppAlone = browser({ touchAction: 'none' });
export const pageMovesUpAndDown = browser({ touchAction: 'pan-y' });
export const rowMovesSideways = browser({ touchAction: 'pan-x' });
export const keepsToItself = browser({ overscrollBehavior: 'contain' });
export const snapping = browser({ scrollSnapType: 'x mandatory' });
export const snapPoint = browser({ scrollSnapAlign: 'start', scrollSnapStop: 'always' });
export const clearOfTop = (height: number) => browser({ scrollPaddingTop: height });

/** `scrollEnabled` would keep the whole page from being scrolled by a touch that begins here. */
export const heldRow = { scrollEnabled: true, style: browser({ overflowX: 'hidden', touchAction: 'pan-y' }) };
