/*
 * Draws a research page's title in the shared style and announces it as a header to screen
 * readers.
 */
import { DefaultText } from '@/components/text/DefaultText';
import { poweredByStyles as styles } from '@/milestones/research/poweredByStyles';

export function PageTitle({ children }: { children: string }) {
  return (
    <DefaultText accessibilityRole="header" style={styles.title}>
      {children}
    </DefaultText>
  );
}
