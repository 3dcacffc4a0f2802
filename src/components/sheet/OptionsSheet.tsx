/*
 * Draws a scrollable list of choices, one pressable row each, with an optional picture before the
 * title. A press goes through `choose`, which settles whether the sheet closes and whether the
 * option's action runs before or after that. `OptionIcon` picks a row's picture from the option's
 * own fields and the list-wide `isSVG`. No state is kept here: closing is left to the owner
 * through `onClose`.
 */
import type { ComponentProps } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import type { Drawing } from '@/assets/drawing';
import { Touchable } from '@/components/button/Touchable';
import { DefaultText } from '@/components/text/DefaultText';
import { whenNoneLeaves } from '@/platform/layerTurns';
import { Picture } from '@/platform/Picture';
import { isIos } from '@/platform/system';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

type PictureSource = ComponentProps<typeof Picture>['source'];

export type SheetOption = {
  title: string;
  onPress?: () => void;
  /** The classic look: a picture in grey. */
  bgImg?: PictureSource;
  /** The newer look: a picture in green or, with `isSVG`, a drawing. */
  Icon?: PictureSource | Drawing;
  disable?: boolean;
};

type Props = {
  options?: readonly SheetOption[];
  onClose?: () => void;
  /** "CareGivers": a choice leaves the sheet open. */
  screenName?: string;
  isSVG?: boolean;
};

/** The list of choices inside a bottom sheet. */
export function OptionsSheet({ options = [], onClose, screenName, isSVG = false }: Props) {
  const choose = ({ onPress }: SheetOption) => {
    if (screenName === 'CareGivers') return onPress?.();
    if (isIos) {
      // Whatever the choice opens there, a share sheet or a picker, would go away together with this sheet.
      onClose?.();
      // Asked for after `onClose`, so that the action waits for the closing sheet instead of
      // opening beside it.
      whenNoneLeaves(() => onPress?.());
    } else {
      // Here the action runs within the press itself. Should it throw, `onClose` isn't reached and
      // the sheet stays open.
      onPress?.();
      onClose?.();
    }
  };

  return (
    <ScrollView nestedScrollEnabled contentContainerStyle={styles.list}>
      {options.map((option, index) => {
        // A row with exactly this title is grey yet can still be pressed, as only `disable` blocks
        // the press.
        const isGrey = option.disable || option.title === 'Well-Child Visit';
        return (
          <Touchable
            key={index}
            disabled={option.disable}
            onPress={() => choose(option)}
            accessibilityLabel={option.title}
            style={[styles.row, index > 0 && styles.line]}
          >
            <OptionIcon option={option} isSVG={isSVG} />
            <DefaultText
              type={FONT_TYPE.MEDIUM}
              size={FONT_SIZE.LARGE}
              color={isGrey ? Colors.textSecondary : Colors.textPrimary}
              style={styles.title}
            >
              {option.title}
            </DefaultText>
          </Touchable>
        );
      })}
    </ScrollView>
  );
}

function OptionIcon({ option: { bgImg, Icon }, isSVG }: { option: SheetOption; isSVG: boolean }) {
  // `bgImg` wins when both pictures are set, and is grey whatever the state of the row.
  if (bgImg)
    return <Picture source={bgImg} resizeMode="contain" tintColor={Colors.textSecondary} style={styles.grey} />;
  if (!Icon) return null;
  if (isSVG) {
    // `isSVG` holds for the whole list, so with it every `Icon` must be a drawing. The casts here
    // and below keep the compiler from checking that.
    const Drawn = Icon as Drawing;
    return <Drawn width={32} height={32} />;
  }
  return (
    <Picture source={Icon as PictureSource} resizeMode="contain" tintColor={Colors.themeGreen} style={styles.green} />
  );
}

const styles = StyleSheet.create({
  list: { paddingBottom: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, minHeight: 56, paddingVertical: 10 },
  line: { borderTopWidth: 1, borderTopColor: Colors.borderColor3 },
  title: { flexShrink: 1 },
  grey: { width: 35, height: 35 },
  green: { width: 32, height: 32 },
});
