import { type Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { ImageIconFiles } from '@/assets/Images';
import { ParallaxImageCard } from '@/library/activities/cards/ParallaxImageCard';
import { Picture } from '@/platform/Picture';
import { Colors } from '@/theme/Colors';

type Props = {
  image?: string | null;
  /** Without it the picture stands still. */
  scrollY?: Animated.Value | null;
  height: number;
  /** How far the picture moves up while its list is scrolled. */
  shift: number;
  style?: StyleProp<ViewStyle>;
};

/** The picture of an activity in a frame that has its size before the picture is there. */
export function ActivityPicture({ image, scrollY, height, shift, style }: Props) {
  return (
    <View style={[styles.frame, { height }, style]}>
      {image && scrollY ? (
        <ParallaxImageCard
          imageURL={image}
          scrollY={scrollY}
          inputRange={300}
          outputRange={-shift}
          imgHeight={height + shift}
        />
      ) : (
        <Picture source={image ? { uri: image } : ImageIconFiles.ARTICLE_DEFAULT} style={styles.still} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden', backgroundColor: Colors.cyanPrimary },
  still: { width: '100%', height: '100%' },
});
