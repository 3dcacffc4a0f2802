/** What the pages of tips, articles and favorites say by themselves. */
export const readingTexts = {
  noAge: 'There’s nothing for your child’s age yet. Choose another age above.',
  noAges: 'There’s nothing here for your child yet.',
  favorites: 'Favorites',
  // Names what a tap will do, not how things stand: a saved item gives "Remove bookmark", an
  // unsaved one "Bookmark". `TipsCard` passes its current bookmark state and uses the answer as
  // the label of an icon without words.
  bookmark: (isSaved: boolean) => (isSaved ? 'Remove bookmark' : 'Bookmark'),
  share: 'Share',
  articleGone: 'This article is no longer available.',
  activityGone: 'This activity is no longer available.',
  noTips: 'No Tips Available!',
  noFavoriteTips: 'No favorites have been saved. Browse some Tips and use the bookmark icon to save them as favorites.',
  noFavoriteActivities:
    'No favorites have been saved. Browse some activities and use the bookmark icon to save them as favorites.',
} as const;
