/*
 * Words the reason why a child can't be screened at the moment, one function per tab. Each weighs
 * prematurity and age and picks one of the shared texts, but in a different order: for autism
 * prematurity comes first, for development the upper age limit does.
 */
import dayjs from 'dayjs';

import type { Child } from '@/common/types';
import { childAgeInMonths, getAge } from '@/common/utils/dates';

/** The ages in days between which children are screened for autism */
const AUTISM = { from: 534, to: 945 };
const LAST_MONTH = 66;

const afterPrematureBirth = ({ firstName }: Partial<Child>) =>
  `Screening windows have been adjusted to account for the extra time needed for growth based on ${firstName}'s premature birth. Please do not worry, we will let you know when you can start screening.`;

function tooYoung({ firstName, firstAssessmentDate }: Partial<Child>, tool: 'mchat' | 'swyc') {
  // The `null` matters: `dayjs(undefined)` means now and would pass as a valid date, whereas
  // `dayjs(null)` is invalid and drops the sentence about the next screening.
  const first = dayjs(firstAssessmentDate?.[tool] ?? null);
  const next = first.isValid() ? ` The next screening is available on ${first.format('DD MMM YYYY')}.` : '';
  return `Screening is unavailable at this time due to ${firstName}’s age.${next}`;
}

/** Why a child without any result can't be screened for autism now; nothing where nobody knows. */
export function whyNoAutismScreening(child: Partial<Child>, isPremature: boolean): string | undefined {
  if (isPremature) return afterPrematureBirth(child);
  const age = getAge(child.dob, 'days');
  // 533 days is too young, 534 to 945 gives no reason, and 946 falls through to the text about the
  // upper limit.
  if (age < AUTISM.from) return tooYoung(child, 'mchat');
  if (age <= AUTISM.to) return undefined;
  return 'The MCHAT screening is only available until a child is 30 months old. Please check back later as we plan to add additional tools for Autism screening.';
}

export function whyNoDevelopmentScreening(child: Partial<Child>, isPremature: boolean): string {
  // Checked before prematurity, so a premature child of 67 months hears about the limit; at 66
  // months the limit does not apply yet.
  if (childAgeInMonths(child.dob) > LAST_MONTH) {
    return `Screening is only available until a child is ${LAST_MONTH} months old.`;
  }
  return isPremature ? afterPrematureBirth(child) : tooYoung(child, 'swyc');
}
