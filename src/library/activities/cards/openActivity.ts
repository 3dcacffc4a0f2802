/*
 * Tracks a press on a card and then opens that activity's details by its id, the same way for its
 * callers.
 */
import { navigateToDetailActivity } from '@/common/NavigationShortcuts';
import type { Navigation } from '@/common/routes';
import { analyticsClient } from '@/services/analyticsClient';

/** A card of the library was pressed. */
export function openActivity(navigation: Navigation, { id }: { readonly id: string }): void {
  analyticsClient.track('Activities: Click on activity', { type: 'Click' });
  navigateToDetailActivity(navigation, id);
}
