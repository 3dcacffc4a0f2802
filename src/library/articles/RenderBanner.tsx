/*
 * Draws the two kinds of header that can stand above a category list. One is a large card for the
 * featured article, with its own marks and a press that opens it; the other introduces the
 * clinician from the app's config and greets the child by name. The list screen picks one of them,
 * and the clinician's header needs nothing from the featured article.
 */
import { StyleSheet, View } from 'react-native';

import { ImageIconFiles } from '@/assets/Images';
import { config } from '@/common/config';
import { Enums } from '@/common/Enums';
import type { ArticleRoutes, Navigation } from '@/common/routes';
import { Touchable } from '@/components/button/Touchable';
import { DefaultText } from '@/components/text/DefaultText';
import { ArticleMarks } from '@/library/articles/ArticleMarks';
import { openArticle } from '@/library/articles/openArticle';
import type { ArticleEntry } from '@/library/articles/types';
import { useArticleMarks } from '@/library/articles/useArticleMarks';
import { Gradient } from '@/platform/Gradient';
import { Picture } from '@/platform/Picture';
import { useStoreState } from '@/store/hooks';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

/**
 * Serves both as the table of category labels and as the source of the clinician's category
 * number.
 */
const { ArticleCategory } = Enums;

/** The featured article at the head of a category. */
export function RenderBanner({ item, navigation }: { item: ArticleEntry; navigation: Navigation<ArticleRoutes> }) {
  // Banner items are category entries, so the article is always nested and needs no check of its
  // shape, unlike in the list cards.
  const { article } = item;
  // Marks are kept by child and article id, the same key the list cards use. No callback is given,
  // since nothing else on the banner has to reload after a change.
  const marks = useArticleMarks({
    articleId: article.id,
    record: item,
    marks: { isSaved: item.isSaved ?? false, isRead: item.isRead ?? false },
  });

  // The pressable layer fills the whole banner and the foot is drawn over it. The foot lets
  // touches on its empty parts through and the words take none, so pressing the title still opens
  // the article while the marks keep their own presses. Without those pointer settings the foot
  // would block the lower part of the banner.
  return (
    <View style={styles.banner}>
      <Touchable
        onPress={() => openArticle(navigation, article)}
        accessibilityLabel={article.title ?? ''}
        style={styles.fill}
      >
        <Picture
          source={article.thumbnailImage ? { uri: article.thumbnailImage } : ImageIconFiles.BANNER_DEFAULT}
          style={styles.picture}
        />
        <Gradient
          stops={[
            ['rgba(255, 255, 255, 0)', 0],
            ['rgba(255, 255, 255, 0)', 0.45],
            [Colors.white, 0.68],
          ]}
          style={styles.fill}
        />
        {article.isNew && <Picture source={ImageIconFiles.ARTICLE_NEW} resizeMode="contain" style={styles.new} />}
        <DefaultText lines={3} type={FONT_TYPE.BOLD} size={FONT_SIZE.LARGE} style={styles.age}>
          {article.ageGroup?.ageGroup}
        </DefaultText>
      </Touchable>
      <View style={styles.foot}>
        <View style={styles.words}>
          <DefaultText lines={3} type={FONT_TYPE.BOLD} size={FONT_SIZE.X_LARGE} style={styles.title}>
            {article.title}
          </DefaultText>
          <DefaultText type={FONT_TYPE.REGULAR} size={FONT_SIZE.SMALL} color={Colors.textCol}>
            {'Featured Article: '}
            {article.hostSite && (
              <DefaultText type={FONT_TYPE.BOLD} size={FONT_SIZE.SMALL} color={Colors.themeGreen}>
                {`${article.hostSite} `}
              </DefaultText>
            )}
            {ArticleCategory.CHOICES[article.category ?? '']}
          </DefaultText>
        </View>
        <ArticleMarks article={article} marks={marks} />
      </View>
    </View>
  );
}

/** Who the "Clinician's Corner" is by. */
export function PhysicianBanner() {
  // Falls back to an empty string, so that a child without a first name doesn't put "undefined"
  // into the sentence below.
  const firstName = useStoreState(state => state.child.firstName) ?? '';
  // The name and the text about the clinician come from the config, so they are changed there and
  // not in this layout.
  const { name, about } = config.clinician;

  // The heading is the label of the category itself, so it stays in step with the name used
  // elsewhere for it.
  return (
    <View style={styles.profile}>
      <View style={styles.row}>
        <Picture source={ImageIconFiles.PHYSICIAN_PHOTO} resizeMode="contain" style={styles.photo} />
        <View style={styles.introduction}>
          <DefaultText size={FONT_SIZE.X_LARGE} accessibilityRole="header">
            {ArticleCategory.CHOICES[ArticleCategory.PHYSICIANSBLOG]}
          </DefaultText>
          <DefaultText size={FONT_SIZE.SMALL} color={Colors.textCol}>
            {name}
          </DefaultText>
          <View style={styles.bar} />
          <DefaultText isSensitive size={FONT_SIZE.SMALL} color={Colors.themeGreen} style={styles.text}>
            {`Clinically relevant books and articles, customized for ${firstName}!`}
          </DefaultText>
        </View>
      </View>
      <DefaultText type={FONT_TYPE.REGULAR} style={styles.text}>
        {about}
      </DefaultText>
    </View>
  );
}

/**
 * The heights and the gradient stops belong together. With a banner of 340 the gradient is clear
 * down to 153 (0.45) and fully white from about 231 (0.68), while the picture ends at 240. Its
 * lower edge is thus already under solid white; a shorter picture or a later stop would show a
 * hard line.
 */
const styles = StyleSheet.create({
  banner: {
    height: 340,
    justifyContent: 'flex-end',
    marginBottom: 12,
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: Colors.borderColor2,
  },
  fill: { position: 'absolute', top: 0, bottom: 0, left: 0, right: 0 },
  /** Ends behind the words, where the white covers it. */
  picture: { width: '100%', height: 240 },
  new: { position: 'absolute', top: 0, left: 0, width: 48, height: 48 },
  age: { position: 'absolute', top: 12, right: 12, maxWidth: '50%', textAlign: 'right' },
  foot: { gap: 10, padding: 12, pointerEvents: 'box-none' },
  words: { gap: 6, pointerEvents: 'none' },
  title: { lineHeight: 24 },
  profile: { gap: 12, marginBottom: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  photo: { width: 160, height: 170 },
  introduction: { flex: 1, gap: 8 },
  bar: { width: 40, height: 2, backgroundColor: Colors.themeGreen },
  text: { lineHeight: 20 },
});
