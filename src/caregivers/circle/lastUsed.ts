import dayjs from 'dayjs';
import relativeTime from 'dayjs/plugin/relativeTime';
import utc from 'dayjs/plugin/utc';

import { circleTexts } from '@/caregivers/circle/circleTexts';

dayjs.extend(relativeTime);
dayjs.extend(utc);

/** "Last Used - 2 hours ago". A phone whose clock is behind doesn't speak of the future. */
export function lastUsedText(time: string | null | undefined, now = dayjs()): string {
  const used = dayjs.utc(time ?? null);
  if (!used.isValid()) return circleTexts.lastUsed(circleTexts.notYet);
  return circleTexts.lastUsed((used.isAfter(now) ? now : used).from(now));
}
