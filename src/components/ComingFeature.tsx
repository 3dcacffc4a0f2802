/*
 * Draws a scrollable page with a picture, a title, a dotted list of promises and a button that
 * leads to the milestones. All that differs between features comes in through the props, and the
 * page keeps no state.
 */
import { useNavigation } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';

import type { PictureSource } from '@/assets/picture';
import { navigateToMilestones } from '@/common/NavigationShortcuts';
import type { Navigation } from '@/common/routes';
import { DefaultText } from '@/components/DefaultText';
import { PillButtonPrimary } from '@/components/PillButtonPrimary';
import { Picture } from '@/platform/Picture';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

/**
 * Each promise is also the React key of its line, so no two of them may have the same text.
 */
type Props = { picture: PictureSource; title: string; promises: readonly string[] };

/** A tab whose feature isn't there yet: what it will do, and the way to what works today. */
export function ComingFeature({ picture, title, promises }: Props) {
  // The hook needs a navigator above this component and throws without one. The type argument only
  // informs the compiler.
  const navigation = useNavigation<Navigation>();

  return (
    <ScrollView contentContainerStyle={styles.page}>
      <Picture source={picture} resizeMode="contain" style={styles.picture} />
      <DefaultText size={FONT_SIZE.XX_LARGE} style={styles.title} accessibilityRole="header">
        {title}
      </DefaultText>
      <DefaultText type={FONT_TYPE.REGULAR} color={Colors.textCol} style={styles.title}>
        Not here yet. This is what it will do:
      </DefaultText>
      <View style={styles.promises}>
        {promises.map(promise => (
          <View key={promise} style={styles.promise}>
            <View style={styles.dot} />
            <DefaultText type={FONT_TYPE.REGULAR} style={styles.words}>
              {promise}
            </DefaultText>
          </View>
        ))}
      </View>
      <PillButtonPrimary
        text="Go to the milestones"
        bgColor={Colors.themeGreen1}
        onPress={() => navigateToMilestones(navigation)}
      />
    </ScrollView>
  );
}

/**
 * With `flexGrow` a short page fills the height and is centred, while a long one can still grow
 * past it and scroll. The dot is 6 high and starts at 7, so its middle is at 10, half of the line
 * height of 20: it stays beside the first line when a promise wraps.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, justifyContent: 'center', paddingVertical: 16, paddingHorizontal: 24, gap: 12 },
  picture: { alignSelf: 'center', width: 160, height: 130 },
  title: { textAlign: 'center' },
  promises: { gap: 10, paddingBottom: 8 },
  promise: { flexDirection: 'row', gap: 12 },
  dot: { width: 6, height: 6, borderRadius: 3, marginTop: 7, backgroundColor: Colors.themeGreen },
  words: { flex: 1, lineHeight: 20 },
});
