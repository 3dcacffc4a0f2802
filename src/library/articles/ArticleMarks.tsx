/*
 * Draws a row of three icons with which a parent marks an article as read, bookmarks it or shares
 * it. The state of the first two and their toggles come in through `marks`, so the row redraws
 * from what its owner passes and keeps no copy. Sharing is handled here, with the user's first
 * name from the store.
 */
import { StyleSheet, View } from 'react-native';

import { ImageIconFiles } from '@/assets/Images';
import { ImageIcon } from '@/components/icon/ImageIcon';
import { DefaultText } from '@/components/text/DefaultText';
import { ShareArticle } from '@/library/articles/ShareArticle';
import type { ArticleLink } from '@/library/articles/types';
import type { useArticleMarks } from '@/library/articles/useArticleMarks';
import { readingTexts } from '@/library/readingTexts';
import { useStoreState } from '@/store/hooks';
import { usePress } from '@/store/usePress';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

/**
 * `marks` takes its type from the hook, so a change in what the hook returns shows up here when
 * types are checked.
 */
type Props = { article: ArticleLink; marks: ReturnType<typeof useArticleMarks> };

/** The foot of a card and of the banner: what the parent can do with an article besides reading it. */
export function ArticleMarks({ article, marks }: Props) {
  // Undefined while no user is in the store; `ShareArticle` receives it as it is.
  const firstName = useStoreState(state => state.currentUser?.firstName);
  const { press: share } = usePress(() => ShareArticle(firstName, article));
  const { isRead, isSaved, toggleRead, toggleSaved } = marks;

  return (
    <View style={styles.row}>
      <ImageIcon
        source={isRead ? ImageIconFiles.CHECKED_CIRCLE : ImageIconFiles.UNCHECKED_CIRCLE}
        size={20}
        onPress={toggleRead}
        accessibilityLabel={isRead ? 'Mark as unread' : 'Mark as read'}
      />
      <DefaultText type={FONT_TYPE.REGULAR} size={FONT_SIZE.SMALL} color={Colors.textCol} style={styles.word}>
        {isRead ? 'Read' : 'Mark as read'}
      </DefaultText>
      <ImageIcon
        source={isSaved ? ImageIconFiles.SAVE_GUIDANCE_GREEN : ImageIconFiles.SAVE_GUIDANCE}
        size={28}
        onPress={toggleSaved}
        accessibilityLabel={readingTexts.bookmark(isSaved)}
      />
      <ImageIcon
        source={ImageIconFiles.SHARE_GUIDANCE}
        size={28}
        onPress={share}
        accessibilityLabel={readingTexts.share}
      />
    </View>
  );
}

/**
 * The word takes the free width and so pushes the last two icons to the right edge. Its negative
 * margin cuts the gap to the check mark from 16 to 8.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  word: { flex: 1, marginLeft: -8 },
});
