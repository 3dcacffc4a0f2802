/*
 * Shows the title in one line and the context in two, without any state. It returns a fragment, so
 * the gap between the two texts comes from the style of the parent's view.
 */
import { DefaultText } from '@/components/text/DefaultText';
import type { ActivityOnCard } from '@/library/activities/types';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

/** The title of an activity and what it is good for. */
export function ActivityWords({ item: { title, context } }: { item: ActivityOnCard }) {
  return (
    <>
      <DefaultText lines={1} fits size={FONT_SIZE.LARGE}>
        {title}
      </DefaultText>
      <DefaultText lines={2} type={FONT_TYPE.REGULAR} color={Colors.textCol} style={{ lineHeight: 19 }}>
        {context}
      </DefaultText>
    </>
  );
}
