import { Dimensions } from 'react-native';

// Read once: turning the phone or splitting the screen later leaves every size as it was at start.
const appWindow = Dimensions.get('window');
const screen = Dimensions.get('screen');

export const widthFactor = appWindow.width / screen.width;
export const heightFactor = appWindow.height / screen.height;

export const screenHeight = screen.height;
export const screenShortSide = Math.min(screen.width, screen.height);
