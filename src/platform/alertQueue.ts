import { createFollowed } from '@/common/createShared';

export type AlertButton = {
  text: string;
  onPress?: () => void;
  style?: 'default' | 'cancel' | 'destructive';
};

export type AlertOptions = {
  /** Can be left without pressing a button. */
  cancelable?: boolean;
  /** Tells nothing about the family, and so also shows while the record is locked. */
  isPublic?: boolean;
  /** Drawn by the phone, for when the app can't. */
  isOfSystem?: boolean;
};

export type OpenAlert = AlertOptions & { id: number; title: string; message?: string; buttons: AlertButton[] };

let lastId = 0;

const alerts = createFollowed<readonly OpenAlert[]>([]);
const isLocked = createFollowed(false);

/** The one to be shown: they wait for each other, and most of them for the unlock. */
export const firstAlert = (): OpenAlert | undefined => alerts.get().find(({ isPublic }) => isPublic || !isLocked.get());

export function useFirstAlert(): OpenAlert | undefined {
  const locked = isLocked.useValue(value => value);
  return alerts.useValue(all => all.find(({ isPublic }) => isPublic || !locked));
}

export function listenToAlerts(onChange: () => void): void {
  alerts.listen(onChange);
  isLocked.listen(onChange);
}

export function addAlert(alert: Omit<OpenAlert, 'id'>): void {
  alerts.set([...alerts.get(), { ...alert, id: ++lastId }]);
}

/** Without a button, the alert is left without a choice. */
export function answerAlert(alert: OpenAlert, button = alert.buttons.find(({ style }) => style === 'cancel')): void {
  if (!alerts.get().includes(alert)) return;
  alerts.set(alerts.get().filter(other => other !== alert));
  button?.onPress?.();
}

/** What is open goes, and comes back after the unlock. */
export const lockAlerts = isLocked.set;

/** The next person on the phone must not read what was meant for the former one. */
export function forgetAlerts(): void {
  alerts
    .get()
    .filter(({ isPublic }) => !isPublic)
    .forEach(alert => answerAlert(alert));
}
