/*
 * Shows one task of today's plan as a StepCard, with its texts and picture taken from
 * getTodayPlanCardDetail. What a press does is left to usePlanTask, which is also given a way to
 * unfold the description. The folded state lives in this card, so each task opens and closes by
 * itself.
 */
import { useState } from 'react';

import { Enums } from '@/common/Enums';
import type { Navigation } from '@/common/routes';
import { getActivityCatLabel } from '@/common/utils/activityCategory';
import { getTodayPlanCardDetail, type TodayPlanCard } from '@/common/utils/todaysPlan';
import { DefaultText } from '@/components/text/DefaultText';
import { StepCard } from '@/home/sections/steps/StepCard';
import { usePlanTask } from '@/home/sections/steps/usePlanTask';
import type { TodaysPlanItem } from '@/store/todaysPlanModel';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { pixelSizeVertical } from '@/theme/normalize';

const { TIP, ACTIVITY } = Enums.TodayPlanType;

type Props = { data: TodaysPlanItem; navigation: Navigation };

/** One task of today. A tip is read on the card itself. */
export function TodaysPlan({ data, navigation }: Props) {
  const [isExpanded, setExpanded] = useState(false);
  const mediaNavigateHandler = usePlanTask(data, navigation, () => setExpanded(wasExpanded => !wasExpanded));
  const detail = getTodayPlanCardDetail(data);
  // This has to stay below the hooks, since React needs them called in the same order on every
  // render, with or without a detail.
  if (!detail) return null;

  const { title, description, image } = detail;
  const isTip = data.today_plan_type === TIP;

  // Folded, a description is limited to three lines; unfolded, it has no limit. The "Show less"
  // hint is part of the card's text, so pressing it is a press on the card.
  return (
    <StepCard
      facts={factsOf(data, detail)}
      image={image}
      isDone={Boolean(data.isChecked)}
      accessibilityLabel={title || description}
      onPress={mediaNavigateHandler}
    >
      {title !== '' && <DefaultText lines={3}>{title}</DefaultText>}
      {description !== '' && (
        <DefaultText
          type={FONT_TYPE.LIGHT}
          lines={isExpanded ? undefined : 3}
          style={{ lineHeight: pixelSizeVertical(isTip ? 21 : 16.9) }}
        >
          {description}
          {isTip && isExpanded && <DefaultText color={Colors.themeGreen1}>{' << Show less'}</DefaultText>}
        </DefaultText>
      )}
    </StepCard>
  );
}

/**
 * Joins what is known and drops the rest. The area is only looked up for activities, and exp needs
 * a duration: without one both are left out, so a tip may show its cardName alone.
 */
function factsOf({ today_plan_type, category }: TodaysPlanItem, { cardName, duration, exp }: TodayPlanCard): string {
  const area = today_plan_type === ACTIVITY && getActivityCatLabel({ category, isShortTxt: true });
  return [cardName, area, duration, duration && exp].filter(Boolean).join(' • ');
}
