/*
 * Shows a favorite activity as a card that can be folded to its title, with bookmark, share and
 * "Tried It" controls. One hook holds the bookmark and the try, and the card adds only what
 * concerns the display: folded, sheet open, hearts playing. "Read more" opens a sheet on the same
 * activity, which uses that hook too.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ImagesFile } from '@/assets/Images';
import { Enums } from '@/common/Enums';
import { getTabColor } from '@/common/getTabColor';
import { Animations } from '@/components/animation/Animations';
import { LottieAnimation } from '@/components/animation/LottieAnimation';
import { Touchable } from '@/components/button/Touchable';
import { ChevronIcon } from '@/components/icon/ChevronIcon';
import { DefaultText } from '@/components/text/DefaultText';
import { FoldedText } from '@/components/text/FoldedText';
import { ActivitySheet } from '@/library/cards/ActivitySheet';
import { type CardActivity, contextOf, wasTried } from '@/library/cards/cardActivity';
import { ClickableIcons } from '@/library/cards/ClickableIcons';
import { FreqAndDurComponent } from '@/library/cards/FreqAndDurComponent';
import { shareContent } from '@/library/cards/shareContent';
import { useCardActivity } from '@/library/cards/useCardActivity';
import { Picture } from '@/platform/Picture';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { widthPixel } from '@/theme/normalize';

type Props = {
  /**
   * Also handed whole to the sheet, the share text and the hook, so all of them describe the same
   * record.
   */
  item: CardActivity;
  /** The label of the age bracket */
  ageGroup: string;
  /**
   * Given both to the card's own hook and to the sheet, so the favorites hear of a bookmark
   * changed in either place.
   */
  removeFromFav?: (id: string) => void;
};

/** An activity of the favorites. One that has been tried is folded to its title. */
export function ActivityCard({ item, ageGroup, removeFromFav }: Props) {
  // Read once, when the card first appears. A try made on the open card therefore doesn't fold it
  // under the parent's finger; it folds when the parent presses the chevron.
  const [isFolded, setFolded] = useState(wasTried(item));
  const [isOpen, setOpen] = useState(false);
  const [isCelebrating, setCelebrating] = useState(false);
  const { isFavourite, addToFavourite, isTried, onMarkAsDone } = useCardActivity(item, { removeFromFav });
  // The colors follow the category's label, not its number. A missing or unknown category passes
  // an empty label.
  const { labelColor, bgColor, selectedBgCol } = getTabColor(
    Enums.ActivitiesCategory.CHOICES[item.category ?? ''] ?? '',
  );

  // The hearts start with the press and don't wait for the service to answer. They are taken away
  // again when the animation has finished.
  const tryIt = () => {
    setCelebrating(true);
    onMarkAsDone();
  };

  // This early return has to stay below every hook call, since React needs the same hooks in the
  // same order whether the card is folded or open.
  if (isFolded) {
    return (
      <Touchable
        onPress={() => setFolded(false)}
        aria-expanded={false}
        accessibilityLabel={item.title ?? ''}
        style={[styles.card, styles.row, { backgroundColor: wasTried(item) ? selectedBgCol : bgColor }]}
      >
        <Picture source={ImagesFile.Milestone.CHECK_CIRCLE} tintColor={labelColor} style={styles.check} />
        <DefaultText lines={1} style={styles.fills}>
          {item.title}
        </DefaultText>
        <ChevronIcon collapsed color={Colors.textCol} />
      </Touchable>
    );
  }
  // The chevron that folds the card appears only once the activity counts as tried, so an untried
  // one stays open with its button in view. The same flag turns the button into "Completed!",
  // while the hearts have their own state and can play on beside that text.
  return (
    <View style={[styles.card, { backgroundColor: bgColor }]}>
      <View style={styles.row}>
        <DefaultText style={styles.fills} accessibilityRole="header">
          {item.title} <DefaultText color={Colors.textCol}>| </DefaultText>
          <DefaultText color={Colors.textSecondary}>{item.proe}</DefaultText>
        </DefaultText>
        {isTried && (
          <Touchable onPress={() => setFolded(true)} accessibilityLabel="Fold" reach={13}>
            <ChevronIcon color={Colors.textCol} />
          </Touchable>
        )}
      </View>
      <FreqAndDurComponent frequencyVal={item.frequency} durationVal={item.duration} />
      <FoldedText
        text={`${contextOf(item)}\n${item.description ?? ''}`}
        style={styles.text}
        onReadMore={() => setOpen(true)}
      />
      <View style={[styles.row, styles.foot]}>
        <ClickableIcons
          isFavourite={isFavourite}
          addToFavourite={addToFavourite}
          shareContent={shareContent(true, item)}
        />
        <View>
          {isTried ? (
            <DefaultText type={FONT_TYPE.BOLD} color={Colors.themeGreen}>
              Completed!
            </DefaultText>
          ) : (
            <Touchable onPress={tryIt} reach={6} style={styles.pill}>
              <DefaultText type={FONT_TYPE.BOLD} color={Colors.white}>
                Tried It
              </DefaultText>
            </Touchable>
          )}
          {isCelebrating && (
            <LottieAnimation source={Animations.HEARTS} onFinishPlaying={() => setCelebrating(false)} />
          )}
        </View>
      </View>
      <ActivitySheet
        activity={item}
        ageGroup={ageGroup}
        open={isOpen}
        onClose={() => setOpen(false)}
        removeFromFav={removeFromFav}
      />
    </View>
  );
}

/**
 * Worked out once when the module loads and used for both width and height, which keeps the check
 * mark square.
 */
const checkSize = widthPixel(20);

/**
 * The title takes the free width of its row and pushes the chevron to the edge. The foot has a
 * minimum height, so the row doesn't shrink below 36 when the padded button gives way to plain
 * text.
 */
const styles = StyleSheet.create({
  card: { gap: 10, marginBottom: 14, padding: 12, borderRadius: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  fills: { flex: 1 },
  foot: { justifyContent: 'space-between', minHeight: 36 },
  check: { width: checkSize, height: checkSize },
  text: { lineHeight: 20 },
  pill: { paddingVertical: 8, paddingHorizontal: 16, borderRadius: 20, backgroundColor: Colors.themeGreen },
});
