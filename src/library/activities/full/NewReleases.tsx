/*
 * Shows the given activities as a row of cards that scrolls sideways, each opening its activity
 * when pressed. `scrollY` is only handed on to the cards.
 */
import { type Animated, FlatList, StyleSheet, useWindowDimensions, View } from 'react-native';

import type { Navigation } from '@/common/routes';
import { ActShortCard } from '@/library/activities/cards/ActShortCard';
import { openActivity } from '@/library/activities/cards/openActivity';
import type { ActivityOnCard } from '@/library/activities/types';

type Props = { activities: readonly ActivityOnCard[]; navigation: Navigation; scrollY: Animated.Value };

export function NewReleases({ activities, navigation, scrollY }: Props) {
  // On a window 400 wide a card takes 192. With the inset and gap of 16 each, the second card ends
  // at 416, so it is slightly cut off and shows that the row goes on.
  const width = useWindowDimensions().width * 0.48;
  return (
    <FlatList
      horizontal
      data={activities}
      keyExtractor={({ id }) => id}
      decelerationRate="fast"
      initialNumToRender={3}
      windowSize={3}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.row}
      renderItem={({ item }) => (
        <View style={{ width }}>
          <ActShortCard item={item} onPress={() => openActivity(navigation, item)} scrollY={scrollY} />
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({ row: { gap: 16, paddingHorizontal: 16 } });
