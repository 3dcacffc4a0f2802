import { useState } from 'react';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';

import { type RenderCard, SnapScroll } from '@/components/carousel/SnapScroll';
import { Colors } from '@/theme/Colors';

type Props<Entry> = { data: readonly Entry[]; renderItem: RenderCard<Entry> };

/** One slide at a time across the window, with a row of dots that moves along. */
export function MediaCarousel<Entry>({ data, renderItem }: Props<Entry>) {
  const { width } = useWindowDimensions();
  const [current, setCurrent] = useState(0);

  return (
    <View>
      {data.length === 1 ? (
        // Most posts of a long list have one, which needs nothing to scroll in.
        renderItem({ item: data[0], index: 0 })
      ) : (
        <SnapScroll entries={data} renderItem={renderItem} width={width} cardWidth={width} onRest={setCurrent} />
      )}
      <View style={styles.dots} accessible accessibilityLabel={`${current + 1} of ${data.length}`}>
        {data.map((_entry, index) => {
          const look = dotLooks[Math.abs(index - current)];
          return (
            look && (
              <Text key={index} style={[styles.dot, look]}>
                ⬤
              </Text>
            )
          );
        })}
      </View>
    </View>
  );
}

/** By the distance from the current slide; dots further away are hidden. */
const dotLooks = [
  { fontSize: 10, color: Colors.themeGreen },
  { fontSize: 10, color: Colors.themeGreenLight },
  { fontSize: 5, color: Colors.themeGreenLight },
];

const styles = StyleSheet.create({
  dots: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', height: 28 },
  dot: { marginHorizontal: 8 },
});
