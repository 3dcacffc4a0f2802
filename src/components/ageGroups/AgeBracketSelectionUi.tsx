/*
 * Draws a box with the chosen age bracket and a sheet to choose another. It keeps no state: a tap
 * on the box asks the parent for `showAgeGroups` true, and closing asks for false. A failure adds
 * a notice with a retry below the options, so whatever did load can still be chosen.
 */
import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/button/Touchable';
import { ChevronIcon } from '@/components/icon/ChevronIcon';
import { DarkChevronIcon } from '@/components/icon/DarkChevronIcon';
import { LoadFailed } from '@/components/loading/LoadFailed';
import { OptionsSheet, type SheetOption } from '@/components/sheet/OptionsSheet';
import { QMActionSheet } from '@/components/sheet/QMActionSheet';
import { QMTitledActionSheet } from '@/components/sheet/QMTitledActionSheet';
import { DefaultText } from '@/components/text/DefaultText';
import type { Failure } from '@/services/outcome';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';

type Props = {
  /**
   * Drawn as it is, so spaces at its end widen the gap to the choice; they are trimmed for screen
   * readers.
   */
  label?: string;
  /** The text of the chosen entry. */
  ageGroup?: string;
  /**
   * The parent must feed back what `setShowAgeGroups` receives, or the sheet neither opens nor
   * closes.
   */
  showAgeGroups: boolean;
  setShowAgeGroups: (open: boolean) => void;
  /**
   * Runs on every render, even while the sheet is closed, so it should be cheap and change
   * nothing.
   */
  getOptions: () => readonly SheetOption[];
  look?: 'classic' | 'newer';
  /** Why there is less to choose from than there should be. */
  failure?: Failure;
  reload: () => void;
};

/** The box that shows the chosen age bracket, and the sheet with all of them. */
export function AgeBracketSelectionUi({
  label = 'Age',
  ageGroup = '',
  showAgeGroups,
  setShowAgeGroups,
  getOptions,
  look = 'classic',
  failure,
  reload,
}: Props) {
  // Sheet and arrow change together. The names are capitalised because JSX takes a lowercase one
  // for a built-in element.
  const [Sheet, Arrow] = look === 'classic' ? [QMActionSheet, ChevronIcon] : [QMTitledActionSheet, DarkChevronIcon];
  const close = () => setShowAgeGroups(false);

  // Without a choice the box stays blank to the eye but is announced as "Age: none selected".
  return (
    <>
      <Touchable
        onPress={() => setShowAgeGroups(true)}
        accessibilityLabel={`${label.trim()}: ${ageGroup || 'none selected'}`}
        aria-expanded={showAgeGroups}
        style={styles.box}
      >
        <View style={styles.texts}>
          <DefaultText type={FONT_TYPE.REGULAR} color={Colors.textCol}>
            {label}
          </DefaultText>
          <DefaultText lines={1} style={styles.choice}>
            {ageGroup}
          </DefaultText>
        </View>
        <Arrow collapsed />
      </Touchable>
      <Sheet open={showAgeGroups} onClose={close} accessibilityLabel={label.trim()}>
        <OptionsSheet options={getOptions()} onClose={close} />
        {failure && <LoadFailed what="the age groups" failure={failure} onRetry={reload} />}
      </Sheet>
    </>
  );
}

/**
 * The box asks for the full width yet may shrink, which leaves room for a neighbour in the same
 * row. The texts shrink too, so a long choice is cut before it reaches the arrow.
 */
const styles = StyleSheet.create({
  box: {
    width: '100%',
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 48,
    paddingLeft: 16,
    paddingRight: 8,
    borderRadius: 10,
    borderWidth: 1,
    borderColor: Colors.borderColor,
    backgroundColor: Colors.white,
  },
  texts: { flexDirection: 'row', alignItems: 'center', gap: 8, flexShrink: 1 },
  choice: { flexShrink: 1 },
});
