import { createFollowed } from '@/common/createShared';

type AlertButton = {
  text: string;
  onPress?: () => void;
  style?: 'default' | 'cancel' | 'destructive';
};

type AlertOptions = {
  /** Can be left without pressing a button. */
  cancelable?: boolean;
  /** Tells nothing about the family, and so also shows while the record is locked. */
  isPublic?: boolean;
  /** Drawn by the phone, for when the app can't. */
  isOfSystem?: boolean;
};

export type OpenAlert = AlertOptions & { id: number; title: string; message?: string; buttons: AlertButton[] };

let lastId = 0;

type Queue = { alerts: readonly OpenAlert[]; isLocked: boolean };

const queue = createFollowed<Queue>({ alerts: [], isLocked: false });
const setAlerts = (alerts: readonly OpenAlert[]) => queue.set({ ...queue.get(), alerts });

/** They wait for each other, and most of them for the unlock. */
const first = ({ alerts, isLocked }: Queue) => alerts.find(({ isPublic }) => isPublic || !isLocked);

/** The one to be shown. */
export const firstAlert = (): OpenAlert | undefined => first(queue.get());
export const useFirstAlert = (): OpenAlert | undefined => queue.useValue(first);
export const listenToAlerts = queue.listen;

/** Without buttons there is one, "OK". */
export function addAlert(
  title: string,
  message?: string,
  buttons: AlertButton[] = [{ text: 'OK' }],
  options: AlertOptions = {},
): void {
  setAlerts([...queue.get().alerts, { id: ++lastId, title, message, buttons, ...options }]);
}

/** Without a button, the alert is left without a choice. */
export function answerAlert(alert: OpenAlert, button = alert.buttons.find(({ style }) => style === 'cancel')): void {
  const { alerts } = queue.get();
  if (!alerts.includes(alert)) return;
  setAlerts(alerts.filter(other => other !== alert));
  button?.onPress?.();
}

/** What is open goes, and comes back after the unlock. An iPhone's own alerts can't be closed: there it stays. */
export function lockAlerts(isLocked: boolean): void {
  queue.set({ ...queue.get(), isLocked });
}

/** The next person on the phone must not read what was meant for the former one. */
export function forgetAlerts(): void {
  const { alerts } = queue.get();
  alerts.filter(({ isPublic }) => !isPublic).forEach(alert => answerAlert(alert));
}
