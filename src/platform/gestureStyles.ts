import type { ViewStyle } from 'react-native';

/*
 * Which touches a browser keeps for itself. On phones the views above and below settle that among themselves.
 */

const none: ViewStyle = {};

/** The app alone follows the finger. */
export const forAppAlone = none;
/** A touch that begins here still moves the page up and down. */
export const pageMovesUpAndDown = none;
/** … or what lies around it to the side. */
export const rowMovesSideways = none;
/** A list at its end doesn't move what lies below it. */
export const keepsToItself = none;
/** A row that comes to rest at one of its cards, where phones have `snapToInterval`. */
export const snapping = none;
export const snapPoint = none;
/** What gets the keyboard's focus is scrolled clear of this much at the top. */
export const clearOfTop = (_height: number) => none;

/** Props of a row that only its buttons move. */
export const heldRow = { scrollEnabled: false, style: none };
