/*
 * Checks how caregivers, section scores and verdicts are picked out of the service's connections,
 * including absent and empty ones.
 */
import { expect, it } from 'vitest';

import { Enums } from '@/common/Enums';

import { getDayCareNannyPediatrician, getSortedScoresBySection, swycPassOf } from './screening';

it('splits the caregivers who can help with a screening', () => {
  const { CARE_TAKER, DAYCARE, FAMILY, NANNY, PHYSICIAN } = Enums.VillagerKind;
  // Each id is the position in the list, so the results can be compared with the edges themselves.
  const edges = [PHYSICIAN, NANNY, DAYCARE, FAMILY, CARE_TAKER, PHYSICIAN].map((kind, id) => ({
    node: { id, kind },
  }));
  expect(getDayCareNannyPediatrician({ villagers: { edges } })).toEqual({
    dayCare: [edges[2]],
    nanny: [edges[1], edges[4]],
    pediatrician: edges[0],
  });
  // An empty list still gives empty groups, while missing data gives no groups.
  expect(getDayCareNannyPediatrician({ villagers: { edges: [] } })).toEqual({ dayCare: [], nanny: [] });
  expect(getDayCareNannyPediatrician({})).toEqual({});
});

it('takes the first score of each section, in the order of the sections', () => {
  // The second score of section 1 is passed over, and 0 and 9 yield nothing.
  const scores = [6, 1, 0, 2, 1, 9].map((swycSection, id) => ({ node: { id, swycSection } }));
  expect(getSortedScoresBySection(scores)).toEqual([scores[1], scores[3], scores[0]]);
  expect(getSortedScoresBySection()).toEqual([]);
});

const judged = (...flags: (boolean | null)[]) => ({
  swycScores: { edges: flags.map(needsReview => ({ node: { needsReview } })) },
});

// A missing verdict counts against a pass only when another section has one; with none at all the
// answer stays undefined.
it.each([
  ['every section in order', judged(false, false), true],
  ['one section to review', judged(false, true), false],
  ['one section without a verdict', judged(false, null), false],
  ['no verdict at all', judged(null, null), undefined],
  ['no scores', judged(), undefined],
  ['no list of scores', { swycScores: null }, undefined],
])('a developmental screening with %s', (_, result, isPass) => {
  expect(swycPassOf(result)).toBe(isPass);
});
