/*
 * Shows a picture in a box that fills its parent, under a spinner until the first load or failure.
 * A source without a uri gets a stock picture instead, and a uri that failed gets a broken-image
 * mark.
 */
import { type ComponentProps, useState } from 'react';
import { ActivityIndicator, type ImageStyle, type StyleProp, StyleSheet, View } from 'react-native';

import { ImagesFile } from '@/assets/Images';
import { IconComponent } from '@/components/icon/IconComponent';
import { Picture } from '@/platform/Picture';
import { Colors } from '@/theme/Colors';
import { IconType } from '@/theme/StyleMetrics';

type Props = Pick<ComponentProps<typeof Picture>, 'source' | 'resizeMode' | 'accessibilityLabel'> & {
  /**
   * Goes to the box, which clips the picture, so rounded corners work here.
   */
  style?: StyleProp<ImageStyle>;
  /** How far below its upper edge the layer of the spinner begins. */
  loaderOffsetFromTop?: number;
  indicatorColor?: string;
};

/** A picture from the service or the phone, with a spinner until there is something to see. */
export function ImageComponent({
  source,
  style,
  resizeMode = 'cover',
  loaderOffsetFromTop = 0,
  indicatorColor = Colors.themeGreen,
  accessibilityLabel,
}: Props) {
  const [isLoading, setLoading] = useState(true);
  // The uri rather than a flag, so that a new source is tried at once without any reset.
  const [failedUri, setFailedUri] = useState<string | null>();
  // Without the first check, a missing uri would equal the initial undefined and show the broken
  // mark instead of the stock picture.
  const hasFailed = Boolean(source?.uri) && source?.uri === failedUri;

  const onError = () => {
    setFailedUri(source?.uri);
    // The failed picture is taken away and will never report a load, so the spinner has to be
    // ended here.
    setLoading(false);
  };

  return (
    <View style={[styles.box, style]}>
      {hasFailed ? (
        <View style={styles.failed}>
          <IconComponent type={IconType.MaterialIcons} name="broken-image" size={32} color={Colors.textSecondary} />
        </View>
      ) : (
        <Picture
          source={source?.uri ? source : ImagesFile.Milestone.SOCIAL}
          resizeMode={resizeMode}
          style={styles.fill}
          accessibilityLabel={accessibilityLabel}
          onLoad={() => setLoading(false)}
          onError={onError}
        />
      )}
      {isLoading && (
        <View style={[styles.loader, { top: loaderOffsetFromTop }]}>
          <ActivityIndicator color={indicatorColor} />
        </View>
      )}
    </View>
  );
}

/**
 * The spinner is centred between the offset and the lower edge: an offset of 40 moves it down by
 * 20. Its layer lets touches through.
 */
const styles = StyleSheet.create({
  box: { width: '100%', height: '100%', overflow: 'hidden' },
  fill: { width: '100%', height: '100%' },
  failed: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  loader: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    right: 0,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
});
