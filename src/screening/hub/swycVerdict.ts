/*
 * Turns a SWYC result into what its card shows; without a verdict, `isWell` stays absent instead
 * of false.
 */
import { NOT_AVAILABLE, swycPassOf } from '@/common/utils/screening';
import { verdictText } from '@/components/screening/verdictText';
import type { Verdict } from '@/screening/hub/ResultCard';

export function swycVerdict(result: Parameters<typeof swycPassOf>[0]): Verdict {
  const isWell = swycPassOf(result);
  if (isWell === undefined) return { text: NOT_AVAILABLE };
  return { isWell, text: verdictText(isWell) };
}
