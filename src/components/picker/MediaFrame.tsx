/*
 * Sets whatever it is given into a bordered frame and lays a remove badge over its corner. The
 * sizes come from `MediaPicker`, and `isCompact` switches frame, badge, icon and reach together.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { Touchable } from '@/components/button/Touchable';
import { IconComponent } from '@/components/icon/IconComponent';
import { MediaPicker } from '@/components/picker/MediaPicker';
import { Colors } from '@/theme/Colors';
import { FONT_SIZE, IconType } from '@/theme/StyleMetrics';

type Props = {
  children: ReactNode;
  /** What is removed, such as "photo 2". */
  name: string;
  /**
   * The frame does not take itself away: the caller has to drop the item from its own list.
   */
  onRemove: () => void;
  isCompact?: boolean;
};

/** One picked photo or video with its remove badge. */
export function MediaFrame({ children, name, onRemove, isCompact = false }: Props) {
  // The badge comes after the children so that it is drawn above them. The compact badge is
  // smaller and gets the larger reach, 17 instead of 12, to stay easy to hit.
  return (
    <View style={MediaPicker.mediaInnerContainer}>
      <View style={isCompact ? MediaPicker.smallMediaContainer : MediaPicker.mediaContainer}>
        {children}
        <Touchable
          onPress={onRemove}
          accessibilityLabel={`Remove ${name}`}
          reach={isCompact ? 17 : 12}
          style={isCompact ? MediaPicker.smallDeleteIcon : MediaPicker.deleteIcon}
        >
          <IconComponent
            type={IconType.MaterialIcons}
            name="close"
            color={Colors.themeRed}
            size={isCompact ? FONT_SIZE.EXTRA_EXTRA_SMALL : FONT_SIZE.REGULAR}
          />
        </Touchable>
      </View>
    </View>
  );
}
