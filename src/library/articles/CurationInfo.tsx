import { ScrollView, StyleSheet, View } from 'react-native';

import { Articles } from '@/assets/Images';
import { DefaultText } from '@/components/DefaultText';
import { Disclaimer } from '@/components/Disclaimer';
import { Picture } from '@/platform/Picture';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

const about = [
  'Rarerodud Vadezo looks for articles that are accurate and that matter for your child’s development right now. For each age there is something on behavior and social skills, thinking, family, language and communication, nutrition, moving, safety and sleep. They are written or published by healthcare organizations with a good name, and our physicians and child psychologists check each one.',
  'You won’t find hundreds of them. In each category Rarerodud Vadezo keeps to the three to five topics that count at your child’s age, so that your time goes to your child and not to reading.',
];

const values = [
  {
    img: Articles.SERVICE,
    label: 'Service',
    content:
      'We are here for parents, and try to know what you need before you ask. Each visit should be simple and worth it.',
  },
  {
    img: Articles.INTEGRITY,
    label: 'Integrity',
    content: 'We say what we know and what we don’t, to each other and to you.',
  },
  {
    img: Articles.PERSONALIZED,
    label: 'Personalized',
    content: 'What you read fits your child, and tells you what you can do today.',
  },
  {
    img: Articles.SIMPLICITY,
    label: 'Simplicity',
    content: 'Behind our answers stand clinical models and a lot of data. The answers themselves are plain.',
  },
  {
    img: Articles.COMMUNITY,
    label: 'Community',
    content: 'Every family belongs here. What we share, from first steps to hard nights, helps the next one.',
  },
  {
    img: Articles.TECH,
    label: 'Tech-enabled',
    content:
      'Good technology reaches many families for a long time. We build it for their health and for what it gives to all of us.',
  },
];

/** How the articles are chosen. */
export function CurationInfo() {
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

const styles = StyleSheet.create({
  page: { backgroundColor: Colors.white },
  content: { gap: 16, padding: 16 },
  text: { lineHeight: 22 },
  value: { flexDirection: 'row', gap: 14 },
  picture: { width: 35, height: 35 },
  words: { flex: 1 },
});
