/*
 * Shows a clinic's request to follow a child's record and sends the parent's consent. The
 * invitation comes in as a prop; `useAccept` turns it into the handler that `usePress` wraps for
 * the button. Accepting first notes on the phone that the invitation was shown, then runs the
 * mutation, and on success selects the shared child in the store and closes the sheet. On failure
 * the sheet stays open for another try.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { LogoImg } from '@/assets/Images';
import { clinicConsent } from '@/caregivers/clinicConsent';
import acceptClinicsInvitation, {
  type apiAcceptPatientInvitationMutation,
} from '@/caregivers/operations/__generated__/apiAcceptPatientInvitationMutation.graphql';
import type { apiClinicsInvitationQuery } from '@/caregivers/operations/__generated__/apiClinicsInvitationQuery.graphql';
import { links } from '@/common/links';
import { ButtonPrimary } from '@/components/ButtonPrimary';
import { DefaultText } from '@/components/DefaultText';
import { showAlert } from '@/platform/alert';
import { Picture } from '@/platform/Picture';
import { storage } from '@/platform/storage';
import { mutate } from '@/services/GraphqlClient';
import { openLink } from '@/services/LinkHelper';
import { useStoreActions, useStoreState } from '@/store/hooks';
import { usePress } from '@/store/usePress';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

export type ClinicInvitation = NonNullable<apiClinicsInvitationQuery['response']['patientInvitation']>;

type Props = { invitation: ClinicInvitation; onClose: () => void };

/** The content of a sheet in which a clinic asks to follow a child's record, and the parent agrees. */
export function PhysicianInvite({ invitation, onClose }: Props) {
  // `busy` disables the button below while an acceptance is under way, so a second tap doesn't
  // send the mutation again.
  const { press: onAcceptInvite, busy } = usePress(useAccept(invitation, onClose), { loader: 'progress' });
  const clinic = invitation.clinic?.name ?? '';
  const child = invitation.child?.firstName ?? '';
  // A missing or empty logo address falls through to the app's own picture.
  const logo = invitation.clinic?.clinicLogoUrl;

  return (
    <View style={styles.page}>
      <DefaultText type={FONT_TYPE.BOLD} size={FONT_SIZE.X_LARGE} style={styles.title} accessibilityRole="header">
        {clinicConsent.title}
      </DefaultText>
      <Picture source={logo ? { uri: logo } : LogoImg.LOGO} resizeMode="contain" style={styles.logo} />
      <ScrollView style={styles.consent} persistentScrollbar nestedScrollEnabled>
        <DefaultText type={FONT_TYPE.REGULAR} color={Colors.textCol} style={styles.text}>
          {clinicConsent.request(clinic, child)}
          <DefaultText color={Colors.themeGreen} onPress={() => void openLink(links.privacy_Policy)}>
            {clinicConsent.privacyPolicy}
          </DefaultText>
          {clinicConsent.closing(child)}
        </DefaultText>
      </ScrollView>
      <ButtonPrimary text={clinicConsent.accept} onPress={onAcceptInvite} disabled={busy} allowBtnShadow={false} />
    </View>
  );
}

/**
 * Reads the store during rendering, as hooks must, and returns the function that does the work on
 * a tap.
 */
function useAccept({ id, clinic, child }: ClinicInvitation, onClose: () => void) {
  const allChild = useStoreState(state => state.allChild);
  const { setChild, resetAgeGroup } = useStoreActions(actions => actions);

  const onAccepted = () => {
    // The child is looked up in the parent's own list because the store needs the full entry,
    // while the invitation brings just a few fields. Without a match there is nothing to select,
    // and the sheet closes with no thanks shown.
    const shared = allChild?.find(other => other.id === child?.id);
    if (!shared) return onClose();
    // Runs on OK, so the child changes after the parent has read the message. The age group is
    // reset after the new child is set, as the old one belonged to the previous child.
    const select = () => {
      setChild(shared);
      resetAgeGroup();
      onClose();
    };
    // Not cancelable: dismissing the alert another way would skip `select` and leave the sheet
    // open with the old child.
    showAlert(
      clinicConsent.thanks,
      clinicConsent.joined(clinic?.name ?? '', child?.firstName ?? ''),
      [{ text: 'OK', onPress: select }],
      { cancelable: false },
    );
  };

  return async () => {
    // Awaited so that the note is written before the request goes out; if writing fails, the
    // acceptance still proceeds.
    await storage.setItem('clinicInviteShown', 'true').catch(() => undefined);
    await mutate<apiAcceptPatientInvitationMutation>({
      mutation: acceptClinicsInvitation,
      input: { id },
      onSuccess: onAccepted,
      // `onClose` isn't called here, which keeps the invitation at hand for a retry.
      onFailure: message => showAlert(message),
    });
  };
}

const styles = StyleSheet.create({
  page: { flex: 1, gap: 16, paddingBottom: 32 },
  title: { textAlign: 'center' },
  logo: { alignSelf: 'center', width: 180, height: 120 },
  consent: { flex: 1 },
  text: { lineHeight: 22 },
});
