import { config } from '@/common/config';

const TIMEOUT = 4000;

/** Whether this build talks to the services of vendors at all. */
export const hasVendor = Boolean(config.vendorAddress);

/** Tells a service something. The app never waits for it, and never hears of a failure. */
export function tellVendor(service: string, body: Record<string, unknown>): void {
  if (!hasVendor) return;
  fetch(`${config.vendorAddress}/${service}`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify(body),
  }).catch(() => undefined);
}

/** Asks a service; rejects when there is no usable answer in time. */
export async function askVendor<Answer>(
  service: string,
  query: Record<string, string> = {},
  timeout = TIMEOUT,
): Promise<Answer> {
  const stop = new AbortController();
  const timer = setTimeout(() => stop.abort(), timeout);
  try {
    const address = `${config.vendorAddress}/${service}?${new URLSearchParams(query).toString()}`;
    const response = await fetch(address, { signal: stop.signal });
    if (!response.ok) throw new Error(`${service} answered ${response.status}`);
    return (await response.json()) as Answer;
  } finally {
    clearTimeout(timer);
  }
}
