/*
 * Shows a form with a single text, the parent's request for a feature, and sends it to the
 * service. The text lives in this component, and the button is disabled while it is empty or a
 * request is under way. Success empties the text and shows a thanks whose button leads back to
 * Settings; failure leaves the text for another try.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { ImageIconFiles } from '@/assets/Images';
import { QMSTATICTEXTS, REQUESTAFEATURE } from '@/common/Constants';
import type { ScreenProps, SettingsRoutes } from '@/common/routes';
import { useOnFocus } from '@/common/useOnFocus';
import { ButtonPrimary } from '@/components/button/ButtonPrimary';
import { FormStyle } from '@/components/form/FormStyle';
import { TextField } from '@/components/form/TextField';
import { DefaultText } from '@/components/text/DefaultText';
import { showAlert } from '@/platform/alert';
import { Picture } from '@/platform/Picture';
import { nameScreen } from '@/platform/sessionRecording';
import { sendMutation } from '@/services/GraphqlClient';
import { dynamicImageSize } from '@/services/media';
import { FormPage } from '@/settings/FormPage';
import featureMutation, {
  type RequestAFeatureMutation,
} from '@/settings/operations/__generated__/RequestAFeatureMutation.graphql';
import { usePress } from '@/store/usePress';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

const { REQUEST_A_FEATURE: picture } = ImageIconFiles;
/**
 * Read once when the module loads, as these texts are constants.
 */
const { heading, textReqHeading } = REQUESTAFEATURE.headingSection;

export function RequestAFeature({ navigation }: ScreenProps<SettingsRoutes, 'RequestAFeature'>) {
  const [request, setRequest] = useState('');

  // Wrapped by usePress, whose busy flag disables the button below, so one request isn't submitted
  // again while the first is still being sent.
  const { press: submit, busy } = usePress(async () => {
    const { failure } = await sendMutation<RequestAFeatureMutation>(featureMutation, { request });
    // Returns before setRequest(''), so what the parent typed is still there. The message stands
    // alone here, without a title.
    if (failure) return showAlert(failure.message);
    const thanks = QMSTATICTEXTS.requestAFeaturePage.requestAFeatureAlert;
    // Emptied before the alert appears, so the button behind it is already disabled and the same
    // text can't be sent twice.
    setRequest('');
    const button = {
      text: thanks.buttonText,
      // Pop returns to the Settings screen already in the stack rather than opening another above
      // this one.
      onPress: () => navigation.navigate('Settings', undefined, { pop: true }),
    };
    // Not cancelable, because the way back to Settings hangs on the press of this button.
    showAlert(thanks.heading, thanks.body, [button], { cancelable: false });
  });

  useOnFocus(() => nameScreen('Request A Feature'));

  return (
    <FormPage>
      <Picture source={picture} resizeMode="contain" style={[styles.picture, dynamicImageSize(picture, 0.8)]} />
      <DefaultText type={FONT_TYPE.BOLD} size={FONT_SIZE.LARGE} style={styles.heading}>
        {heading}
      </DefaultText>
      <DefaultText type={FONT_TYPE.BOLD} style={styles.heading}>
        {textReqHeading}
      </DefaultText>
      <TextField
        multiline
        numberOfLines={4}
        fieldStyle={styles.request}
        style={FormStyle.formContainer}
        value={request}
        onChangeText={setRequest}
        placeholder="Add your request..."
      />
      <ButtonPrimary text="Submit Request" onPress={submit} disabled={!request || busy} />
    </FormPage>
  );
}

/**
 * The least height of the field; a longer request may make it grow.
 */
const styles = StyleSheet.create({
  picture: { alignSelf: 'center', marginBottom: 16 },
  heading: { lineHeight: 22, marginBottom: 12 },
  request: { minHeight: 154 },
});
