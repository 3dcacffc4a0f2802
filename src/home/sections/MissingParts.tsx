/*
 * Floats a strip over the foot of the page that gives the reasons for failed loads and a button to
 * ask again. While a failure counts as lost, it also listens to the connection and passes
 * askForLost as the callback.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/button/Touchable';
import { DefaultText } from '@/components/text/DefaultText';
import { listenToConnection } from '@/platform/connection';
import { isLost } from '@/services/outcome';
import { askAgain, askForLost, useFailedLoads } from '@/store/useHomeLoad';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';

const LOST = 'Some of this page couldn’t be loaded. Please check your connection.';

/** Within the thumb's reach, over a page that is otherwise as usable as it can be. */
export function MissingParts() {
  const failed = useFailedLoads();
  const hasLost = failed.some(({ failure }) => isLost(failure));
  // Depends on the boolean, so a new list of failures doesn't subscribe afresh. It runs even when
  // the strip stays hidden.
  useEffect(() => (hasLost ? listenToConnection(askForLost) : undefined), [hasLost]);

  // Equal reasons are merged when drawn: two lost loads and one other message make two lines.
  const reasons = failed
    .filter(({ isMissing }) => isMissing)
    .map(({ failure }) => (isLost(failure) ? LOST : failure.message));
  if (reasons.length === 0) return null;

  return (
    <View style={styles.strip} accessibilityLiveRegion="polite">
      <DefaultText type={FONT_TYPE.REGULAR} color={Colors.white} style={styles.text}>
        {[...new Set(reasons)].join('\n')}
      </DefaultText>
      <Touchable onPress={askAgain} reach={12} accessibilityLabel="Try again">
        <DefaultText color={Colors.white}>Try again</DefaultText>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: {
    position: 'absolute',
    left: 12,
    right: 12,
    bottom: 12,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    padding: 16,
    borderRadius: 12,
    backgroundColor: Colors.charcoalGray,
  },
  text: { flex: 1, lineHeight: 19 },
});
