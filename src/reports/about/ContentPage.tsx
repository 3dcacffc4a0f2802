/*
 * Turns a list of sections into one scrolling page. `ContentPage` gives each section, in the order
 * of the list, to `Block`, which picks the elements by the section's tag; the disclaimer follows
 * the last of them. Texts with an address go to `openUrl` when pressed, while question boxes and
 * action cards keep their own open state. The button to the top lies outside the scrolled content
 * and reaches the scroll view through a ref.
 */
import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { swycScientificImg } from '@/assets/Images';
import { ImageIcon } from '@/components/icon/ImageIcon';
import { ResultMark } from '@/components/screening/ResultMark';
import { DefaultText } from '@/components/text/DefaultText';
import { Disclaimer } from '@/components/text/Disclaimer';
import { Picture } from '@/platform/Picture';
import type { Section } from '@/reports/about/sections';
import { swycDetailsStyle as looks } from '@/reports/about/swycDetailsStyle';
import { TakeActionsCards } from '@/reports/about/TakeActionsCards';
import { QuestionBoxItem } from '@/reports/pieces/QuestionBoxItem';
import { openUrl } from '@/services/share';
import { Colors } from '@/theme/Colors';

/**
 * In a style array the later entry wins. The references rely on this: they spread `paragraph` and
 * add `link` at the end, so the green of the link replaces the text colour set by `regularText`.
 */
const paragraph = [looks.regularText, looks.spacingStyles];
const heading = [looks.boldText, looks.spacingStyles];

/** A long page to read, with the way back to its top. */
export function ContentPage({ sections, questionColor }: { sections: readonly Section[]; questionColor?: string }) {
  // Null until the scroll view is mounted, hence the optional call in the button's handler.
  const page = useRef<ScrollView>(null);

  // Sections have no id, so their index is the key. A question box or card keeps its open state by
  // that position, which fits a list whose order stays the same while the page is shown. The
  // button comes after the scroll view so that it is drawn on top of it.
  return (
    <View style={styles.page}>
      <ScrollView ref={page}>
        {sections.map((section, index) => (
          <Block key={index} section={section} questionColor={questionColor} />
        ))}
        <View style={styles.disclaimer}>
          <Disclaimer />
        </View>
      </ScrollView>
      <View style={styles.toTop}>
        <ImageIcon
          source={swycScientificImg.SCROLL_TOP_IMG}
          size={40}
          accessibilityLabel="To the top"
          onPress={() => page.current?.scrollTo({ y: 0, animated: true })}
        />
      </View>
    </View>
  );
}

function Block({ section, questionColor }: { section: Section; questionColor?: string }) {
  // The tag narrows the union, which gives each case its own fields. There is no default, so a
  // kind that is added to `Section` is drawn only once it has a case here.
  switch (section.section) {
    // The words "The " and the space after the name are supplied here, so `normalText` has to
    // carry on the sentence: "SWYC" with "is a first step…" reads "The SWYC is a first step…".
    case 'splText':
      return (
        <DefaultText style={heading}>
          {'The '}
          <DefaultText style={[looks.boldText, styles.name]}>{section.splText}</DefaultText>
          {` ${section.normalText}`}
        </DefaultText>
      );
    // The empty lines within a content are line breaks in the string, which the text element shows
    // as they are; one section can thus hold several paragraphs.
    case 'normalText':
      return <DefaultText style={paragraph}>{section.content}</DefaultText>;
    case 'boldText':
      return (
        <DefaultText style={heading} accessibilityRole="header">
          {section.content}
        </DefaultText>
      );
    // `aspectRatio` is width by height, whereas `ratio` is height by width, hence the inversion.
    // With 0.85 the aspect ratio is about 1.18, so a picture 400 wide becomes 340 high. The ratio
    // must be greater than zero.
    case 'image':
      return (
        <Picture
          source={section.img}
          resizeMode="contain"
          style={[styles.picture, { aspectRatio: 1 / section.ratio }]}
        />
      );
    // The number follows the content without a space, as in "…seen in babies.[1]". It is printed
    // as given and not checked against the list of references.
    case 'linkedText':
      return (
        <DefaultText style={paragraph}>
          {section.content}
          <Link text={`[${section.linkNum}]`} address={section.link} />
        </DefaultText>
      );
    // The title is the key, so the titles within one section have to differ.
    case 'questionBox':
      return (
        <View style={[looks.spacingStyles, styles.boxes]}>
          {section.data.map(question => (
            <QuestionBoxItem key={question.title} questionData={question} titleColor={questionColor} />
          ))}
        </View>
      );
    // The mark depends on `isLowRisk` alone, but for the colour of the title `isPlain` goes first.
    // A result with `isLowRisk: false` is flagged and has a red title; with `isPlain: true` added
    // it is still flagged, but the title takes the primary text colour. `resTitle` is the key and
    // must be unique within the section.
    case 'interPreting':
      return section.data.map(({ resTitle, resultInfo, isLowRisk, isPlain }) => (
        <View key={resTitle}>
          <View style={[looks.alignRow, looks.spacingStyles]}>
            <ResultMark isFlagged={!isLowRisk} size={20} />
            <DefaultText
              color={isPlain ? Colors.textPrimary : isLowRisk ? Colors.themeGreen : Colors.themeRed}
              style={looks.resultText}
            >
              {resTitle}
            </DefaultText>
          </View>
          <DefaultText style={paragraph}>{resultInfo}</DefaultText>
        </View>
      ));
    // Nothing is put between `bold` and `content`, so the content brings its own leading space.
    // The space before the link, on the other hand, is added here, and `more.text` should not end
    // with one.
    case 'tip':
      return (
        <View style={styles.tip}>
          <DefaultText style={paragraph}>
            <DefaultText style={looks.boldText}>{section.bold}</DefaultText>
            {section.content}
          </DefaultText>
          <DefaultText style={paragraph}>
            {`${section.more.text} `}
            <Link text={section.more.label} address={section.more.link} />
          </DefaultText>
        </View>
      );
    case 'readMore':
      return section.data.map(card => <TakeActionsCards key={card.title} details={card} />);
    // The whole line of a reference can be pressed, not just its number. `void` marks the promise
    // of `openUrl` as one that is not waited for.
    case 'reference':
      return section.data.map(({ reference, linkUrl }) => (
        <DefaultText key={reference} style={[...paragraph, looks.link]} onPress={() => void openUrl(linkUrl)}>
          {reference}
        </DefaultText>
      ));
  }
}

/**
 * A text nested in another text flows on in the same line, and only its own words react to the
 * press.
 */
const Link = ({ text, address }: { text: string; address: string }) => (
  <DefaultText style={looks.link} onPress={() => void openUrl(address)}>
    {text}
  </DefaultText>
);

/**
 * `toTop` is positioned against `page`, which takes up the available height, so the button stays
 * in its corner while the sections scroll beneath it.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  name: { color: Colors.themeGreen },
  picture: { width: '100%' },
  boxes: { gap: 12 },
  tip: { paddingVertical: 20, backgroundColor: Colors.tipContainerBG },
  disclaimer: { paddingBottom: 40 },
  toTop: { position: 'absolute', right: 25, bottom: 10 },
});
