/*
 * Shows one of the first steps with the app as a StepCard and decides where a press leads. A
 * milestone step opens the milestones, while other types open the media screen with the whole item
 * as its parameter.
 */
import { Enums } from '@/common/Enums';
import { navigateToMilestones } from '@/common/NavigationShortcuts';
import type { Navigation } from '@/common/routes';
import type { GetStartedItem } from '@/common/types';
import { DefaultText } from '@/components/text/DefaultText';
import { StepCard } from '@/home/sections/steps/StepCard';
import { analyticsClient } from '@/services/analyticsClient';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

const { MILESTONE, ACTIVITY, JOURNAL } = Enums.GetStartedType;

/**
 * Names for analytics only; they don't decide where a press leads.
 */
const eventNames: Readonly<Record<number, string | undefined>> = {
  [MILESTONE]: 'Milestone',
  [ACTIVITY]: 'Activity',
  [JOURNAL]: 'Journal',
};

type Props = { data: GetStartedItem; navigation: Navigation };

export function GetstartedCard({ data, navigation }: Props) {
  const { type, title, description, duration, frequency, image, isChecked } = data;

  const mediaNavigateHandler = () => {
    // A type that isn't in the table has no name, so nothing is tracked, but the navigation below
    // still takes place.
    const event = eventNames[type ?? 0];
    if (event) analyticsClient.track(`HomeScreen > Get started : ${event}`, { type: 'Click' });
    if (type === MILESTONE) navigateToMilestones(navigation);
    else navigation.navigate('GetstartedMedia', { data });
  };

  // A frequency is only shown together with a duration: "Daily" and "5 min" give "Daily • 5 min",
  // a duration alone stands by itself, and without one the line is empty.
  return (
    <StepCard
      facts={frequency && duration ? `${frequency} • ${duration}` : (duration ?? '')}
      image={image}
      isDone={Boolean(isChecked)}
      accessibilityLabel={title ?? ''}
      onPress={mediaNavigateHandler}
    >
      <DefaultText size={FONT_SIZE.LARGE}>{title}</DefaultText>
      <DefaultText type={FONT_TYPE.LIGHT}>{description}</DefaultText>
    </StepCard>
  );
}
