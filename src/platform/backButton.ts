import { BackHandler } from 'react-native';

/** The latest listener is asked first; one that answers true keeps the press from the others. */
export function listenToBackButton(handler: () => boolean): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
  return () => subscription.remove();
}

/** Phones hand a press that nobody has answered to the navigator by themselves. */
export function takeBrowserBack(_goBack: () => boolean): () => void {
  return () => undefined;
}
