import type { Child } from '@/common/types';

type Names = Pick<Child, 'firstName' | 'lastName'>;

export const fullName = ({ firstName, lastName }: Names) => `${firstName ?? ''} ${lastName ?? ''}`.trim();

export const initialsOf = ({ firstName, lastName }: Names, between = ' ') =>
  [firstName, lastName].flatMap(name => name?.charAt(0).toUpperCase() || []).join(between);
