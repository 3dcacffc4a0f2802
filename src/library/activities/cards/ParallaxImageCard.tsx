import { useState } from 'react';
import { Animated, StyleSheet } from 'react-native';

import { Picture } from '@/platform/Picture';

type Props = {
  imageURL: string;
  /** The scroll offset of the list that holds the card. */
  scrollY: Animated.Value;
  /** The way of scrolling over which the picture shifts. */
  inputRange?: number;
  /** The largest shift; upwards when negative. */
  outputRange?: number;
  imgHeight?: number;
};

/** A picture that slides a little within its frame as the list scrolls, back as soon as the list turns. */
export function ParallaxImageCard({ imageURL, scrollY, inputRange = 200, outputRange = -100, imgHeight = 200 }: Props) {
  const [translateY] = useState(() =>
    Animated.diffClamp(scrollY, 0, inputRange).interpolate({
      inputRange: [0, inputRange],
      outputRange: [0, outputRange],
      extrapolate: 'clamp',
    }),
  );
  return (
    <Animated.View style={{ transform: [{ translateY }] }}>
      <Picture source={{ uri: imageURL }} style={[styles.picture, { height: imgHeight }]} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({ picture: { width: '100%', borderRadius: 8 } });
