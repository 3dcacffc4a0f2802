import { createChanges } from '@/services/createChanges';

/** What the parent has just kept or let go: activities and tips. Every list and page shows it. */
export const bookmarks = createChanges<boolean>();

/** The activities that the parent has just tried with the child, or taken back. */
export const triedActivities = createChanges<boolean>();
