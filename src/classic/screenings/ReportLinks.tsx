/*
 * Draws one row with two ways out of a result: a text link that hands control back through
 * `onOpen`, and a PDF icon that opens the report file itself. The id goes to `WithAssessment`,
 * which calls its child function with an assessment, and the file's address is taken from that
 * assessment on the press. Where the page link leads is decided by the caller.
 */
import { StyleSheet, View } from 'react-native';

import { ImageIconFiles } from '@/assets/Images';
import { Touchable } from '@/components/button/Touchable';
import { ImageIcon } from '@/components/icon/ImageIcon';
import { chevronArrowStyles } from '@/components/navigation/chevronArrowStyles';
import { lazyScreen } from '@/components/navigation/lazyScreen';
import { ClinicalStyles } from '@/components/screening/ClinicalStyles';
import { useReportFile } from '@/components/screening/useReportFile';
import { DefaultText } from '@/components/text/DefaultText';
import { Picture } from '@/platform/Picture';
import { Colors } from '@/theme/Colors';
import { FONT_SIZE } from '@/theme/StyleMetrics';

/**
 * The dynamic import keeps the reports code out of this module's own imports.
 */
const WithAssessment = lazyScreen(
  () => import('@/reports/screens').then(m => m.WithAssessment),
  () => null,
);

/** The ways to a result: its page, and its file. */
export function ReportLinks({ assessmentId, onOpen }: { assessmentId: string; onOpen: () => void }) {
  // The optional chain in the press handler keeps it from throwing while no assessment has
  // arrived.
  const { press: openFile } = useReportFile();

  return (
    <View style={ClinicalStyles.flexRow}>
      <Touchable onPress={onOpen} reach={10} style={styles.link}>
        <DefaultText size={FONT_SIZE.LARGE} color={Colors.themeGreen}>
          View Full Report
        </DefaultText>
        <Picture source={ImageIconFiles.BACK_BUTTON_ROUND} style={chevronArrowStyles.chevronRight} />
      </Touchable>
      <WithAssessment assessmentId={assessmentId}>
        {assessment => (
          <ImageIcon
            source={ImageIconFiles.PDF_GREEN}
            size={32}
            onPress={() => openFile(assessment?.reportUrl ?? '')}
            accessibilityLabel="Open the report file"
          />
        )}
      </WithAssessment>
    </View>
  );
}

const styles = StyleSheet.create({ link: { flexDirection: 'row', alignItems: 'center' } });
