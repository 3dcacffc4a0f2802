/*
 * Renders a heading, an introduction, the quotes with thin rules between them, and a sentence on
 * privacy whose last words open the policy through `openLink`. All words come from the constants,
 * and the block keeps no state.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';

import { links } from '@/common/links';
import { DefaultText } from '@/components/text/DefaultText';
import { openLink } from '@/services/LinkHelper';
import { SmartDetectionConst } from '@/smartdetection/checklist/SmartDetectionConst';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { fontPixel } from '@/theme/normalize';
import { FONT_SIZE, LINE_HEIGHTS } from '@/theme/StyleMetrics';

const texts = SmartDetectionConst.whatothersareSying;
/**
 * The order here is the order on the screen. A quote is also its own React key, so no two may be
 * equal.
 */
const quotes = [texts.text1, texts.text2, texts.text3];

/** What parents say, and what becomes of their videos. */
export function WhatOtherSaying() {
  // A rule is drawn before each quote but the first: three quotes get two rules, and none stands
  // at either end. The link is text nested in the sentence, so it wraps with it; the space before
  // it is the last character of the sentence's constant.
  return (
    <View style={styles.block}>
      <DefaultText accessibilityRole="header" size={fontPixel(20)} style={styles.title}>
        {texts.SmartDetectionWhatOthersAreSaying}
      </DefaultText>
      <DefaultText type={FONT_TYPE.REGULAR} size={FONT_SIZE.LARGE} style={styles.line}>
        {texts.ParentsareravingaboutthebenefitsofRarerodudsnewestfeature}
      </DefaultText>
      {quotes.map((quote, place) => (
        <Fragment key={quote}>
          {place > 0 && <View style={styles.rule} />}
          <DefaultText size={FONT_SIZE.LARGE} color={Colors.themeGreen} style={[styles.line, styles.quote]}>
            {quote}
          </DefaultText>
        </Fragment>
      ))}
      <DefaultText type={FONT_TYPE.REGULAR} size={FONT_SIZE.LARGE} style={styles.line}>
        {texts.PleaseknowyourDataiskeptprivateanconfidential}
        <DefaultText
          size={FONT_SIZE.LARGE}
          color={Colors.themeGreen}
          style={styles.link}
          onPress={() => void openLink(links.privacy_Policy)}
        >
          {texts.rarerodudsDataPrivacyPolicy}
        </DefaultText>
      </DefaultText>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 16, marginTop: 40, marginBottom: 48 },
  title: { textAlign: 'center', lineHeight: 28 },
  line: { lineHeight: LINE_HEIGHTS.LARGE },
  quote: { fontStyle: 'italic' },
  rule: { alignSelf: 'center', width: 56, height: 1, backgroundColor: Colors.borderColor2 },
  link: { textDecorationLine: 'underline' },
});
