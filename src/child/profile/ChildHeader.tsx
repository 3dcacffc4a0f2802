/*
 * Draws the top row of the profile: a back arrow, the child's name as the heading and an empty
 * view as counterweight.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ImageIconFiles } from '@/assets/Images';
import { Touchable } from '@/components/button/Touchable';
import { DefaultText } from '@/components/text/DefaultText';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

const { ARROW_BACK_WHITE: BackArrow } = ImageIconFiles;

export function ChildHeader({ childName, onPress }: { childName: string; onPress: () => void }) {
  // Added as a margin because the row has a fixed height of 56; as padding it would eat into the
  // space of the arrow and title.
  const { top } = useSafeAreaInsets();

  return (
    <View style={[styles.row, { marginTop: top }]}>
      <Touchable onPress={onPress} accessibilityLabel="Back" reach={10} style={styles.side}>
        <BackArrow width={24} height={24} />
      </Touchable>
      <DefaultText
        lines={2}
        fits
        isSensitive
        type={FONT_TYPE.BOLD}
        size={FONT_SIZE.LARGE}
        color={Colors.white}
        style={styles.title}
        accessibilityRole="header"
      >
        {childName}'s Profile
      </DefaultText>
      <View style={styles.side} />
    </View>
  );
}

/**
 * Both ends are 24 wide, so the title between them stays in the middle of the row.
 */
const styles = StyleSheet.create({
  row: { height: 56, flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16 },
  side: { width: 24 },
  title: { flex: 1, textAlign: 'center', textTransform: 'uppercase' },
});
