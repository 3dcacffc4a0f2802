/**
 * Joins a person's names, or their capital initials, and leaves no gap at the ends for a missing
 * one.
 */
type Names = { readonly firstName?: string | null; readonly lastName?: string | null };

export const fullName = (person?: Names | null) => `${person?.firstName ?? ''} ${person?.lastName ?? ''}`.trim();

export const initialsOf = ({ firstName, lastName }: Names, between = ' ') =>
  [firstName, lastName].flatMap(name => name?.charAt(0).toUpperCase() || []).join(between);
