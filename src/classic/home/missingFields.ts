import type { Child } from '@/common/types';
import { isEmpty } from '@/common/utils/text';

const profile: readonly (keyof Child)[] = [
  'firstName',
  'lastName',
  'dob',
  'gender',
  'relation',
  'races',
  'weight',
  'isBirthPremature',
  'isParentsAsd',
  'isSiblingAsd',
  'zipcode',
];

/** How much of a child's profile is still to be filled in */
export const missingFields = (child: Child): number => profile.filter(field => isEmpty(child[field])).length;
