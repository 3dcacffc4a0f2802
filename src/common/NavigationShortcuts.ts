/*
 * Keeps jumps between screens in one place, so that callers need not know route names or the shape
 * of nested params. Each function makes a single `navigate` call on the object it is given and
 * returns nothing. Where the target lies inside a nested navigator, the outer route comes first
 * and `screen` picks the inner one.
 */
import type { Navigation, TipsCategory } from '@/common/routes';

/** Back to the tabs, wherever they are in the stack. */
export function navigateToHome(navigation: Navigation) {
  // `pop` returns to the Dashboard already in the stack and drops what lies above it, where a
  // plain call could push a second one. The options come third, so undefined fills the place of
  // the params.
  navigation.navigate('Dashboard', undefined, { pop: true });
}

export function navigateToScreeningTab(navigation: Navigation) {
  // Names no section, unlike "View All" in `SectionHeader`, which opens the same screen with a
  // section number.
  navigation.navigate('ScreeningsNavigation', { screen: 'Screenings' });
}

export function navigateToMilestones(navigation: Navigation) {
  navigation.navigate('Milestones', { screen: 'Checklist', params: { overdueScroll: false } });
}

export function navigateToJournal(navigation: Navigation) {
  navigation.navigate('Journal');
}

/** Opens a new entry, never one that exists. */
export function navigateToJournalEntry(navigation: Navigation) {
  navigation.navigate('HomeScreenInternalNavigation', { screen: 'JournalEntry', params: { journalId: '' } });
}

export function navigateToCaregiver(navigation: Navigation) {
  navigation.navigate('CareGivers');
}

export function navigateToActivities(navigation: Navigation) {
  navigation.navigate('Activities', { screen: 'Full library' });
}

/** The home stack itself reads `otherData` and hands it to its tips, so it stands beside `screen`. */
export function navigateToTips(navigation: Navigation, otherData?: TipsCategory) {
  // Without a category, `otherData` is still passed, as undefined.
  navigation.navigate('HomeScreenInternalNavigation', { screen: 'AllGuidanceTips', otherData });
}

export function navigateToTipsHome(navigation: Navigation) {
  navigation.navigate('HomeScreenInternalNavigation', { screen: 'TipsHome' });
}

export function navigateToArticles(navigation: Navigation) {
  navigation.navigate('ArticleNavigation', { screen: 'ArticlesHome' });
}

export function navigateToTimeline(navigation: Navigation) {
  navigation.navigate('HomeScreenInternalNavigation', { screen: 'Timeline' });
}

export function navigateToSmartDetection(navigation: Navigation) {
  navigation.navigate('SmartDetection');
}

export function navigateToDetailActivity(navigation: Navigation, activityId: string) {
  navigation.navigate('ActivitiesDetails', { activityId });
}

export function navigateToResources(navigation: Navigation) {
  navigation.navigate('ResourcesEntry');
}
