import { StyleSheet } from 'react-native';

import type { Missing } from '@/components/ageGroups/useAgeGroups';
import { LoadWaiting } from '@/components/loading/LoadWaiting';
import { DefaultText } from '@/components/text/DefaultText';
import { readingTexts } from '@/library/readingTexts';

type Props = {
  /** There are ages, but none that the child has now. */
  hasNoneOfChild: boolean;
  missing?: Missing;
  onRetry: () => void;
};

/** Stands in the place of a page until it is known for which age it is. */
export function AgesWaiting({ hasNoneOfChild, missing, onRetry }: Props) {
  const hint = hasNoneOfChild ? readingTexts.noAge : missing && !missing.failure ? readingTexts.noAges : undefined;
  if (hint) return <DefaultText style={styles.hint}>{hint}</DefaultText>;
  return <LoadWaiting what="the age groups" failure={missing?.failure} onRetry={onRetry} />;
}

const styles = StyleSheet.create({ hint: { padding: 32, textAlign: 'center', lineHeight: 20 } });
