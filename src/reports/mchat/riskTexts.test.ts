/*
 * Pins down which of the two stages counts, what a missing result leads to, and which explanation
 * belongs to a level and score.
 */
import { expect, test } from 'vitest';

import { explainRisk, risksOf, riskText } from '@/reports/mchat/riskTexts';

// The same scores are run with two statuses. Complete, the follow-up's low level replaces the
// first result and turns a fail into a pass; merely begun, its score of 1 is ignored and 5 stands.
test('a completed follow-up interview is the result that counts, one that was only begun is not', () => {
  const scores = { riskScore: 5, riskLevel: 3, followupRiskScore: 1, followupRiskLevel: 2 };
  expect(risksOf({ ...scores, followupStatus: 2 })).toMatchObject({ counting: { level: 2, score: 1 }, isPass: true });
  expect(risksOf({ ...scores, followupStatus: 1 })).toMatchObject({
    counting: { level: 3, score: 5 },
    followup: undefined,
    isPass: false,
  });
});

// The follow-up is complete but empty, so it is still returned and reads "Not available", while
// the high first result keeps counting.
test('a result that is missing gives no verdict, and puts no other one out of date', () => {
  const high = { riskScore: 9, riskLevel: 4, followupStatus: 2, followupRiskScore: null, followupRiskLevel: null };
  const { first, followup, counting, isPass } = risksOf(high);
  expect([counting, isPass, riskText(followup!)]).toEqual([first, false, 'Not available']);
  expect(risksOf({ ...high, riskScore: null, riskLevel: null }).isPass).toBeUndefined();
});

// The second row has a score of 2, which is Medium just because the follow-up bands start Medium
// at 2; the first stage would put 2 under Low.
test.each([
  [{ level: 4, score: 9 }, false, /^Children with a total score of 8-20 demonstrate High Risk .* this result of 9 /],
  [{ level: 3, score: 2 }, true, /^Children with a total score of 2-7 demonstrate Medium Risk .* this result of 2 /],
  [{ level: 2, score: 1 }, true, /^Children with a total score of 0-1 demonstrate Low Risk .* Well-Child visits\.$/],
  [{ level: 0, score: 0 }, false, /^$/],
])('%o, follow-up: %s', (risk, isFollowup, text) => {
  expect(explainRisk(risk, isFollowup)).toMatch(text);
});
