/*
 * Shows a loader until the list arrives, and a notice with a retry button once loading has failed
 * or has taken 8 seconds. The parent decides about failure, while lateness is kept here.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { DefaultText } from '@/components/DefaultText';
import { PillButtonPrimary } from '@/components/PillButtonPrimary';
import { ProgressLoader } from '@/components/ProgressLoader';
import { milestoneTexts } from '@/milestones/milestoneTexts';
import { Colors } from '@/theme/Colors';

/** After this, waiting looks like a dead end. */
const PATIENCE = 8000;

type Props = { hasFailed: boolean; onRetry: () => void };

/** Stands in for the list until it is there. */
export function ChecklistWaiting({ hasFailed, onRetry }: Props) {
  const [isLate, setLate] = useState(false);
  // Once late, no timer runs. A retry sets `isLate` back to false, which runs this again and
  // grants another 8 seconds; the cleanup stops a timer that is still pending when the component
  // goes.
  useEffect(() => {
    if (isLate) return undefined;
    const timer = setTimeout(() => setLate(true), PATIENCE);
    return () => clearTimeout(timer);
  }, [isLate]);
  const retry = () => {
    setLate(false);
    onRetry();
  };

  if (!hasFailed && !isLate) return <ProgressLoader />;
  return (
    <View style={styles.notice}>
      <DefaultText style={styles.text}>{milestoneTexts.notLoaded}</DefaultText>
      <PillButtonPrimary text={milestoneTexts.retry} bgColor={Colors.themeGreen1} onPress={retry} />
    </View>
  );
}

const styles = StyleSheet.create({
  notice: { flex: 1, justifyContent: 'center', gap: 24, padding: 32 },
  text: { textAlign: 'center', lineHeight: 20 },
});
