import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/button/Touchable';
import { IconComponent } from '@/components/icon/IconComponent';
import { Colors } from '@/theme/Colors';
import { IconType } from '@/theme/StyleMetrics';

type Props = { isTicked: boolean; onChange: (isTicked: boolean) => void; label: string; children: ReactNode };

/** A square check box and the words that it stands for, which may hold links of their own. */
export function CheckRow({ isTicked, onChange, label, children }: Props) {
  return (
    <View style={styles.row}>
      <Touchable
        style={styles.area}
        onPress={() => onChange(!isTicked)}
        accessibilityRole="checkbox"
        accessibilityLabel={label}
        aria-checked={isTicked}
      >
        <View style={[styles.box, isTicked && styles.tickedBox]}>
          {isTicked && <IconComponent type={IconType.FontAwesome} name="check" size={14} color={Colors.white} />}
        </View>
      </Touchable>
      {/* The words widen the area for a thumb; to keyboards and screen readers the box is the control. */}
      <Pressable style={styles.words} accessible={false} tabIndex={-1} onPress={() => onChange(!isTicked)}>
        {children}
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', marginLeft: -11 },
  area: { width: 44, minHeight: 48, alignItems: 'center', justifyContent: 'center' },
  box: {
    width: 22,
    height: 22,
    borderRadius: 5,
    borderWidth: 2,
    borderColor: Colors.themeGreen,
    alignItems: 'center',
    justifyContent: 'center',
  },
  tickedBox: { backgroundColor: Colors.themeGreen },
  words: { flex: 1, paddingVertical: 6 },
});
