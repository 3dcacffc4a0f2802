/*
 * Shows a message in place of the activity list, with a button that opens a new journal entry
 * through the given `navigation`. It holds no state and does not check the age itself;
 * `AllDevActivities` decides when it appears.
 */
import { StyleSheet, View } from 'react-native';

import { ImageIconFiles } from '@/assets/Images';
import { navigateToJournalEntry } from '@/common/NavigationShortcuts';
import type { Navigation } from '@/common/routes';
import { Touchable } from '@/components/button/Touchable';
import { DefaultText } from '@/components/text/DefaultText';
import { FONT_SIZE } from '@/theme/StyleMetrics';

/** The child has outgrown the library; the journal goes on. */
export function ActLibraryEmptyState({ navigation }: { navigation: Navigation }) {
  return (
    <View style={styles.state}>
      <DefaultText size={FONT_SIZE.LARGE} style={styles.text}>
        Our activities are for children under 5 years 6 months. You can still keep notes on what you do together.
      </DefaultText>
      <Touchable onPress={() => navigateToJournalEntry(navigation)} accessibilityLabel="New journal entry">
        <ImageIconFiles.PLUS_CIRCLE />
      </Touchable>
    </View>
  );
}

/**
 * `flexGrow` lets the message take the free height of the page, which centres it and pushes what
 * follows to the bottom.
 */
const styles = StyleSheet.create({
  state: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 24, padding: 32 },
  text: { textAlign: 'center', lineHeight: 24 },
});
