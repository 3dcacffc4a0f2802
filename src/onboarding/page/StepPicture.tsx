/*
 * Shows a picture or a drawing in whatever height the texts of a step leave over, and lets it rise
 * into view. The outer view grows into the free space but keeps at least 120, and the inner one
 * caps it at `height`.
 */
import { StyleSheet, View } from 'react-native';

import type { Drawing } from '@/assets/drawing';
import type { PictureSource } from '@/assets/picture';
import { AnimatableView } from '@/components/animation/AnimatableView';
import { Picture } from '@/platform/Picture';
import { OPACITY_TRANSLATE_ANIMATION_FROM_BOTTOM } from '@/theme/StyleMetrics';

type Props = {
  /** Its height where there is room; on a small phone it gives way to the texts. */
  height: number;
  source?: PictureSource;
  drawing?: Drawing;
};

/**
 * `drawing` is renamed with a capital because JSX takes a lower-case tag for a built-in element,
 * not a component.
 */
export function StepPicture({ height, source, drawing: Drawn }: Props) {
  return (
    <AnimatableView style={styles.place} animationConfig={OPACITY_TRANSLATE_ANIMATION_FROM_BOTTOM} delay={0} index={0}>
      <View style={[styles.frame, { maxHeight: height }]}>
        {source && <Picture source={source} style={styles.picture} resizeMode="contain" />}
        {Drawn && <Drawn width="100%" height="100%" style={styles.picture} />}
      </View>
    </AnimatableView>
  );
}

/**
 * The picture is placed absolutely so that its own size can't push the frame taller.
 */
const styles = StyleSheet.create({
  place: { flexGrow: 1, minHeight: 120, justifyContent: 'center' },
  frame: { flex: 1 },
  picture: { position: 'absolute', top: 0, left: 0, width: '100%', height: '100%' },
});
