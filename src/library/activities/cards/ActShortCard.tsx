/*
 * Draws one activity as a tall card, with the words and the facts stacked below the picture. It
 * does not navigate by itself: the parent decides through onPress what a press does, while the
 * bookmark, a sibling laid over the lower right corner, handles its own presses.
 */
import { type Animated, StyleSheet, useWindowDimensions, View } from 'react-native';

import { Touchable } from '@/components/button/Touchable';
import { ActivityBookmark } from '@/library/activities/cards/ActivityBookmark';
import { ActivityFacts } from '@/library/activities/cards/ActivityFacts';
import { ActivityPicture } from '@/library/activities/cards/ActivityPicture';
import { ActivityWords } from '@/library/activities/cards/ActivityWords';
import { NewLabelTag } from '@/library/activities/cards/NewLabelTag';
import type { ActivityOnCard } from '@/library/activities/types';

type Props = {
  item: ActivityOnCard;
  onPress: () => void;
  /**
   * Handed on to ActivityBookmark, which reports a bookmark that was set as well as one that was
   * taken away; the receiver has to tell them apart.
   */
  removeFromFav?: (id: string) => void;
  scrollY?: Animated.Value | null;
};

/** A tall card, for rows and grids. */
export function ActShortCard({ item, onPress, removeFromFav, scrollY = null }: Props) {
  // The picture's height follows the window, also when it is resized: a width of 400 gives 180.
  const height = useWindowDimensions().width * 0.45;
  return (
    <View>
      <Touchable onPress={onPress} accessibilityLabel={item.title ?? ''}>
        <View>
          <ActivityPicture image={item.image} scrollY={scrollY} height={height} shift={10} style={styles.frame} />
          {item.isNew && <NewLabelTag labelContainerStyles={styles.tag} />}
        </View>
        <View style={styles.words}>
          <ActivityWords item={item} />
        </View>
        <View style={styles.facts}>
          <ActivityFacts item={item} />
        </View>
      </Touchable>
      <ActivityBookmark item={item} removeFromFav={removeFromFav} containerStyle={styles.bookmark} />
    </View>
  );
}

/**
 * The facts keep 32 free on the right, because the bookmark, with its icon of 24, lies over that
 * corner.
 */
const styles = StyleSheet.create({
  frame: { borderRadius: 10 },
  tag: { position: 'absolute', left: 16, bottom: 16 },
  // Cards side by side keep their last lines on one level.
  words: { gap: 4, minHeight: 70, paddingTop: 8 },
  facts: { minHeight: 30, justifyContent: 'center', paddingRight: 32 },
  bookmark: { position: 'absolute', right: 0, bottom: 3 },
});
