/** Times of day as "HH:mm:ss", on a day on which no clock is changed. Nothing for a text that is none. */
export function dateOfTime(time: string): Date | undefined {
  const [hours, minutes, seconds = 0] = time.split(':').map(Number);
  const date = new Date(2011, 3, 12, hours, minutes, seconds);
  return Number.isNaN(date.getTime()) ? undefined : date;
}

export function timeOfDate(date: Date): string {
  return [date.getHours(), date.getMinutes(), date.getSeconds()].map(part => String(part).padStart(2, '0')).join(':');
}
