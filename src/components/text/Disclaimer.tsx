/*
 * Draws a centred paragraph that begins with a link to the FAQs and, for a child marked as born
 * prematurely, a further note below it.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import type { Navigation } from '@/common/routes';
import { DefaultText } from '@/components/text/DefaultText';
import { TextConstant } from '@/components/text/TextConstant';
import { useStoreState } from '@/store/hooks';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE, LINE_HEIGHTS } from '@/theme/StyleMetrics';

const texts = TextConstant.Disclaimer;

/** The medical disclaimer at the foot of a screen. */
export function Disclaimer() {
  const navigation = useNavigation<Navigation>();
  // Undefined while the store holds no child, which leaves the note out just as false does.
  const isPremature = useStoreState(state => state.child?.isBirthPremature);
  const openQuestions = () => navigation.navigate('SettingsNavigation', { screen: 'FAQs' });

  // The link is a text within the paragraph's text, so the words after it run on in the same line.
  // It doesn't take over the paragraph's regular font, because `DefaultText` sets a family on
  // every text, semi-bold unless told otherwise.
  return (
    <View style={styles.block}>
      <DefaultText style={[styles.text, styles.paragraph]}>
        <DefaultText size={FONT_SIZE.SMALL} color={Colors.themeGreen} onPress={openQuestions}>
          {texts.disclaimer}
        </DefaultText>
        {texts.content}
      </DefaultText>
      {isPremature && <DefaultText style={[styles.text, styles.note]}>{texts.premature}</DefaultText>}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { marginTop: 20 },
  text: {
    paddingHorizontal: 16,
    fontFamily: FONT_TYPE.REGULAR,
    fontSize: FONT_SIZE.SMALL,
    color: Colors.textCol,
  },
  paragraph: { marginBottom: 30, textAlign: 'center', lineHeight: 16 },
  note: { lineHeight: LINE_HEIGHTS.X_SMALL },
});
