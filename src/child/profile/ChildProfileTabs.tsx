/*
 * Draws the General and Clinical tabs as one switch. The choice itself lives with the caller: a
 * press only reports true for General or false for Clinical, and the mark moves when `isFocused`
 * comes back changed.
 */
import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/button/Touchable';
import { DefaultText } from '@/components/text/DefaultText';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';

type Props = {
  /** Whether General is shown. */
  isFocused?: boolean;
  setIsFocused: (isFocused: boolean) => void;
};

/**
 * A single boolean is enough for two tabs, so exactly one is shown as selected; a third would need
 * another type.
 */
export function ChildProfileTabs({ isFocused = true, setIsFocused }: Props) {
  return (
    <View role="tablist" style={styles.tabs}>
      <Tab label="General" isShown={isFocused} onPress={() => setIsFocused(true)} />
      <Tab label="Clinical" isShown={!isFocused} onPress={() => setIsFocused(false)} />
    </View>
  );
}

/**
 * The selection is told twice, by colour and underline, and by aria-selected for screen readers.
 */
function Tab({ label, isShown, onPress }: { label: string; isShown: boolean; onPress: () => void }) {
  return (
    <Touchable onPress={onPress} accessibilityRole="tab" aria-selected={isShown} style={styles.tab}>
      <DefaultText
        type={FONT_TYPE.BOLD}
        color={isShown ? Colors.white : Colors.semiTransparentWhite1}
        style={[styles.label, isShown && styles.shownLabel]}
      >
        {label}
      </DefaultText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  tabs: { flexDirection: 'row', marginBottom: 8 },
  tab: { flex: 1, height: 48, alignItems: 'center', justifyContent: 'center' },
  label: { paddingVertical: 6, textTransform: 'uppercase' },
  shownLabel: { borderBottomWidth: 2, borderColor: Colors.white },
});
