import type { MilestoneAgeGroup } from '@/store/ageGroupModel';

const OLDEST = '5+ Years';

/** The oldest bracket has no milestones: it shows how the child left the one before. */
export function bracketWithData(brackets: readonly MilestoneAgeGroup[], ageGroup?: string | null) {
  return ageGroup === OLDEST ? brackets.at(-2) : brackets.find(bracket => bracket.ageGroup === ageGroup);
}
