/** A calendar day, YYYY-MM-DD */
export type Day = string;

export const Gender = { female: 1, male: 2 } as const;

export interface Child {
  id: string;
  firstName: string;
  lastName: string;
  dob: Day;
  gender: number;
  races: number | null;
  weight: number | null;
  isLowBirthWeight: boolean | null;
  /** the week of pregnancy at birth, 40 for a child not born early */
  birthPrematureWeek: number;
  isParentsAsd: boolean | null;
  parentAsdRelation: number | null;
  siblingAsdRelation: number | null;
  zipcode: string | null;
  /** a path such as /scenes/social_baby.svg (scenes.ts draws it), shown until an upload takes its place */
  picture: string | null;
  createdAt: string;
  updatedAt: string;
}
