/*
 * Draws one activity with a picture as wide as its parent, and the words and facts below it. A
 * press on the card is tracked and opens the details through openActivity, while the bookmark
 * beside it takes its own presses and reports no change to the parent.
 */
import { type Animated, StyleSheet, View } from 'react-native';

import type { Navigation } from '@/common/routes';
import { Touchable } from '@/components/button/Touchable';
import { ActivityBookmark } from '@/library/activities/cards/ActivityBookmark';
import { ActivityFacts } from '@/library/activities/cards/ActivityFacts';
import { ActivityPicture } from '@/library/activities/cards/ActivityPicture';
import { ActivityWords } from '@/library/activities/cards/ActivityWords';
import { openActivity } from '@/library/activities/cards/openActivity';
import type { ActivityOnCard } from '@/library/activities/types';

type Props = { item: ActivityOnCard; navigation: Navigation; scrollY: Animated.Value };

/** The large card at the top of the library. */
export function ActivityOfTheDayCard({ item, navigation, scrollY }: Props) {
  return (
    <View>
      <Touchable onPress={() => openActivity(navigation, item)} accessibilityLabel={item.title ?? ''}>
        <ActivityPicture image={item.image} scrollY={scrollY} height={HEIGHT} shift={15} style={styles.frame} />
        <View style={styles.words}>
          <ActivityWords item={item} />
          <ActivityFacts item={item} />
        </View>
      </Touchable>
      <ActivityBookmark item={item} containerStyle={styles.bookmark} />
    </View>
  );
}

/**
 * Height of the picture. The bookmark's top builds on it, 210 + 12 = 222, which is level with the
 * start of the words below the picture.
 */
const HEIGHT = 210;

const styles = StyleSheet.create({
  frame: { borderRadius: 8 },
  words: { gap: 6, paddingTop: 12, paddingRight: 44 },
  bookmark: { position: 'absolute', right: 4, top: HEIGHT + 12 },
});
