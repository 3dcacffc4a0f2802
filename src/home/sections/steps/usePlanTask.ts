/*
 * Turns a press on a plan item into a navigation, a link, a screening or a text toggle, chosen by
 * the item's type number. The handler first starts the report that an article or tip was seen,
 * then tracks the click, then opens the target without waiting for the report. The report is a
 * mutation; once it succeeds, the items of that type are marked as checked in the store.
 */
import { Enums } from '@/common/Enums';
import { navigateToDetailActivity, navigateToJournalEntry, navigateToMilestones } from '@/common/NavigationShortcuts';
import type { Navigation } from '@/common/routes';
import updateChildTodayPlanDetailMutation, {
  type HomeMainAPIsUpdateChildTodayPlanDetailMutation,
} from '@/home/operations/__generated__/HomeMainAPIsUpdateChildTodayPlanDetailMutation.graphql';
import { onBeginScreening } from '@/home/sections/progress/homeProgressHelpers';
import { showAlert } from '@/platform/alert';
import { analyticsClient } from '@/services/analyticsClient';
import { sendMutation } from '@/services/GraphqlClient';
import { openLink } from '@/services/LinkHelper';
import { useStore, useStoreActions } from '@/store/hooks';
import type { TodaysPlanItem } from '@/store/todaysPlanModel';
import { usePress } from '@/store/usePress';

const { SWYC, MCHAT, MILESTONE, SMART_DETECTION, ACTIVITY, JOURNAL, TIP, ARTICLE } = Enums.TodayPlanType;

const labels: Readonly<Record<number, string | undefined>> = {
  [MILESTONE]: 'Milestones',
  [ACTIVITY]: 'Activity',
  [ARTICLE]: 'Article',
  [SMART_DETECTION]: 'Smart Detection',
  [SWYC]: 'SWYC',
  [MCHAT]: 'MCHAT',
  [JOURNAL]: 'Journal',
  [TIP]: 'Did you know',
};

/** What a press on a task does. Tips and articles are done by being read, which only the app can know. */
export function usePlanTask(item: TodaysPlanItem, navigation: Navigation, toggleText: () => void): () => void {
  const { today_plan_type: type, id = '', url, category, status } = item;
  const store = useStore();
  const reportSeen = useReportSeen(item);
  // The child is read from the store at the press, not at the render, so a child chosen in between
  // is the one that gets screened.
  const { press: beginScreening } = usePress((isSwyc: boolean) =>
    onBeginScreening(isSwyc, navigation, store.getState().child),
  );

  const open = () => {
    switch (type) {
      case MILESTONE:
        return navigateToMilestones(navigation);
      case ACTIVITY:
        return navigateToDetailActivity(navigation, id);
      case ARTICLE:
        // A url wins over the app's own article screen, which needs the id and category instead.
        if (url) return void openLink(url, true);
        return navigation.navigate('ArticleNavigation', { screen: 'ArticleSummary', params: { id, cat: category } });
      case SMART_DETECTION:
        return navigation.navigate('SmartDetection', { screen: 'Results' });
      case SWYC:
      case MCHAT:
        // An item that already has a status does nothing here. Otherwise the flag tells the two
        // screenings apart: true for SWYC, false for MCHAT.
        return status ? undefined : beginScreening(type === SWYC);
      case JOURNAL:
        return navigateToJournalEntry(navigation);
      case TIP:
        return toggleText();
      default:
        return undefined;
    }
  };

  return () => {
    if (type === ARTICLE || type === TIP) reportSeen();
    analyticsClient.track(`Home: Today’s Plan - ${labels[type]} Click`, { type: 'Click' });
    open();
  };
}

/** Midnight may have passed since the plan was made. */
function useReportSeen({ today_plan_type: type, day }: TodaysPlanItem): () => void {
  const store = useStore();
  const setTodaysPlanData = useStoreActions(actions => actions.setTodaysPlanData);

  const { press } = usePress(async () => {
    // Kept for the comparison after the await, as another child may be chosen while the request
    // runs.
    const { id: childId } = store.getState().child;
    if (!childId) return;
    // One flag goes out: isTipSeen for a tip, isArticleSeen for anything else. That holds because
    // the press handler calls this for those two types alone.
    const { data, failure } = await sendMutation<HomeMainAPIsUpdateChildTodayPlanDetailMutation>(
      updateChildTodayPlanDetailMutation,
      {
        childId,
        date: day,
        ...(type === TIP ? { isTipSeen: true } : { isArticleSeen: true }),
      },
    );
    // Other failures end without a message; the item then just stays unchecked.
    if (failure?.fromService) showAlert('Error', failure.message);
    // Read again after the await: a list taken before it could write back over changes made in the
    // meantime.
    const { child, todaysPlanData } = store.getState();
    // If child 5 sent the report and child 8 is chosen when it returns, nothing is marked, since
    // the list in the store may by then be that of child 8.
    if (!data?.updateChildTodayPlanDetail?.success || child.id !== childId) return;
    setTodaysPlanData(
      todaysPlanData.map(item => (item.today_plan_type === type ? { ...item, isChecked: true } : item)),
    );
  });
  return press;
}
