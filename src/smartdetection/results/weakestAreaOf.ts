import { Enums } from '@/common/Enums';
import { getActiveActivityData } from '@/common/utils/todaysPlan';

type Area = { area: number; comp_dq: number };

/** The area of development with the lowest score. Without a name where several share it; nothing without a trend. */
export function weakestAreaOf(trend: string | null | undefined) {
  const areas: Area[] | null = JSON.parse(trend || 'null');
  if (!areas?.length) return null;
  const { hasMultiple, activityArea } = getActiveActivityData(areas);
  const label = hasMultiple ? undefined : (Enums.MilestoneUITabs.CHOICES[activityArea[0].area] ?? undefined);
  const category = Enums.ActivitiesCategory.CHOICE_LIST.find(choice => choice.label === label);
  return { label, activityCategory: category?.value };
}
