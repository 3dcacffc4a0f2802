import { LocalStorage } from '@/services/LocalStorage';

/** Wrong PINs in a row. They outlive the pad and the app, so that closing it gives no further tries. */
const COUNT = 'count';
export const PIN_TRIES = 3;

export async function countFailedPin(): Promise<number> {
  const stored = Number(await LocalStorage.getData(COUNT));
  const count = (Number.isFinite(stored) ? stored : 0) + 1;
  if (count < PIN_TRIES) LocalStorage.setData(COUNT, count);
  else await forgetFailedPins();
  return count;
}

export const forgetFailedPins = () => LocalStorage.removeData(COUNT);
