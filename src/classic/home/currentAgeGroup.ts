type AgeGroup = { age_group?: string | null; current?: boolean | null };

/** The label of the child's own bracket, of a list as the library gets it */
export const currentAgeGroup = (groups: unknown): string =>
  (groups as AgeGroup[] | null)?.find(({ current }) => current)?.age_group ?? '';
