/** What the pages of tips, articles and favorites say by themselves. */
export const readingTexts = {
  agesNotLoaded: 'We couldn’t load the ages to choose from. Please check your connection.',
  noAge: 'There is nothing for your child’s age yet. Choose another age above to see what there is.',
  notLoaded: {
    tips: 'We couldn’t load the tips. Please check your connection.',
    articles: 'We couldn’t load the articles. Please check your connection.',
    article: 'We couldn’t load this article. Please check your connection.',
    favorites: 'We couldn’t load your favorites. Please check your connection.',
  },
  favorites: 'Favorites',
  bookmark: (isSaved: boolean) => (isSaved ? 'Remove bookmark' : 'Bookmark'),
  share: 'Share',
  noTips: 'No Tips Available!',
  noFavoriteTips: 'No favorites have been saved. Browse some Tips and use the bookmark icon to save them as favorites.',
  noFavoriteActivities:
    'No favorites have been saved. Browse some activities and use the bookmark icon to save them as favorites.',
} as const;
