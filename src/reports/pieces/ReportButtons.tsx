import { StyleSheet, View } from 'react-native';

import { ImageIconFiles } from '@/assets/Images';
import { PillButtonPrimary } from '@/components/button/PillButtonPrimary';
import { useReportFile } from '@/components/screening/useReportFile';
import { Colors } from '@/theme/Colors';

type Props = { reportUrl?: string | null; onNextSteps: () => void; nextSteps?: string };

/** What a parent does with a result: go on, and keep it. */
export function ReportButtons({ reportUrl, onNextSteps, nextSteps = 'Next steps' }: Props) {
  const { press: openFile, busy } = useReportFile();

  return (
    <View style={styles.buttons}>
      <PillButtonPrimary text={nextSteps} onPress={onNextSteps} />
      <PillButtonPrimary
        text="Download Report"
        bgColor={Colors.white}
        textColor={Colors.darkred}
        disabled={busy}
        onPress={() => reportUrl && openFile(reportUrl)}
        hasLeftIcon
        leftIcon={() => <ImageIconFiles.PDF_SVG width={20} height={20} />}
      />
    </View>
  );
}

const styles = StyleSheet.create({ buttons: { gap: 12 } });
