import { Alert } from 'react-native';

import { answerAlert, firstAlert, listenToAlerts, type OpenAlert } from '@/platform/alertQueue';
import { currentAppState, listenToAppState } from '@/platform/appState';
import { isIos } from '@/platform/system';

export { addAlert as showAlert } from '@/platform/alertQueue';

/** Android's own could neither be closed nor covered when the record locks: there, `DialogHost` draws them. */
export const isDrawnBySystem = ({ isOfSystem }: OpenAlert): boolean => isIos || isOfSystem === true;

const opened = new WeakSet<OpenAlert>();

/** No system shows what comes while the app is away. */
function showFirst() {
  const alert = firstAlert();
  if (!alert || !isDrawnBySystem(alert) || opened.has(alert) || currentAppState() !== 'active') return;
  opened.add(alert);
  const buttons = alert.buttons.map(button => ({ ...button, onPress: () => answerAlert(alert, button) }));
  Alert.alert(alert.title, alert.message, buttons);
}

listenToAlerts(showFirst);
listenToAppState(showFirst);
