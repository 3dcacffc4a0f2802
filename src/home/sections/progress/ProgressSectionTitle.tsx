/*
 * Shows a heading on one line, with an info button beside it when the caller asks for one. A press
 * on the button goes straight to the caller's handler, and its spoken label is built from the
 * title.
 */
import { StyleSheet, View } from 'react-native';

import { ImageIconFiles } from '@/assets/Images';
import { fingerReach, Touchable } from '@/components/button/Touchable';
import { DefaultText } from '@/components/text/DefaultText';
import { FONT_SIZE } from '@/theme/StyleMetrics';

type Props = { sectionTitle?: string; showInfoIcon?: boolean; onShowSecInfo?: () => void };

/** The title of a block within the progress section. */
export function ProgressSectionTitle({ sectionTitle = '', showInfoIcon = false, onShowSecInfo }: Props) {
  return (
    <View style={styles.row}>
      <DefaultText lines={1} size={FONT_SIZE.LARGE} accessibilityRole="header" style={styles.title}>
        {sectionTitle}
      </DefaultText>
      {showInfoIcon && (
        <Touchable
          onPress={onShowSecInfo}
          accessibilityLabel={`About: ${sectionTitle}`}
          reach={fingerReach(FONT_SIZE.REGULAR)}
        >
          <ImageIconFiles.INFO_ICON_BLACK width={FONT_SIZE.REGULAR} height={FONT_SIZE.REGULAR} />
        </Touchable>
      )}
    </View>
  );
}

/**
 * flexShrink lets a long title give way, so the info icon keeps its room in the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { flexShrink: 1 },
});
