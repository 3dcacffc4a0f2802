/*
 * Offers two buttons below a report: one opens a sheet with the next steps, the other opens the
 * report's file. The result, its kind and its verdict are handed on to the sheet's content
 * untouched, and that content can close the sheet itself.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ImageIconFiles } from '@/assets/Images';
import { PillButtonPrimary } from '@/components/button/PillButtonPrimary';
import { useReportFile } from '@/components/screening/useReportFile';
import { QMActionSheet } from '@/components/sheet/QMActionSheet';
import { NextSteps } from '@/reports/nextSteps/NextSteps';
import type { Assessment } from '@/reports/pieces/useAssessment';
import { Colors } from '@/theme/Colors';

type Props = {
  result: Assessment;
  /** `Enums.AssessmentKind` */
  type: number;
  isPass?: boolean;
  /**
   * Text of the first button only; the name the sheet has for screen readers stays the same.
   */
  nextSteps?: string;
};

/** What a parent does with a result: go on, and keep it. */
export function ReportButtons({ nextSteps = 'Next steps', ...steps }: Props) {
  // While a file is being opened, busy disables the second button, so a further press can't start
  // it again.
  const { press: openFile, busy } = useReportFile();
  const [isNextOpen, setNextOpen] = useState(false);
  const close = () => setNextOpen(false);
  // May be missing; a press then opens nothing.
  const { reportUrl } = steps.result;

  return (
    <View style={styles.buttons}>
      <PillButtonPrimary text={nextSteps} onPress={() => setNextOpen(true)} />
      <PillButtonPrimary
        text="Download Report"
        bgColor={Colors.white}
        textColor={Colors.darkred}
        disabled={busy}
        onPress={() => reportUrl && openFile(reportUrl)}
        hasLeftIcon
        leftIcon={() => <ImageIconFiles.PDF_SVG width={20} height={20} />}
      />
      <QMActionSheet open={isNextOpen} onClose={close} accessibilityLabel="Next Steps">
        <NextSteps {...steps} onClose={close} />
      </QMActionSheet>
    </View>
  );
}

const styles = StyleSheet.create({ buttons: { gap: 12 } });
