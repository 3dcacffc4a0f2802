import { useEffect, useEffectEvent } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { PillButtonPrimary } from '@/components/button/PillButtonPrimary';
import { DefaultText } from '@/components/text/DefaultText';
import { listenToConnection } from '@/platform/connection';
import { type Failure, isLost } from '@/services/outcome';
import { Colors } from '@/theme/Colors';

type Props = {
  onRetry: () => void;
  style?: StyleProp<ViewStyle>;
  /** Such as "the journal" */
  what: string;
  /** Without it the connection is to blame. */
  failure?: Failure;
};

/** The service's own reason, where it has refused; our own mistakes are never laid on the connection. */
export const failureText = (what: string, failure?: Failure) =>
  failure && !isLost(failure) ? failure.message : `We couldn’t load ${what}. Please check your connection.`;

/** Stands in the place of what couldn't be loaded, which is asked for again as soon as the connection is back. */
export function LoadFailed({ what, failure, onRetry, style }: Props) {
  const retry = useEffectEvent(onRetry);
  useEffect(() => listenToConnection(() => retry()), []);

  return (
    <View style={[styles.notice, style]}>
      <DefaultText style={styles.text}>{failureText(what, failure)}</DefaultText>
      {!failure?.isGone && <PillButtonPrimary text="Try again" bgColor={Colors.themeGreen1} onPress={onRetry} />}
    </View>
  );
}

const styles = StyleSheet.create({
  notice: { flexGrow: 1, justifyContent: 'center', gap: 24, padding: 32 },
  text: { textAlign: 'center', lineHeight: 20 },
});
