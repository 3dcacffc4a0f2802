/*
 * Draws a round button with a back arrow that floats over the page at its upper left. It does no
 * navigation itself: the tap goes to `onPress`. One flag switches background and arrow colour
 * together, so that the arrow stays readable over a picture.
 */
import { use } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { Touchable } from '@/components/button/Touchable';
import { IconComponent } from '@/components/icon/IconComponent';
import { Colors } from '@/theme/Colors';
import { IconType } from '@/theme/StyleMetrics';

/** The way back in the page's upper corner, whatever lies under it. */
export function BackArrow({ onPress, isOverMedia = false }: { onPress: () => void; isOverMedia?: boolean }) {
  // Read from the context because `useSafeAreaInsets` throws without a provider; here a missing
  // one counts as 0. With an inset of 47, the button begins at 59.
  const top = use(SafeAreaInsetsContext)?.top ?? 0;
  return (
    <Touchable
      onPress={onPress}
      accessibilityLabel="Back"
      reach={4}
      style={[styles.round, isOverMedia && styles.overMedia, { top: top + 12 }]}
    >
      <IconComponent
        type={IconType.MaterialIcons}
        name="arrow-back"
        size={24}
        color={isOverMedia ? Colors.white : Colors.black}
      />
    </Touchable>
  );
}

/**
 * Out of the layout flow, so the page has to leave room for it.
 */
const styles = StyleSheet.create({
  round: {
    position: 'absolute',
    left: 12,
    // Above a loader, which Android tells by the elevation alone.
    zIndex: 2,
    elevation: 3,
    shadowColor: Colors.transparent,
    width: 40,
    height: 40,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.semiTransparentWhite1,
  },
  overMedia: { backgroundColor: Colors.semiTransparent },
});
