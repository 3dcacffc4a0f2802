/*
 * Turns a string of markup into nested views and texts. The parsed tree holds blocks and lines:
 * `Block` calls itself for the blocks within it and hands each line to `Line`, which draws one
 * text with a `Run` for each stretch of equal emphasis. Text looks travel down as one merged plain
 * object, while tag styles and the link handler go along unchanged in `look`.
 */
import { StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { DefaultText } from '@/components/text/DefaultText';
import { type HtmlBlock, type HtmlLine, type HtmlRun, isBlock, parseHtml } from '@/components/text/parseHtml';
import { openUrl } from '@/services/share';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';

type Props = {
  html: string;
  /** The look of all text that no tag changes. */
  baseStyle?: TextStyle;
  /** By tag. What concerns the text also holds for everything inside. */
  tagStyles?: Readonly<Record<string, TextStyle>>;
  onLinkPress?: (address: string) => void;
};

/** Markup drawn with the app's own texts: nothing in it runs, and its links open as all links of the app do. */
export function HtmlText({ html, baseStyle, tagStyles = {}, onLinkPress = openUrl }: Props) {
  const look = { tagStyles, onLinkPress };
  return <Block block={parseHtml(html)} text={{ ...styles.text, ...baseStyle }} look={look} />;
}

type Look = Required<Pick<Props, 'tagStyles' | 'onLinkPress'>>;

function Block({ block, text, look }: { block: HtmlBlock; text: TextStyle; look: Look }) {
  // The caller's style for a tag is laid over the usual one property by property: a `p` given only
  // a colour keeps its bottom margin of 12. A tag found in neither spreads `undefined`, which adds
  // nothing.
  const own = divide({ ...usual[block.tag], ...look.tagStyles[block.tag] });
  const inherited = { ...text, ...own.text };
  const isHeading = /^h\d?$/.test(block.tag);
  // Only direct `li` parts are counted, so other parts of a list take no number: `li`, `p`, `li`
  // in an `ol` gives 1., an unmarked paragraph, then 2. The filter keeps the same objects, which
  // lets `indexOf` find a part by identity below.
  const items = block.tag === 'ul' || block.tag === 'ol' ? block.parts.filter(isItem) : [];

  return (
    <View style={own.box}>
      {block.parts.map((part, index) => {
        if (!isBlock(part)) return <Line key={index} line={part} text={inherited} isHeading={isHeading} look={look} />;
        const item = <Block key={index} block={part} text={inherited} look={look} />;
        const place = items.indexOf(part);
        if (place < 0) return item;
        return (
          <View key={index} style={styles.item}>
            <DefaultText style={inherited}>{block.tag === 'ol' ? `${place + 1}.` : '•'}</DefaultText>
            <View style={styles.itemContent}>{item}</View>
          </View>
        );
      })}
    </View>
  );
}

const isItem = (part: HtmlBlock | HtmlLine) => isBlock(part) && part.tag === 'li';

type LineProps = { line: HtmlLine; text: TextStyle; isHeading: boolean; look: Look };

function Line({ line, text, isHeading, look }: LineProps) {
  return (
    <DefaultText style={text} accessibilityRole={isHeading ? 'header' : undefined}>
      {line.runs.map((run, index) => (
        <Run key={index} run={run} text={text} look={look} />
      ))}
    </DefaultText>
  );
}

function Run({ run, text, look }: { run: HtmlRun; text: TextStyle; look: Look }) {
  const { href } = run;
  // A bare string takes its look from the text that `Line` wraps around it.
  if (!run.tags.length) return run.text;
  // Tags run from the outermost to the innermost, and later styles win, so the inner tag decides
  // where two set the same property. The box half is dropped here.
  const emphasis = run.tags.map(tag => divide({ ...usual[tag], ...look.tagStyles[tag] }).text);
  // Measured from the block's size, 14 giving 11.9, and placed last in the style list, so it also
  // overrides a font size set for `small` in `tagStyles`.
  const isSmall = run.tags.includes('small') && { fontSize: (text.fontSize ?? 14) * 0.85 };
  return (
    <DefaultText style={[text, emphasis, isSmall]} onPress={href ? () => look.onLinkPress(href) : undefined}>
      {run.text}
    </DefaultText>
  );
}

/**
 * Whatever is not listed here goes to the box and is not inherited.
 */
const TEXT_PROPERTIES = new Set([
  'color',
  'fontFamily',
  'fontSize',
  'fontStyle',
  'fontWeight',
  'letterSpacing',
  'lineHeight',
  'textAlign',
  'textDecorationLine',
  'textTransform',
]);

/** A box passes none of its text's looks on to the texts inside by itself. */
function divide(style: TextStyle): { box: ViewStyle; text: TextStyle } {
  const entries = Object.entries(style);
  return {
    box: Object.fromEntries(entries.filter(([name]) => !TEXT_PROPERTIES.has(name))),
    text: Object.fromEntries(entries.filter(([name]) => TEXT_PROPERTIES.has(name))),
  };
}

const bold: TextStyle = { fontFamily: FONT_TYPE.BOLD };
/**
 * A size of 20 gives a line height of 26.
 */
const heading = (fontSize: number): TextStyle => ({ ...bold, fontSize, lineHeight: fontSize * 1.3, marginBottom: 8 });

const usual: Readonly<Record<string, TextStyle>> = {
  h1: heading(24),
  h2: heading(20),
  h3: heading(18),
  h4: heading(16),
  h5: heading(15),
  h6: heading(14),
  p: { marginBottom: 12 },
  ul: { marginBottom: 12 },
  ol: { marginBottom: 12 },
  b: bold,
  strong: bold,
  i: { fontStyle: 'italic' },
  em: { fontStyle: 'italic' },
  u: { textDecorationLine: 'underline' },
  a: { color: Colors.themeGreen, textDecorationLine: 'underline' },
};

const styles = StyleSheet.create({
  text: { fontFamily: FONT_TYPE.REGULAR, fontSize: 14, lineHeight: 22, color: Colors.textPrimary },
  item: { flexDirection: 'row', gap: 8, marginBottom: 4 },
  itemContent: { flex: 1 },
});
