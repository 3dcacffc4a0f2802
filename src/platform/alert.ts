import { Alert } from 'react-native';

import { currentAppState, listenToAppState } from '@/platform/appState';
import { isAndroid } from '@/platform/system';

export type AlertButton = {
  text: string;
  onPress?: () => void;
  style?: 'default' | 'cancel' | 'destructive';
};

type Waiting = [title: string, message?: string, buttons?: AlertButton[], options?: { cancelable?: boolean }];

/** Android drops an alert that comes while the app is away, and closes one for the next. So all but the first wait. */
const alerts: Waiting[] = [];
let opened: { at: number } | undefined;

/** Without buttons there is one, "OK". Only a cancelable alert can be left without pressing a button. */
export function showAlert(...alert: Waiting): void {
  alerts.push(alert);
  showFirst();
}

function showFirst(): void {
  if (opened || alerts.length === 0 || currentAppState() !== 'active') return;
  const [title, message, buttons = [{ text: 'OK' }], { cancelable = false } = {}] = alerts[0];
  const current = (opened = { at: Date.now() });
  const answer = (button?: AlertButton) => {
    if (opened !== current) return;
    alerts.shift();
    opened = undefined;
    button?.onPress?.();
    showFirst();
  };
  const onDismiss = () => {
    if (cancelable) answer(buttons.find(({ style }) => style === 'cancel'));
    // The system has closed the app's window: the question comes back with it.
    else if (opened === current) opened = undefined;
  };
  const answering = buttons.map(button => ({ ...button, onPress: () => answer(button) }));
  Alert.alert(title, message, answering, { cancelable, onDismiss });
}

listenToAppState(state => {
  // The app hears late that it is being left: what came in between was never shown.
  if (isAndroid && state === 'background' && opened && Date.now() - opened.at < 1000) opened = undefined;
  if (state === 'active') showFirst();
});
