/*
 * Puts the tips, articles and activities, with their favorites and filters, through the check of
 * empty, refused and withheld answers, using the sample family.
 */
import { checkAnswers } from './checkAnswers';

checkAnswers({
  tips: ['sample', 'Did You Know?', 'Nutrition'],
  favoriteTips: ['sample', 'Did You Know?', 'Favorites'],
  articles: ['sample', 'Articles', /^Playing is learning/],
  favoriteArticles: ['sample', 'Articles', 'Favorites'],
  activities: ['sample', 'Activities'],
  activity: ['sample', 'Activities', /^Foam hats/],
  activityFilters: ['sample', 'Activities', 'Filters'],
  favoriteActivities: ['sample', 'Activities', 'Favorites'],
});
