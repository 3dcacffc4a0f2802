/*
 * Draws one article as a card for both the category lists and the favorites, whose records differ
 * in shape. The record is first reduced to one article and one age label, which the rest of the
 * card uses. Pressing the body records the click and opens the article, while the marks below work
 * through a hook that reports back once the service has taken a change.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { ImageIconFiles } from '@/assets/Images';
import { Enums } from '@/common/Enums';
import type { ArticleRoutes, Navigation } from '@/common/routes';
import { Touchable } from '@/components/button/Touchable';
import { DefaultText } from '@/components/text/DefaultText';
import { ArticleMarks } from '@/library/articles/ArticleMarks';
import { openArticle } from '@/library/articles/openArticle';
import type { ArticleEntry, FavoriteArticle } from '@/library/articles/types';
import { useArticleMarks } from '@/library/articles/useArticleMarks';
import { Picture } from '@/platform/Picture';
import { analyticsClient } from '@/services/analyticsClient';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

type Props = {
  /**
   * Used to open the summary screen for an article that has no address of its own.
   */
  navigation: Navigation<ArticleRoutes>;
  item: ArticleEntry | FavoriteArticle;
  /** Told when the service has taken a change of the marks. */
  onChanged?: () => void;
  /** In the "Clinician's Corner", where no age is shown. */
  isPhysician?: boolean;
};

/** An article of a list. */
export const RenderArticles = memo(function RenderArticles({ navigation, item, onChanged, isPhysician }: Props) {
  // A category entry nests its article, while a favorite is the article itself with the marks
  // beside its fields. Testing for the key tells them apart, so a favorite must never gain a field
  // called "article".
  const article = 'article' in item ? item.article : item;
  // A favorite holds the age label as plain text and a category entry holds it inside an object.
  // Both end up as one string, or as nothing, in which case the strip over the picture is left
  // out.
  const age = typeof article.ageGroup === 'string' ? article.ageGroup : article.ageGroup?.ageGroup;
  const marks = useArticleMarks({
    articleId: article.id,
    record: item,
    marks: { isSaved: item.isSaved ?? false, isRead: item.isRead ?? false },
    // The marks passed in are those from before the press. Going from unsaved to saved is tracked
    // as a bookmark; removing one or changing the read mark is not, yet the list is told in each
    // case.
    onSaved: before => {
      if (!before.isSaved) analyticsClient.track('Article bookmarked', { type: 'Click' });
      onChanged?.();
    },
  });
  const title = article.title?.replaceAll('\n', '') ?? '';
  const category = Enums.ArticleCategory.CHOICES[article.category ?? ''];

  // The click is tracked first, because opening may leave the app or move to another screen.
  const open = () => {
    analyticsClient.track('Click article', { type: 'Click', name: article.title });
    openArticle(navigation, article);
  };

  // The marks stand beside the pressable body, not inside it, so pressing one of them doesn't open
  // the article as well.
  return (
    <View style={styles.card}>
      <Touchable onPress={open} accessibilityLabel={title} style={styles.body}>
        <View>
          <Picture
            source={article.thumbnailImage ? { uri: article.thumbnailImage } : ImageIconFiles.ARTICLE_DEFAULT}
            style={styles.picture}
          />
          {age && !isPhysician && (
            <View style={styles.age}>
              <DefaultText lines={1} size={FONT_SIZE.EXTRA_SMALL} color={Colors.white}>
                {age}
              </DefaultText>
            </View>
          )}
          {article.isNew && <Picture source={ImageIconFiles.ARTICLE_NEW} resizeMode="contain" style={styles.new} />}
        </View>
        <View style={styles.words}>
          <DefaultText lines={3} style={styles.title}>
            {title}
          </DefaultText>
          <DefaultText type={FONT_TYPE.REGULAR} size={FONT_SIZE.SMALL} color={Colors.textCol}>
            {article.hostSite && (
              <DefaultText size={FONT_SIZE.SMALL} color={Colors.themeGreen}>
                {article.hostSite}
              </DefaultText>
            )}
            {article.hostSite ? `|${category}` : category}
          </DefaultText>
        </View>
      </Touchable>
      <ArticleMarks article={article} marks={marks} />
    </View>
  );
});

/**
 * The age strip lies on the lower edge of the picture and repeats its corner radius of 8, so
 * change the two together.
 */
const styles = StyleSheet.create({
  card: {
    gap: 10,
    marginBottom: 12,
    padding: 12,
    borderRadius: 10,
    borderWidth: 1,
    borderColor: Colors.borderColor2,
    backgroundColor: Colors.white,
  },
  body: { flexDirection: 'row', gap: 12 },
  picture: { width: 100, height: 100, borderRadius: 8, backgroundColor: Colors.borderColor2 },
  age: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    alignItems: 'center',
    paddingVertical: 3,
    borderBottomLeftRadius: 8,
    borderBottomRightRadius: 8,
    backgroundColor: Colors.shadow,
  },
  new: { position: 'absolute', top: 0, left: 0, width: 36, height: 36 },
  words: { flex: 1, gap: 6 },
  title: { lineHeight: 20 },
});
