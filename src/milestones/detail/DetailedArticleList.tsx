/*
 * Shows the articles related to a milestone as a sideways row of wide tiles under a heading that
 * leads to all articles. A tile opens the article's link if it has one, and the article summary
 * screen otherwise. Each handler records its analytics event before it leaves the page. Tiles
 * scale with the window, while the height of their pictures stays fixed.
 */
import { FlatList, StyleSheet, useWindowDimensions, View } from 'react-native';

import { ImageIconFiles } from '@/assets/Images';
import { Enums } from '@/common/Enums';
import { navigateToArticles } from '@/common/NavigationShortcuts';
import type { Navigation } from '@/common/routes';
import { CategoryPill } from '@/components/button/CategoryPill';
import { Touchable } from '@/components/button/Touchable';
import type { RelatedArticle } from '@/components/milestone/types';
import { DefaultText } from '@/components/text/DefaultText';
import { SectionTitle } from '@/components/text/SectionTitle';
import { detailTexts } from '@/milestones/detail/detailTexts';
import { getArticleTabColor } from '@/milestones/detail/getArticleTabColor';
import { Picture } from '@/platform/Picture';
import { analyticsClient } from '@/services/analyticsClient';
import { openLink } from '@/services/LinkHelper';
import { FONT_SIZE } from '@/theme/StyleMetrics';

/**
 * The parent leaves the list out when there are no articles; with an empty array the heading would
 * stand above an empty row.
 */
type Props = { navigation: Navigation; detailedArticles: readonly RelatedArticle[]; closeModal: () => void };

/** What there is to read on a milestone. */
export function DetailedArticleList({ navigation, detailedArticles, closeModal }: Props) {
  // Less than the window, so that the next tile shows at the edge and invites scrolling. In a
  // window 390 wide a tile takes 273; after 16 of padding and a gap of 16, 85 of the second tile
  // are in sight.
  const width = useWindowDimensions().width * 0.7;

  // Navigates first and closes afterwards, the reverse of the order in which
  // DetailedActivitiesList opens an activity.
  const relatedArticlesHandler = () => {
    analyticsClient.track('Milestone Detail: View all Articles', { type: 'Click' });
    navigateToArticles(navigation);
    closeModal();
  };
  // A url wins over the summary screen; null, undefined and '' all lead to the summary. The
  // category travels under the name cat, which is the parameter passed to that screen.
  const onArticleClick = ({ id, category, url }: RelatedArticle) => {
    analyticsClient.track('Milestone Detail: Activity', { type: 'Click' });
    // Nothing waits for the link to open, and the milestone page isn't closed here.
    if (url) void openLink(url, true);
    else navigation.navigate('ArticleNavigation', { screen: 'ArticleSummary', params: { id, cat: category } });
  };

  return (
    <View>
      <View style={styles.heading}>
        <SectionTitle sectionTitle={detailTexts.articles} onClick={relatedArticlesHandler} />
      </View>
      <FlatList
        horizontal
        data={detailedArticles}
        keyExtractor={(_article, place) => String(place)}
        decelerationRate="fast"
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.list}
        renderItem={({ item: article }) => (
          <Touchable
            onPress={() => onArticleClick(article)}
            accessibilityLabel={article.title ?? ''}
            style={[styles.tile, { width }]}
          >
            <Picture
              source={article.thumbnailImage ? { uri: article.thumbnailImage } : ImageIconFiles.ARTICLE_DEFAULT}
              style={styles.picture}
            />
            <DefaultText size={FONT_SIZE.LARGE} style={styles.title}>
              {article.title}
            </DefaultText>
            <CategoryPill
              label={Enums.ArticleCategory.CHOICES[article.category ?? ''] ?? ''}
              color={getArticleTabColor(article.category)}
            />
          </Touchable>
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  heading: { paddingHorizontal: 16 },
  list: { gap: 16, paddingTop: 16, paddingHorizontal: 16 },
  tile: { gap: 8 },
  picture: { width: '100%', height: 180, borderRadius: 7 },
  title: { lineHeight: 22 },
});
