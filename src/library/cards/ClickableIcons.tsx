/*
 * Offers the save and share icons in two sizes. Neither form keeps a copy of the saved state: a
 * press calls the parent's handler, and the picture changes when the parent passes a new
 * isFavourite. Sharing runs through usePress with content that the parent has built.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ImageIconFiles } from '@/assets/Images';
import { ImageIcon } from '@/components/icon/ImageIcon';
import { readingTexts } from '@/library/readingTexts';
import { onShare } from '@/services/share';
import { usePress } from '@/store/usePress';
import { widthPixel } from '@/theme/normalize';

type Props = {
  isFavourite: boolean;
  addToFavourite: () => void;
  /**
   * Taken from the first parameter of onShare, so a change in what that service accepts becomes a
   * type error at the callers here.
   */
  shareContent: Parameters<typeof onShare>[0];
};

const { SAVE_GUIDANCE, SAVE_GUIDANCE_GREEN, SHARE_GUIDANCE } = ImageIconFiles;
const { FAVOURITE, UNSELECTED_FAVOURITE, SHARE, UNSELECTED_SHARE } = ImageIconFiles;

/** The bookmark and the share sheet of an activity or a tip. */
export function ClickableIcons({ isFavourite, addToFavourite, shareContent }: Props) {
  const { press: share } = usePress(() => onShare(shareContent));

  return (
    <View style={styles.row}>
      <ImageIcon
        source={isFavourite ? SAVE_GUIDANCE_GREEN : SAVE_GUIDANCE}
        size={widthPixel(28)}
        onPress={addToFavourite}
        accessibilityLabel={readingTexts.bookmark(isFavourite)}
      />
      <ImageIcon
        source={SHARE_GUIDANCE}
        size={widthPixel(28)}
        onPress={share}
        accessibilityLabel={readingTexts.share}
      />
    </View>
  );
}

/** The same in the head of a card. The share picture is filled for as long as the sheet is open. */
export function CompactClickableIcons({ isFavourite, addToFavourite, shareContent }: Props) {
  // Affects nothing but the choice of picture; the press itself goes on through usePress.
  const [isSharing, setSharing] = useState(false);
  const { press: share } = usePress(async () => {
    // The flag is set before the wait and cleared once onShare resolves, so the filled picture
    // lasts as long as that promise. Set after the wait, it would never be visible.
    setSharing(true);
    await onShare(shareContent);
    setSharing(false);
  });

  return (
    <View style={styles.compactRow}>
      <ImageIcon
        source={isFavourite ? FAVOURITE : UNSELECTED_FAVOURITE}
        size={widthPixel(22)}
        onPress={addToFavourite}
        accessibilityLabel={readingTexts.bookmark(isFavourite)}
      />
      <ImageIcon
        source={isSharing ? SHARE : UNSELECTED_SHARE}
        size={widthPixel(22)}
        onPress={share}
        accessibilityLabel={readingTexts.share}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 16, paddingRight: 1 },
  compactRow: { flexDirection: 'row', gap: 13, paddingLeft: 12, paddingRight: 1 },
});
