/*
 * Draws one activity as a row: the picture on the left, the title, context and a line of facts in
 * the middle, and a tag for new activities on the right. A press on the row goes through
 * openActivity, which tracks the click and then navigates. The bookmark is a sibling of the
 * pressable row, laid over its lower right corner, so that it is a button of its own and not one
 * nested in another.
 */
import { useNavigation } from '@react-navigation/native';
import { type Animated, StyleSheet, View } from 'react-native';

import { getActivityTabColor } from '@/common/activityColors';
import type { Navigation } from '@/common/routes';
import { getActivityCatLabel } from '@/common/utils/activityCategory';
import { Touchable } from '@/components/button/Touchable';
import { DefaultText } from '@/components/text/DefaultText';
import { getDurationLabel } from '@/library/activities/activityUtils';
import { ActivityBookmark } from '@/library/activities/cards/ActivityBookmark';
import { ActivityPicture } from '@/library/activities/cards/ActivityPicture';
import { ActivityWords } from '@/library/activities/cards/ActivityWords';
import { NewLabelTag } from '@/library/activities/cards/NewLabelTag';
import { openActivity } from '@/library/activities/cards/openActivity';
import type { ActivityOnCard } from '@/library/activities/types';
import { FONT_SIZE } from '@/theme/StyleMetrics';

type Props = {
  item: ActivityOnCard;
  /**
   * The moving picture builds its animation from the first value it gets, so pass the same one as
   * long as the card is mounted.
   */
  scrollY: Animated.Value;
  /** Gets the activity's id when the service has taken a change of its bookmark. */
  onUpdateActData?: (id: string) => void;
};

/** A wide card, for lists. */
export function ActLongCard({ item, scrollY, onUpdateActData }: Props) {
  const navigation = useNavigation<Navigation>();
  const { category, duration } = item;
  const { bgColor, onCard } = getActivityTabColor(category);
  // A missing or empty label is dropped before joining, so the bullet stands only between two
  // facts: without a duration the line is just the category.
  const facts = [getActivityCatLabel({ category, isShortTxt: true }), getDurationLabel(duration)].filter(Boolean);

  return (
    <View>
      <Touchable
        onPress={() => openActivity(navigation, item)}
        accessibilityLabel={item.title ?? ''}
        style={[styles.card, { backgroundColor: bgColor }]}
      >
        <ActivityPicture image={item.image} scrollY={scrollY} height={SIZE} shift={10} style={styles.frame} />
        <View style={styles.words}>
          <ActivityWords item={item} />
          <DefaultText size={FONT_SIZE.SMALL} color={onCard}>
            {facts.join(' • ')}
          </DefaultText>
        </View>
        <View style={styles.aside}>{item.isNew && <NewLabelTag />}</View>
      </Touchable>
      <ActivityBookmark item={item} removeFromFav={onUpdateActData} containerStyle={styles.bookmark} />
    </View>
  );
}

/**
 * Side of the picture's frame. With its shift of 10 a moving picture is drawn 84 + 10 = 94 high,
 * so it still fills the frame when fully shifted.
 */
const SIZE = 84;

const styles = StyleSheet.create({
  card: { flexDirection: 'row', gap: 12, padding: 12, borderRadius: 14 },
  frame: { width: SIZE, borderRadius: 10 },
  words: { flex: 1, justifyContent: 'center', gap: 3 },
  aside: { width: 32, alignItems: 'flex-end' },
  bookmark: { position: 'absolute', right: 12, bottom: 12 },
});
