/*
 * Shows the form with which a parent reports a problem: a text, and optional screenshots or
 * recordings. The screen keeps no state itself; useProblemReport holds text and files, sends them,
 * and calls back once the parent has closed the thanks. What is typed or picked goes straight to
 * the hook's setters, so the hook can empty the form after success or leave just the unsent files
 * in it.
 */
import { StyleSheet, View } from 'react-native';

import { ImageIconFiles } from '@/assets/Images';
import { QMSTATICTEXTS } from '@/common/Constants';
import { mediaType } from '@/common/mediaType';
import type { ScreenProps, SettingsRoutes } from '@/common/routes';
import { useOnFocus } from '@/common/useOnFocus';
import { ButtonPrimary } from '@/components/button/ButtonPrimary';
import { FormStyle } from '@/components/form/FormStyle';
import { TextField } from '@/components/form/TextField';
import { QMAddMoreMediaPicker } from '@/components/picker/QMAddMoreMediaPicker';
import { DefaultText } from '@/components/text/DefaultText';
import { Picture } from '@/platform/Picture';
import { nameScreen } from '@/platform/sessionRecording';
import { dynamicImageSize } from '@/services/media';
import { FormPage } from '@/settings/FormPage';
import { useProblemReport } from '@/settings/support/useProblemReport';
import { useStoreActions } from '@/store/hooks';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';

const { REPORT_A_PROBLEM: picture } = ImageIconFiles;

export function ReportAProblem({ navigation }: ScreenProps<SettingsRoutes, 'ReportAProblem'>) {
  const setStatusBarStyle = useStoreActions(actions => actions.setStatusBarStyle);
  // With pop the stack goes back to the Settings screen it already has, instead of putting a
  // second one on top of this form.
  const report = useProblemReport(() => navigation.navigate('Settings', undefined, { pop: true }));

  // Runs on each focus rather than once on mount, so that both are set again when the parent comes
  // back from another screen.
  useOnFocus(() => {
    setStatusBarStyle(false);
    nameScreen('Report a Problem');
  });

  // The button depends on the text alone: files without a text can't be submitted. Once the hook
  // has emptied the text, the button is disabled again.
  return (
    <FormPage>
      <Picture source={picture} resizeMode="contain" style={[styles.picture, dynamicImageSize(picture, 0.8)]} />
      <DefaultText type={FONT_TYPE.REGULAR} style={styles.text}>
        {QMSTATICTEXTS.reportAProblemPage.reportAProblemText}
      </DefaultText>
      <TextField
        multiline
        numberOfLines={4}
        fieldStyle={styles.message}
        value={report.questionHelp}
        onChangeText={report.setQuestionHelp}
        placeholder="Add your concerns…"
      />
      <View style={styles.files}>
        <DefaultText style={FormStyle.formLabel}>Relevant screenshots (Optional)</DefaultText>
        <QMAddMoreMediaPicker
          isReport
          isLocal
          fileType={mediaType.ANY}
          label="Add screenshot / screen recording"
          media={report.media}
          setMedia={report.setMedia}
        />
      </View>
      <ButtonPrimary text="SUBMIT MESSAGE" onPress={report.submit} disabled={!report.questionHelp} />
    </FormPage>
  );
}

/**
 * The picture's margin of -30 pulls what follows up over its lower edge. The text is drawn later
 * and so lies on top, which is why the margin and the text's background belong together.
 */
const styles = StyleSheet.create({
  picture: { alignSelf: 'center', marginBottom: -30 },
  // White, so that the picture ends behind it.
  text: { lineHeight: 22, paddingTop: 12, marginBottom: 16, backgroundColor: Colors.white },
  message: { minHeight: 165 },
  files: { marginTop: 24, marginBottom: 16 },
});
