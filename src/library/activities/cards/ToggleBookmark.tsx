/*
 * Draws the bookmark icon, filled or as an outline, and passes presses on. It keeps no state, so
 * the icon changes only when the parent hands in another isFav.
 */
import type { StyleProp, ViewStyle } from 'react-native';

import { ImageIconFiles } from '@/assets/Images';
import { fingerReach, Touchable } from '@/components/button/Touchable';

const { BOOK_MARK_FILL, BOOK_MARK_UN_FILL, BOOK_MARK_FILL_WHITE, BOOK_MARK_UN_FILL_WHITE } = ImageIconFiles;

type Props = {
  isFav: boolean;
  onPress: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  /** For its place on a picture. */
  isWhiteIcon?: boolean;
  /** What is kept, for screen readers. */
  name?: string | null;
};

/**
 * The reach for fingers is derived from this too, so both change together.
 */
const size = 24;

export function ToggleBookmark({ isFav, onPress, containerStyle, isWhiteIcon = false, name }: Props) {
  const Filled = isWhiteIcon ? BOOK_MARK_FILL_WHITE : BOOK_MARK_FILL;
  const Outline = isWhiteIcon ? BOOK_MARK_UN_FILL_WHITE : BOOK_MARK_UN_FILL;
  // Without a name the label would end in a space; trim leaves just "Bookmark".
  return (
    <Touchable
      onPress={onPress}
      accessibilityLabel={`Bookmark ${name ?? ''}`.trim()}
      aria-pressed={isFav}
      reach={fingerReach(size)}
      style={containerStyle}
    >
      {isFav ? <Filled width={size} height={size} /> : <Outline width={size} height={size} />}
    </Touchable>
  );
}
