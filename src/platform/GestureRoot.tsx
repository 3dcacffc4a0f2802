/** Around the whole app, and around each modal: on Android a modal is a window of its own. */
export { GestureHandlerRootView as GestureRoot } from 'react-native-gesture-handler';
