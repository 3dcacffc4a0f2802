import { BackHandler } from 'react-native';

/** The latest listener is asked first; one that answers true keeps the press from the others. */
export function listenToBackButton(handler: () => boolean): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
  return () => subscription.remove();
}

/** On the page where the way back ends, an impatient thumb must not throw the parent out of the app. */
export const keepAppOpen = () => listenToBackButton(() => true);

/** Phones hand a press that nobody has answered to the navigator by themselves. */
export function takeBrowserBack(_goBack: () => boolean): () => void {
  return () => undefined;
}
