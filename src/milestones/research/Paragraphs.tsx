/*
 * Stacks strings as separate centred texts in one block.
 */
import { View } from 'react-native';

import { DefaultText } from '@/components/text/DefaultText';
import { poweredByStyles as styles } from '@/milestones/research/poweredByStyles';

/** A paragraph in centred parts. */
export function Paragraphs({ parts }: { parts: readonly string[] }) {
  // The text itself is the key, so no two parts may be the same.
  return (
    <View style={styles.parts}>
      {parts.map(part => (
        <DefaultText key={part} style={[styles.paragraph, styles.centred]}>
          {part}
        </DefaultText>
      ))}
    </View>
  );
}
