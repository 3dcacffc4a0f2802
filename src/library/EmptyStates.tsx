/*
 * Two pictures with a line of text, to be shown where there is nothing to list. The first fills
 * its parent and picks its text by whether favorites are meant; the second is a smaller block with
 * a general text. Neither keeps state, and a caller can replace the text of both.
 */
import { Dimensions, StyleSheet, View } from 'react-native';

import { ImagesFile } from '@/assets/Images';
import { FormStyle } from '@/components/form/FormStyle';
import { DefaultText } from '@/components/text/DefaultText';
import { TextConstant } from '@/components/text/TextConstant';
import { Picture } from '@/platform/Picture';
import { FONT_SIZE, LINE_HEIGHTS } from '@/theme/StyleMetrics';

const texts = TextConstant.Articles;

/** In place of a list without entries; `isFav` for one of favorites. */
export function EmptyFavArticleState({ isFav = false, text }: { isFav?: boolean; text?: string }) {
  // A given `text` goes first, with or without `isFav`. `||` also passes over an empty one, so the
  // line is never blank for that reason.
  return (
    <View style={styles.page}>
      <DefaultText style={[styles.text, isFav && styles.favorites]}>
        {text || (isFav ? texts.FavEmptyText : texts.CatEmptyText)}
      </DefaultText>
      <Picture source={ImagesFile.General.FATHER_CHILD_ART} resizeMode="contain" style={styles.art} />
    </View>
  );
}

/**
 * Unlike above, the default is used only for undefined; an empty `text` stays empty.
 */
export function EmptyStateFallBack({ text = 'Nothing to see here folks!' }: { text?: string }) {
  return (
    <View style={styles.fallBack}>
      <Picture source={ImagesFile.General.LONELY_BEAR} resizeMode="contain" style={styles.bear} />
      <DefaultText style={[FormStyle.formLabel, styles.fallBackText]}>{text}</DefaultText>
    </View>
  );
}

/**
 * Measured once, when the module loads: at 800 the art is 400 high, and it stays so when the
 * window changes its size.
 */
const windowHeight = Dimensions.get('window').height;

const styles = StyleSheet.create({
  page: { width: '100%', height: '100%', alignItems: 'center', paddingTop: 18 },
  text: { textAlign: 'center' },
  favorites: { width: '95%', fontSize: FONT_SIZE.LARGE, lineHeight: LINE_HEIGHTS.LARGE },
  art: { width: '100%', maxWidth: 400, height: windowHeight / 2, marginTop: '8%' },
  fallBack: { alignItems: 'center', padding: 16, marginVertical: 30 },
  bear: { width: 150, height: 200 },
  fallBackText: { marginHorizontal: 50, textAlign: 'center' },
});
