/*
 * Shows a fixed page of text on how articles are selected: introductory paragraphs, a heading, a
 * list of values with pictures, and a disclaimer. The words live in two arrays above the
 * component, which maps over them in order, so text can be changed or added without touching the
 * layout. Nothing is loaded and no state is kept.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { Articles } from '@/assets/Images';
import { DefaultText } from '@/components/text/DefaultText';
import { Disclaimer } from '@/components/text/Disclaimer';
import { Picture } from '@/platform/Picture';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

/**
 * Each paragraph also serves as its own React key, so no two may be the same. Their order here is
 * their order on the page.
 */
const about = [
  'Rarerodud Vadezo looks for accurate articles that matter for your child’s development right now. For every age, there’s something on behavior and social skills, thinking, family, language and communication, nutrition, movement, safety and sleep. The articles are written or published by respected healthcare organizations, and our physicians and child psychologists review each one.',
  'You won’t find hundreds of them. In each category, Rarerodud Vadezo sticks to the three to five topics that matter most at your child’s age, so you can spend your time with your child instead of reading.',
];

/**
 * `label` is both the bold lead of an entry and its React key, so it has to be unique. `content`
 * follows after a dash that the component adds, and should not start with one.
 */
const values = [
  {
    img: Articles.SERVICE,
    label: 'Service',
    content:
      'We’re here for parents, and we try to know what you need before you ask. Every visit should be simple and worth your time.',
  },
  {
    img: Articles.INTEGRITY,
    label: 'Integrity',
    content: 'We’re honest about what we know and what we don’t, with each other and with you.',
  },
  {
    img: Articles.PERSONALIZED,
    label: 'Personalized',
    content: 'What you read fits your child and tells you what you can do today.',
  },
  {
    img: Articles.SIMPLICITY,
    label: 'Simplicity',
    content: 'There are clinical models and a lot of data behind our answers. The answers themselves are simple.',
  },
  {
    img: Articles.COMMUNITY,
    label: 'Community',
    content: 'Every family belongs here. What we share, from first steps to hard nights, helps the next family.',
  },
  {
    img: Articles.TECH,
    label: 'Tech-enabled',
    content:
      'Good technology can help many families for years to come. We build it for their health and for the good of everyone.',
  },
];

/** How the articles are chosen. */
export function CurationInfo() {
  // The label is a text nested in the text of its entry, so both flow as one paragraph and wrap
  // together. The inner one leaves out `type` and so gets the default font rather than the regular
  // one.
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      {about.map(paragraph => (
        <DefaultText key={paragraph} type={FONT_TYPE.REGULAR} style={styles.text}>
          {paragraph}
        </DefaultText>
      ))}
      <DefaultText size={FONT_SIZE.LARGE} accessibilityRole="header">
        What we strive for
      </DefaultText>
      {values.map(({ img, label, content }) => (
        <View key={label} style={styles.value}>
          <Picture source={img} resizeMode="contain" style={styles.picture} />
          <DefaultText type={FONT_TYPE.REGULAR} style={[styles.text, styles.words]}>
            <DefaultText>{label}</DefaultText>
            {` - ${content}`}
          </DefaultText>
        </View>
      ))}
      <Disclaimer />
    </ScrollView>
  );
}

/**
 * `words` takes the width that the 35-point picture and the gap of 14 leave, so that long text
 * wraps beside the picture instead of running past the edge.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: Colors.white },
  content: { gap: 16, padding: 16 },
  text: { lineHeight: 22 },
  value: { flexDirection: 'row', gap: 14 },
  picture: { width: 35, height: 35 },
  words: { flex: 1 },
});
