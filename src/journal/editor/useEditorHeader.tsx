/*
 * Hands the screen's navigation header its left part through setOptions, in an effect that runs
 * again only when the navigation object or the word changes. The callback isn't among those
 * triggers: it is read from `latest` at the moment of the press, so a caller may pass a new
 * function on each render without the header being set again.
 */
import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { StyleSheet } from 'react-native';

import { ImageIconFiles } from '@/assets/Images';
import type { Navigation } from '@/common/routes';
import { useLatest } from '@/common/useLatest';
import { Touchable } from '@/components/button/Touchable';
import type { HeaderOptions } from '@/components/navigation/StackHeader';
import { DefaultText } from '@/components/text/DefaultText';
import { Picture } from '@/platform/Picture';
import { Colors } from '@/theme/Colors';

/** The way back at the left of the header; with a word beside the arrow, where there is room for it. */
export function useEditorHeader(goBack: () => void, word?: string) {
  const navigation = useNavigation<Navigation>();
  const latest = useLatest(goBack);

  // A layout effect runs before the screen is painted, so the header isn't seen first with its
  // former left side.
  useLayoutEffect(() => {
    const headerLeft = () => (
      <Touchable onPress={() => latest.current()} accessibilityLabel="Back" reach={12} style={styles.back}>
        <Picture source={ImageIconFiles.BACK_BUTTON_ROUND} tintColor={Colors.themeGreen} style={styles.arrow} />
        {word && <DefaultText color={Colors.themeGreen}>{word}</DefaultText>}
      </Touchable>
    );
    const options: HeaderOptions = { headerLeft };
    navigation.setOptions(options);
  }, [navigation, word]);
}

const styles = StyleSheet.create({
  back: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  arrow: { width: 20, height: 20 },
});
