/*
 * Draws progress as a bar that fills behind its label. Each new percentage starts an animation
 * towards it, while the label's colour follows the percentage itself and so switches at once.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { DefaultText } from '@/components/text/DefaultText';
import { Colors } from '@/theme/Colors';

type Props = {
  percentage?: number;
  uploadCompleted?: boolean;
  /** Which file of how many, such as "2/3". */
  count?: string;
};

/** From here on the label lies on the fill. */
const HALF_COVERED = 40;

/** An upload as a button that fills up. */
export function ButtonProgressBar({ percentage = 0, uploadCompleted = false, count = '' }: Props) {
  // Kept in state so that one animated value outlives the renders.
  const [fill] = useState(() => new Animated.Value(percentage));

  // The native driver can't animate width, hence `useNativeDriver: false`.
  useEffect(() => {
    const filling = Animated.timing(fill, { toValue: percentage, useNativeDriver: false });
    filling.start();
    // Stops the running animation before one to a newer percentage starts, and on unmount.
    return () => filling.stop();
  }, [fill, percentage]);

  const width = fill.interpolate({ inputRange: [0, 100], outputRange: ['0%', '100%'] });
  return (
    <View style={styles.frame}>
      <Animated.View style={[styles.fill, { width }]} />
      <DefaultText color={percentage < HALF_COVERED ? Colors.graphPillGreen : Colors.white} style={styles.label}>
        {uploadCompleted ? 'Upload Complete' : `${count} Uploading...`}
      </DefaultText>
    </View>
  );
}

/**
 * The borders leave 55 - 4 = 51 inside, so the fill's 52 covers the height and `overflow` clips
 * the rest.
 */
const styles = StyleSheet.create({
  frame: {
    height: 55,
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: 8,
    borderColor: Colors.graphPillGreen,
    overflow: 'hidden',
  },
  fill: { position: 'absolute', left: 0, height: 52, backgroundColor: Colors.graphPillGreen },
  label: { textAlign: 'center' },
});
