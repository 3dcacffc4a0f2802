/*
 * Shows a picture, a title and the first part of a description, and opens the whole text in a
 * sheet when that part is pressed. The press and the sheet's `onClose` set the same local state,
 * so each card opens only its own sheet.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { QMActionSheet } from '@/components/sheet/QMActionSheet';
import { DefaultText } from '@/components/text/DefaultText';
import { Picture } from '@/platform/Picture';
import { ReadMoreFullText } from '@/reports/about/ReadMoreFullText';
import type { ActionCard } from '@/reports/about/sections';
import { swycDetailsStyle } from '@/reports/about/swycDetailsStyle';
import { Colors } from '@/theme/Colors';

/**
 * Counted in characters, so the cut can fall inside a word, and a paragraph break counts as two.
 * The first paragraph of the SWYC card "Contact physician" has 99 characters: the preview runs
 * over the break and ends 19 characters into the second paragraph. A shorter description is kept
 * whole, still followed by the dots and "Read more".
 */
const SHOWN = 120;

/** One way to go on, with the start of its text. */
export function TakeActionsCards({ details: { title, description, imgUrl } }: { details: ActionCard }) {
  // The sheet stays in the tree and follows this value; it closes only because `onClose` sets it
  // back to false.
  const [isOpen, setOpen] = useState(false);

  return (
    <View style={[swycDetailsStyle.spacingStyles, styles.card]}>
      <Picture source={imgUrl} resizeMode="contain" style={swycDetailsStyle.otherDetailsImg} />
      <View style={styles.words}>
        <DefaultText style={swycDetailsStyle.boldText}>{title}</DefaultText>
        <DefaultText style={swycDetailsStyle.regularText} accessibilityRole="button" onPress={() => setOpen(true)}>
          {`${description.slice(0, SHOWN)}... `}
          <DefaultText color={Colors.themeGreen}>Read more</DefaultText>
        </DefaultText>
      </View>
      <QMActionSheet open={isOpen} onClose={() => setOpen(false)} accessibilityLabel={title}>
        <ReadMoreFullText title={title} description={description} />
      </QMActionSheet>
    </View>
  );
}

/**
 * `flex: 1` gives the words the width that the picture leaves, so that long titles and previews
 * wrap within the card.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', gap: 16 },
  words: { flex: 1, gap: 10 },
});
