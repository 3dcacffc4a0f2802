import { type ReactNode, useState } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';

import { useLate } from '@/common/useLate';
import { LoadFailed } from '@/components/loading/LoadFailed';
import type { Failure } from '@/services/outcome';
import { useStoreState } from '@/store/hooks';
import { Colors } from '@/theme/Colors';

/** After this, waiting looks like a dead end. */
const PATIENCE = 8000;

type Props = {
  /** Such as "the journal" */
  what: string;
  /** Why it hasn't come. */
  failure?: Failure;
  onRetry: () => void;
  /** What is shown meanwhile in place of the spinner. */
  children?: ReactNode;
};

/** Stands in the place of what isn't there yet. An answer that comes late after all still counts. */
export function LoadWaiting({ what, failure, onRetry, children }: Props) {
  // The cover over the screen has a spinner of its own.
  const isCovered = useStoreState(state => state.showProgressLoader);
  const [attempt, setAttempt] = useState(0);
  const isLate = useLate(PATIENCE, attempt);

  const retry = () => {
    setAttempt(attempt + 1);
    onRetry();
  };
  if (failure || isLate) return <LoadFailed what={what} failure={failure} onRetry={retry} />;
  if (children) return children;
  if (isCovered) return null;
  return (
    <ActivityIndicator size="large" color={Colors.themeGreen} accessibilityLabel="Loading" style={styles.spinner} />
  );
}

const styles = StyleSheet.create({ spinner: { flexGrow: 1, margin: 64 } });
