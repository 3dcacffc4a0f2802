/*
 * Draws one tip and lets a parent share or bookmark it. The bookmark state is read for the
 * selected child, decides the icon and its label, and is handed back to `updateFavorite` on a tap.
 * The same share content and handlers serve both layouts, with round icons over a picture or
 * `ClickableIcons` under the text.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { ImageIconFiles } from '@/assets/Images';
import { Touchable } from '@/components/button/Touchable';
import { FoldedText } from '@/components/text/FoldedText';
import { updateFavorite, useIsFavorite } from '@/library/activities/activityUtils';
import { ClickableIcons } from '@/library/cards/ClickableIcons';
import { shareContent } from '@/library/cards/shareContent';
import { readingTexts } from '@/library/readingTexts';
import { getTabColor } from '@/library/tips/TipCategoryColors';
import type { Tip } from '@/library/tips/types';
import { Picture } from '@/platform/Picture';
import { onShare } from '@/services/share';
import { useStoreState } from '@/store/hooks';
import { usePress } from '@/store/usePress';
import { Colors } from '@/theme/Colors';

type Props = {
  item: Tip;
  /** Once the service has taken a change of the bookmark. */
  removeFromFav?: (id: string) => void;
  /** Joins what stands above it. */
  isFirst?: boolean;
};

/** A tip, with its bookmark and the share sheet over its picture or, without one, under its text. */
export const TipsCard = memo(function TipsCard({ item, removeFromFav, isFirst = false }: Props) {
  const childId = useStoreState(state => state.child.id) ?? '';
  // Both layouts and the handler below use this one value, so the icon and the change that a tap
  // asks for start from the same state.
  const isFavourite = useIsFavorite(childId, item);
  const content = shareContent(false, item);
  const { press: share } = usePress(() => onShare(content));
  // `isFav` is the state before the tap, not the wanted one. `void` drops the promise, as the
  // press handler has no use for it. The favorites page passes `removeFromFav` to take the tip out
  // of its list; the category lists leave it out, so there the card stays.
  const addToFavourite = () => void updateFavorite({ childId, item, isAct: false, isFav: isFavourite, removeFromFav });

  return (
    <View style={[styles.card, { backgroundColor: getTabColor(item.category).bgColor }, isFirst && styles.first]}>
      {item.image && (
        <View>
          <Picture source={{ uri: item.image }} style={[styles.picture, isFirst && styles.first]} />
          <View style={styles.actions}>
            <RoundIcon source={ImageIconFiles.SHARE_GUIDANCE} label={readingTexts.share} onPress={share} />
            <RoundIcon
              source={isFavourite ? ImageIconFiles.SAVE_GUIDANCE_GREEN : ImageIconFiles.SAVE_GUIDANCE}
              label={readingTexts.bookmark(isFavourite)}
              onPress={addToFavourite}
            />
          </View>
        </View>
      )}
      <View style={styles.words}>
        <FoldedText text={item.title} style={styles.text} />
        {!item.image && (
          <ClickableIcons isFavourite={isFavourite} addToFavourite={addToFavourite} shareContent={content} />
        )}
      </View>
    </View>
  );
});

type RoundIconProps = { source: typeof ImageIconFiles.SAVE_GUIDANCE; label: string; onPress: () => void };

/**
 * The icon has no words, so `label` is the only text that a screen reader gets for the button.
 */
function RoundIcon({ source, label, onPress }: RoundIconProps) {
  return (
    <Touchable onPress={onPress} accessibilityLabel={label} reach={8} style={styles.round}>
      <Picture source={source} tintColor={Colors.white} resizeMode="contain" style={styles.icon} />
    </Touchable>
  );
}

/**
 * The card does not clip its children, so the picture repeats the radius of 8 on its upper
 * corners. `round` is a circle because its radius of 14 is half of its 28, and the icon of 25 fits
 * inside.
 */
const styles = StyleSheet.create({
  card: { borderRadius: 8, marginBottom: 14 },
  first: { borderRadius: 0 },
  picture: {
    width: '100%',
    height: 138,
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
    backgroundColor: Colors.borderColor2,
  },
  actions: { position: 'absolute', top: 8, right: 8, gap: 16 },
  round: {
    width: 28,
    height: 28,
    borderRadius: 14,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.semiTransparent,
  },
  icon: { width: 25, height: 25 },
  words: { gap: 8, padding: 12 },
  text: { lineHeight: 20 },
});
