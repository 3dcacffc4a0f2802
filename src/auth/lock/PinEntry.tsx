/*
 * Shows how much of a PIN has been typed, with an eye button that switches between dots and
 * digits. The typed string and the failure count come from the caller; only the masking and an
 * animated value live here. A changed failure count starts the shake in an effect, and the row's
 * sideways offset is read from the animated value.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';

import { PIN_LENGTH } from '@/auth/lock/usePinPad';
import { IconComponent } from '@/components/icon/IconComponent';
import { DefaultText } from '@/components/text/DefaultText';
import { hideFromRecording } from '@/platform/hideFromRecording';
import { movesNatively } from '@/platform/motion';
import { Colors } from '@/theme/Colors';
import { IconType } from '@/theme/StyleMetrics';

/**
 * Positions counted from 0. A cell is filled while its position is below the entry's length: with
 * two digits typed, cells 0 and 1 are filled, 2 and 3 are not.
 */
const cells = Array.from({ length: PIN_LENGTH }, (_, index) => index);

/** The four digits, as dots until the parent asks to see them. Each failure shakes them. */
export function PinEntry({ entry, failures }: { entry: string; failures: number }) {
  const [isMasked, setMasked] = useState(true);
  const translateX = useShake(failures);

  // The cells form one element for screen readers, which hear the count, such as "2 of 4 digits
  // entered", and not the digits, even while these are visible.
  return (
    <Animated.View style={[styles.row, { transform: [{ translateX }] }]}>
      <View
        ref={hideFromRecording}
        style={styles.cells}
        accessible
        accessibilityLabel={`${entry.length} of ${PIN_LENGTH} digits entered`}
        accessibilityLiveRegion="polite"
      >
        {cells.map(cell => (
          <View key={cell} style={styles.cell}>
            {isMasked ? (
              <View style={[styles.dot, cell < entry.length && styles.filledDot]} />
            ) : (
              <DefaultText size={24} color={cell < entry.length ? Colors.textPrimary : Colors.dateTextsGray}>
                {entry[cell] ?? '__'}
              </DefaultText>
            )}
          </View>
        ))}
      </View>
      <IconComponent
        type={IconType.FontAwesome}
        name={isMasked ? 'eye-slash' : 'eye'}
        size={22}
        color={Colors.labelGray}
        onPress={() => setMasked(!isMasked)}
        accessibilityLabel={isMasked ? 'Show PIN' : 'Hide PIN'}
      />
    </Animated.View>
  );
}

function useShake(failures: number) {
  // The initializer runs once, so the same animated value lasts as long as the component. It
  // starts at 0.5, the resting place.
  const [value] = useState(() => new Animated.Value(0.5));

  useEffect(() => {
    // A count of zero, at the start or after a reset, starts no shake.
    if (!failures) return;
    const step = (toValue: number, duration: number) =>
      Animated.timing(value, { toValue, duration, easing: Easing.out(Easing.sin), useNativeDriver: movesNatively });
    // The last step returns to 0.5, so the row ends where it began. After the wait of 100 ms the
    // moves take 100 + 50 + 50 + 50 + 100 = 350 ms.
    const shake = Animated.sequence([
      Animated.delay(100),
      step(1, 100),
      step(0, 50),
      step(1, 50),
      step(0, 50),
      step(0.5, 100),
    ]);
    shake.start();
    // Runs before the next shake and on unmount, so that an old sequence does not go on driving
    // the value.
    return () => shake.stop();
  }, [failures, value]);

  // Maps 0 to -16, 0.5 to 0 and 1 to 16, so the first step swings the row to the right.
  return value.interpolate({ inputRange: [0, 1], outputRange: [-16, 16] });
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', marginVertical: 16, gap: 16 },
  cells: { flexDirection: 'row', gap: 8 },
  cell: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
  dot: { width: 14, height: 14, borderRadius: 7, backgroundColor: Colors.dateTextsGray },
  filledDot: { backgroundColor: Colors.textPrimary },
});
