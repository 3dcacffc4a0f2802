/*
 * Draws one question with an answer that opens and closes on a press. Both texts go through the
 * same helper, which renders them either as HTML or as plain text.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/button/Touchable';
import { ChevronIcon } from '@/components/icon/ChevronIcon';
import { DefaultText } from '@/components/text/DefaultText';
import { HtmlText } from '@/components/text/HtmlText';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

type Props = { question: string; answer: string };

/** A question that unfolds its answer. Both are markup if the question is. */
export function FAQItem({ question, answer }: Props) {
  const [isOpen, setOpen] = useState(false);
  // Looks for the exact tag without attributes. A question lacking it makes the answer plain as
  // well, so tags in that answer would appear as text.
  const isMarkup = question.includes('<p>');
  // The same look is passed on either path, as the base style of the markup or as the style of the
  // plain text.
  const draw = (text: string, style: typeof looks.question | typeof looks.answer) =>
    isMarkup ? <HtmlText html={text} baseStyle={style} /> : <DefaultText style={style}>{text}</DefaultText>;

  // The answer is mounted only while open, so markup in a closed one is not rendered.
  return (
    <View style={[styles.item, isOpen && styles.open]}>
      <Touchable onPress={() => setOpen(!isOpen)} aria-expanded={isOpen} style={styles.row}>
        <View style={styles.question}>{draw(question, looks.question)}</View>
        <ChevronIcon collapsed={!isOpen} />
      </Touchable>
      {isOpen && <View style={styles.answer}>{draw(answer, looks.answer)}</View>}
    </View>
  );
}

const looks = {
  question: { fontFamily: FONT_TYPE.BOLD, fontSize: FONT_SIZE.LARGE, lineHeight: 22, color: Colors.textPrimary },
  answer: { fontFamily: FONT_TYPE.REGULAR, fontSize: FONT_SIZE.REGULAR, lineHeight: 21, color: Colors.textCol },
} as const;

/**
 * The question takes the free width, which keeps the chevron at the edge.
 */
const styles = StyleSheet.create({
  item: {
    paddingHorizontal: 16,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Colors.borderColor,
  },
  open: { backgroundColor: Colors.timelinePostBg },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 56, paddingVertical: 12 },
  question: { flex: 1 },
  answer: { paddingBottom: 16 },
});
