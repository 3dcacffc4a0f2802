/*
 * Loads one article for the selected child and shows it with its picture, highlight and HTML text.
 * `ArticleSummary` owns the request and shows a waiting view until there is data; `Article` then
 * draws the record and deals with bookmarking and sharing. Failures reach the reader as an alert
 * or through the waiting view, which also offers the retry.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { ImageIconFiles } from '@/assets/Images';
import { config } from '@/common/config';
import type { ArticleRoutes, ScreenProps } from '@/common/routes';
import { ImageIcon } from '@/components/icon/ImageIcon';
import { LoadWaiting } from '@/components/loading/LoadWaiting';
import { DefaultText } from '@/components/text/DefaultText';
import { HtmlText } from '@/components/text/HtmlText';
import { ShareArticle } from '@/library/articles/ShareArticle';
import { useArticleMarks } from '@/library/articles/useArticleMarks';
import getArticleDetails, {
  type APIsArticlesGetArticleDetailsQuery,
} from '@/library/operations/__generated__/APIsArticlesGetArticleDetailsQuery.graphql';
import { readingTexts } from '@/library/readingTexts';
import { showAlert } from '@/platform/alert';
import { Picture } from '@/platform/Picture';
import { fetchQuery } from '@/services/GraphqlClient';
import { gone } from '@/services/outcome';
import { useStoreState } from '@/store/hooks';
import { useChildData } from '@/store/useChildData';
import { usePress } from '@/store/usePress';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

/**
 * Everything but `id` may be missing or null, so the page has a fallback or an empty place for
 * each. The query result is cast to this type, so the compiler won't notice if the two drift apart
 * in every respect.
 */
type ArticleDetails = {
  readonly id: string;
  readonly title?: string | null;
  readonly author?: string | null;
  readonly thumbnail?: string | null;
  readonly highlight?: string | null;
  readonly content?: string | null;
  readonly is_fav?: boolean | null;
  readonly url?: string | null;
};

/** An article that is read in the app. */
export function ArticleSummary({ route: { params } }: ScreenProps<ArticleRoutes, 'ArticleSummary'>) {
  // The query is sent with an empty id when no user is in the store.
  const userId = useStoreState(state => state.currentUser?.id) ?? '';
  const { data, failure, reload } = useChildData(
    async childId => {
      // The child's id comes from `useChildData`, while the article and the user come from the
      // enclosing component. Only `params.id` is listed in `keys`.
      const { getArticle } = await fetchQuery<APIsArticlesGetArticleDetailsQuery>(getArticleDetails, {
        articleId: params.id,
        userId,
        childId,
      });
      // An answer without an article is turned into a failure, so that it takes the same path as
      // the others and `onError` can tell it by `isGone`.
      if (!getArticle) throw gone(readingTexts.articleGone);
      return getArticle as ArticleDetails;
    },
    {
      keys: [params.id],
      loader: 'progress',
      // With an article on screen the waiting view is not there to show a failure, so an alert has
      // to. Without one, only a service failure other than a gone article gets an alert as well.
      // `data` is the constant that this same call fills, so the handler must not run before the
      // hook has returned.
      onError: ({ message, fromService, isGone }) => (data || (fromService && !isGone)) && showAlert(message),
    },
  );

  // Data decides first: an article that is there stays on screen even when `failure` is set.
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      {data ? <Article article={data} /> : <LoadWaiting what="this article" failure={failure} onRetry={reload} />}
    </ScrollView>
  );
}

/**
 * A component of its own, because its hooks need a loaded record and hooks can't be called
 * conditionally in `ArticleSummary`.
 */
function Article({ article }: { article: ArticleDetails }) {
  const firstName = useStoreState(state => state.currentUser?.firstName);
  const { press: share } = usePress(() => ShareArticle(firstName, article));
  // Only the bookmark is handed over, as this page has no read mark. A null `is_fav` counts as not
  // saved.
  const { isSaved, toggleSaved } = useArticleMarks({
    articleId: article.id,
    record: article,
    marks: { isSaved: article.is_fav ?? false },
  });

  return (
    <>
      <View style={styles.head}>
        <Picture
          source={article.thumbnail ? { uri: article.thumbnail } : ImageIconFiles.ARTICLE_DEFAULT}
          style={styles.picture}
        />
        <View style={styles.words}>
          <DefaultText size={FONT_SIZE.X_LARGE}>
            {`${config.clinician.firstName} Read It So You Don’t Have To!`}
          </DefaultText>
          <DefaultText size={FONT_SIZE.SMALL} color={Colors.textCol}>
            {article.author}
          </DefaultText>
          <View style={styles.bar} />
          <DefaultText size={FONT_SIZE.SMALL} color={Colors.themeGreen} accessibilityRole="header">
            {article.title}
          </DefaultText>
          <View style={styles.icons}>
            <ImageIcon
              source={isSaved ? ImageIconFiles.FAVOURITE : ImageIconFiles.UNSELECTED_FAVOURITE}
              size={25}
              onPress={toggleSaved}
              accessibilityLabel={readingTexts.bookmark(isSaved)}
            />
            <ImageIcon
              source={ImageIconFiles.UNSELECTED_SHARE}
              size={25}
              onPress={share}
              accessibilityLabel={readingTexts.share}
            />
          </View>
        </View>
      </View>
      <View style={styles.line} />
      {article.highlight && (
        <DefaultText type={FONT_TYPE.ITALIC} style={styles.highlight}>
          {`Main Highlight: ${article.highlight}`}
        </DefaultText>
      )}
      <HtmlText html={article.content ?? ''} />
    </>
  );
}

/**
 * `flexGrow` lets the content fill the screen even when it is short, as while waiting. The
 * automatic top margin pushes the icons to the bottom of the column beside the picture.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: Colors.white },
  content: { flexGrow: 1, padding: 16, paddingBottom: 48 },
  head: { flexDirection: 'row', gap: 14 },
  picture: { width: 150, height: 190, borderRadius: 8, backgroundColor: Colors.borderColor2 },
  words: { flex: 1, gap: 8 },
  bar: { width: 40, height: 2, backgroundColor: Colors.themeGreen },
  icons: { flexDirection: 'row', gap: 24, marginTop: 'auto' },
  line: { height: 1, marginVertical: 16, backgroundColor: Colors.borderColor },
  highlight: { marginBottom: 16, lineHeight: 22 },
});
