import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { Navigation } from '@/common/routes';
import { CIRCLE_SIZE } from '@/home/header/HeaderCircle';
import { LeftHeader, MiddleHeader, RightHeader } from '@/home/header/HomeHeaders';
import { useSelectedChild } from '@/store/useSelectedChild';
import { responsiveFontSize } from '@/theme/responsive';

const HEIGHT = responsiveFontSize(100);
const ROW_HEIGHT = 52;

type Props = {
  isDark?: boolean;
  backgroundColor?: string;
  /** It may still be moved: there is nothing to tap yet. */
  isAwaited?: boolean;
};

/** The top bar, as the header of the tabs and over the upper edge of the home. */
export function TopHeader({ isDark = true, backgroundColor, isAwaited = false }: Props) {
  const { top } = useSafeAreaInsets();
  const navigation = useNavigation<Navigation>();
  const child = useSelectedChild();
  const bar = [styles.bar, { height: Math.max(HEIGHT, top + ROW_HEIGHT), paddingTop: top, backgroundColor }];

  if (isAwaited) return <View style={bar} />;
  return (
    <View style={bar}>
      <View style={styles.side}>
        {child && <LeftHeader currentChild={child} isDark={isDark} navigation={navigation} />}
      </View>
      <View style={styles.middle}>
        <MiddleHeader isDark={isDark} />
      </View>
      <View style={[styles.side, styles.right]}>
        <RightHeader isDark={isDark} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16 },
  // Equal sides keep the name in the middle.
  side: { width: 2 * CIRCLE_SIZE + 8 },
  right: { alignItems: 'flex-end' },
  middle: { flex: 1, alignItems: 'center', paddingHorizontal: 8 },
});
