/*
 * Shares of the window's height, read once when the module loads.
 */
import { Dimensions } from 'react-native';

const { height } = Dimensions.get('window');

export const boxHeight = height * 0.18;
export const lowBoxHeight = height * 0.08;
