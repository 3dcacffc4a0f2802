import type { Outcome } from '@/services/outcome';

/**
 * What is gone already counts as deleted: somebody else was faster, or an earlier try whose answer got lost. So a
 * refusal only counts while it `isStillThere`.
 */
export async function sendDeletion<Answer>(
  send: () => Promise<Outcome<Answer>>,
  isStillThere: () => Promise<boolean>,
): Promise<Outcome<Answer | undefined>> {
  const outcome = await send();
  const isGone = outcome.failure?.fromService && !(await isStillThere().catch(() => true));
  return isGone ? { data: undefined } : outcome;
}
