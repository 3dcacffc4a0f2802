/*
 * Shows a modal panel over a dimmed backdrop that explains the developmental screening. The caller
 * owns the open state: it passes open in, and onClose runs when OK is pressed. The explanation
 * scrolls inside the panel while the button stays outside the scrolling part, so it remains
 * reachable however long the words are.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { AnimatableView } from '@/components/animation/AnimatableView';
import { Touchable } from '@/components/button/Touchable';
import { FadingLayer } from '@/components/layer/FadingLayer';
import { DefaultText } from '@/components/text/DefaultText';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { fontPixel } from '@/theme/normalize';
import { OPACITY_TRANSLATE_ANIMATION_FROM_BOTTOM } from '@/theme/StyleMetrics';

/**
 * Each paragraph also serves as its own React key, so no two may be identical.
 */
const texts = [
  'The SWYCᵀᴹ is an initial step in assessing children’s risk of developmental-behavioral issues, recommended by American Academy of Pediatrics.',
  'There are 12 SWYC forms–one for each pediatric well-child visit.',
  'Don’t worry if your baby is not doing all of the things this questionnaire asks about. The questions are just a way for your doctor to get a sense of what things you should talk about in more detail.',
];

/**
 * The title is both the heading in the panel and part of the accessibility label, after the word
 * About.
 */
type Props = { open: boolean; title: string; onClose: () => void };

/** What the developmental screening is. Only its button closes it. */
export function AboutSwyc({ open, title, onClose }: Props) {
  // The back handler is deliberately empty: going back must not close the layer, which leaves the
  // OK button as the way out.
  return (
    <FadingLayer open={open} onBack={() => undefined} accessibilityLabel={`About ${title}`}>
      <View style={styles.backdrop}>
        <AnimatableView
          delay={0}
          index={-1}
          animationConfig={OPACITY_TRANSLATE_ANIMATION_FROM_BOTTOM}
          style={styles.panel}
        >
          <ScrollView style={styles.scroll} contentContainerStyle={styles.words}>
            <DefaultText accessibilityRole="header" type={FONT_TYPE.BOLD} size={fontPixel(17)} style={styles.text}>
              {title}
            </DefaultText>
            <Words>All screenings age ranges are adjusted for prematurity if required.</Words>
            <DefaultText type={FONT_TYPE.BOLD} style={styles.text}>
              About SWYC Screening
            </DefaultText>
            {texts.map(text => (
              <Words key={text}>{text}</Words>
            ))}
          </ScrollView>
          <Touchable onPress={onClose} accessibilityLabel="OK" style={styles.button}>
            <DefaultText size={fontPixel(17)} color={Colors.okBlue}>
              OK
            </DefaultText>
          </Touchable>
        </AnimatableView>
      </View>
    </FadingLayer>
  );
}

/**
 * One body paragraph. It takes a plain string, so nested elements are rejected by the type.
 */
const Words = ({ children }: { children: string }) => (
  <DefaultText type={FONT_TYPE.REGULAR} size={fontPixel(13)} style={styles.text}>
    {children}
  </DefaultText>
);

/**
 * A ScrollView grows by default; flexGrow 0 lets the panel be as short as its words, and maxHeight
 * makes the words scroll once they would pass 90% of the backdrop.
 */
const styles = StyleSheet.create({
  backdrop: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.shadow },
  panel: { width: '80%', maxHeight: '90%', borderRadius: 20, backgroundColor: 'rgba(255, 255, 255, 0.9)' },
  scroll: { flexGrow: 0 },
  words: { gap: 12, padding: 20 },
  text: { textAlign: 'center' },
  button: {
    height: 45,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopWidth: 1,
    borderTopColor: Colors.borderColor,
  },
});
