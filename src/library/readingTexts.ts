/** What the pages of tips, articles and favorites say by themselves. */
export const readingTexts = {
  noAge: 'There is nothing for your child’s age yet. Choose another age above to see what there is.',
  noAges: 'There is nothing here for your child yet.',
  favorites: 'Favorites',
  bookmark: (isSaved: boolean) => (isSaved ? 'Remove bookmark' : 'Bookmark'),
  share: 'Share',
  articleGone: 'This article isn’t here any more.',
  activityGone: 'This activity isn’t here any more.',
  noTips: 'No Tips Available!',
  noFavoriteTips: 'No favorites have been saved. Browse some Tips and use the bookmark icon to save them as favorites.',
  noFavoriteActivities:
    'No favorites have been saved. Browse some activities and use the bookmark icon to save them as favorites.',
} as const;
