/*
 * Gives the past screenings of the hub a common card: title and date, a verdict, who captured it,
 * and a row of links. The callers work out the verdict and the links from their own kind of
 * screening, and nothing is fetched or decided about risk here. The verdict is drawn by a
 * component of its own, which is exported for use outside the card.
 */
import dayjs from 'dayjs';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { fullName } from '@/common/utils/childNames';
import { Touchable } from '@/components/button/Touchable';
import { ClinicalStyles } from '@/components/screening/ClinicalStyles';
import { ResultMark } from '@/components/screening/ResultMark';
import { DefaultText } from '@/components/text/DefaultText';
import type { PastScreening } from '@/screening/hub/useScreenings';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

export type Verdict = {
  text: string;
  /** Unknown without scores */
  isWell?: boolean;
  /** That of the mark unless it is given */
  textColor?: string;
};
/**
 * The text also serves as the React key, so two links on one card must not read the same.
 */
type Link = { text: string; onPress: () => void };
type Props = {
  assessment: Pick<PastScreening, 'createdAt' | 'villager'>;
  title: string;
  verdict: Verdict;
  /**
   * Without it the verdict is disabled and announced as text. With it, it is announced as a link.
   */
  onPressVerdict?: () => void;
  links: readonly Link[];
};

/** One past screening. */
export function ResultCard({ assessment: { createdAt, villager }, title, verdict, onPressVerdict, links }: Props) {
  // May be missing at either step. The card then says Not Available, as it does when the full name
  // comes out empty.
  const user = villager?.user;

  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <DefaultText lines={1} size={FONT_SIZE.LARGE} style={styles.words}>
          {title}
        </DefaultText>
        <DefaultText type={FONT_TYPE.REGULAR}>{createdAt && dayjs(createdAt).format('DD MMM YYYY')}</DefaultText>
      </View>
      <Row label="Result">
        <Touchable
          disabled={!onPressVerdict}
          onPress={onPressVerdict}
          accessibilityRole={onPressVerdict ? 'link' : 'text'}
          reach={12}
          style={styles.verdict}
        >
          <VerdictText {...verdict} />
        </Touchable>
      </Row>
      <Row label="Captured by">
        <DefaultText lines={2} isSensitive style={styles.words}>
          {(user && fullName(user)) || 'Not Available'}
        </DefaultText>
      </Row>
      <View style={styles.line} />
      <View style={[styles.links, links.length > 1 && styles.apart]}>
        {links.map(({ text, onPress }) => (
          <DefaultText key={text} color={Colors.themeGreen} style={styles.link} onPress={onPress}>
            {text}
          </DefaultText>
        ))}
      </View>
    </View>
  );
}

/**
 * The label on the left and its content on the right, in the same wrapping row style as the title
 * line.
 */
function Row({ label, children }: { label: string; children: ReactNode }) {
  return (
    <View style={styles.row}>
      <DefaultText type={FONT_TYPE.REGULAR} color={Colors.textCol}>
        {label}
      </DefaultText>
      {children}
    </View>
  );
}

/**
 * Returns the mark and the text side by side without a container, so the parent has to lay them
 * out in a row, as the verdict style does.
 */
export function VerdictText({ text, isWell, textColor }: Verdict) {
  // Compared with undefined and not by truthiness, because false is a real result that needs its
  // mark.
  if (isWell === undefined) return <DefaultText>{text}</DefaultText>;
  // A given textColor replaces this for the words only. A low autism risk thus has its text in the
  // primary colour, while the mark still follows isWell.
  const color = isWell ? Colors.themeGreen : Colors.themeRed;
  return (
    <>
      <ResultMark isFlagged={!isWell} size={20} />
      <DefaultText lines={1} color={textColor ?? color} style={styles.words}>
        {text}
      </DefaultText>
    </>
  );
}

/**
 * The card's bottom padding is just 4 because each link brings 14 of its own, which leaves 18
 * below the words and a taller area to press. A single link is centred, and two or more are spread
 * to the sides. The shared row style is flattened first, so that it can be spread as a plain
 * object.
 */
const styles = StyleSheet.create({
  card: {
    gap: 12,
    padding: 16,
    paddingBottom: 4,
    borderWidth: 1,
    borderColor: Colors.borderColor,
    borderRadius: 8,
  },
  /** With large text the right side goes below, before anything is cut. */
  row: { ...StyleSheet.flatten(ClinicalStyles.flexRow), flexWrap: 'wrap', rowGap: 4 },
  words: { flexShrink: 1 },
  verdict: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 6 },
  line: { height: 1, backgroundColor: Colors.borderColor },
  links: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
  apart: { justifyContent: 'space-between' },
  link: { paddingVertical: 14 },
});
