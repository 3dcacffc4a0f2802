/**
 * Holds the list's wording; the delete label includes the notification's title.
 */
export const notificationTexts = {
  recent: 'Most Recent',
  previous: 'Previous',
  markAllRead: 'Mark All Read',
  clearAll: 'Clear All',
  close: 'Close',
  delete: (title: string) => `Delete ${title}`,
} as const;
