import { StyleSheet, View } from 'react-native';

import { ImageIconFiles } from '@/assets/Images';
import { ClinicalStyles } from '@/components/ClinicalStyles';
import { DefaultText } from '@/components/DefaultText';
import { ImageIcon } from '@/components/ImageIcon';
import { chevronArrowStyles } from '@/components/navigation/chevronArrowStyles';
import { Touchable } from '@/components/Touchable';
import { Picture } from '@/platform/Picture';
import { isIos } from '@/platform/system';
import { useAssessment } from '@/reports/pieces/useAssessment';
import { openReportOnAndroid } from '@/services/LinkHelper';
import { openUrl } from '@/services/share';
import { usePress } from '@/store/usePress';
import { Colors } from '@/theme/Colors';
import { FONT_SIZE } from '@/theme/StyleMetrics';

/** The ways to a result: its page, and its file. */
export function ReportLinks({ assessmentId, onOpen }: { assessmentId: string; onOpen: () => void }) {
  const reportUrl = useAssessment(assessmentId).data?.reportUrl ?? '';
  const { press: openFile } = usePress(() => (reportUrl && !isIos ? openReportOnAndroid : openUrl)(reportUrl));

  return (
    <View style={ClinicalStyles.flexRow}>
      <Touchable onPress={onOpen} reach={10} style={styles.link}>
        <DefaultText size={FONT_SIZE.LARGE} color={Colors.themeGreen}>
          View Full Report
        </DefaultText>
        <Picture source={ImageIconFiles.BACK_BUTTON_ROUND} style={chevronArrowStyles.chevronRight} />
      </Touchable>
      <ImageIcon
        source={ImageIconFiles.PDF_GREEN}
        size={32}
        onPress={openFile}
        accessibilityLabel="Open the report file"
      />
    </View>
  );
}

const styles = StyleSheet.create({ link: { flexDirection: 'row', alignItems: 'center' } });
