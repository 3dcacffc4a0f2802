/*
 * Tells when the next autism screening opens, worked out from the missed one. Callers may pass
 * whatever the latest is, or nothing, since the checks are made here.
 */
import { StyleSheet } from 'react-native';

import { nextWindow } from '@/classic/screenings/nextWindow';
import { isMissed, type Screening } from '@/classic/screenings/useChildScreenings';
import { DefaultText } from '@/components/text/DefaultText';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

/** When the autism screening can be taken next, for whoever has missed the last one. */
export function NextScreeningRange({ latest }: { latest?: Screening }) {
  // Falsy without a latest screening, when it was not missed, or when no window results; the line
  // is then left out.
  const window = latest && isMissed(latest) && nextWindow(latest);
  if (!window) return null;
  return (
    <DefaultText type={FONT_TYPE.BOLD} size={FONT_SIZE.X_LARGE} style={styles.text}>
      {`Next MCHAT Screening:\nAvailable ${window.start} - ${window.end}, ${window.year}`}
    </DefaultText>
  );
}

const styles = StyleSheet.create({ text: { paddingVertical: 16, textAlign: 'center', lineHeight: 28 } });
