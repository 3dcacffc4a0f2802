import { use } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { LogoImg } from '@/assets/Images';
import { clinicConsent as texts } from '@/caregivers/invitations/clinicConsent';
import { answerButton, invitationGone } from '@/caregivers/invitations/invitationStatus';
import { useInvitedChild } from '@/caregivers/invitations/useInvitedChild';
import acceptClinicsInvitation, {
  type apiAcceptPatientInvitationMutation,
} from '@/caregivers/operations/__generated__/apiAcceptPatientInvitationMutation.graphql';
import getClinicsInvitation, {
  type apiClinicsInvitationQuery,
} from '@/caregivers/operations/__generated__/apiClinicsInvitationQuery.graphql';
import { links } from '@/common/links';
import { ButtonPrimary } from '@/components/button/ButtonPrimary';
import { LoadWaiting } from '@/components/loading/LoadWaiting';
import { ContentAtTop } from '@/components/sheet/ContentAtTop';
import { DefaultText } from '@/components/text/DefaultText';
import { showAlert } from '@/platform/alert';
import { Picture } from '@/platform/Picture';
import { storage } from '@/platform/storage';
import { fetchQuery, sendMutation } from '@/services/GraphqlClient';
import { openLink } from '@/services/LinkHelper';
import { gone } from '@/services/outcome';
import { useLoaded } from '@/store/useLoaded';
import { usePress } from '@/store/usePress';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

export type ClinicInvitation = NonNullable<apiClinicsInvitationQuery['response']['patientInvitation']>;

type Props = {
  parentInviteId: string;
  /** The invitation, where the caller has loaded it already. */
  obj?: ClinicInvitation;
  onClose: () => void;
  /** Closes the sheet and shows what has changed. */
  onCloseRefresh: () => void;
};

/** The content of a sheet in which a clinic asks to follow a child's record, and the parent agrees. */
export function PhysicianInvite({ parentInviteId, obj, onClose, onCloseRefresh }: Props) {
  const load = () => fetchInvitation(parentInviteId);
  const { data: invitation, failure, reload } = useLoaded(load, { key: parentInviteId, given: obj });
  const { isOpen, label } = answerButton(texts.accept, invitation?.status);
  const shared = useInvitedChild(invitation?.child?.id);
  const clinic = invitation?.clinic?.name ?? '';
  const child = invitation?.child?.firstName ?? '';
  const logo = invitation?.clinic?.clinicLogoUrl;
  const tellAtTop = use(ContentAtTop);

  const showAlertPopUp = () =>
    showAlert(
      texts.thanks,
      texts.joined(clinic, child),
      [
        {
          text: texts.ok,
          onPress: () => {
            shared.select();
            onCloseRefresh();
          },
        },
        {
          text: texts.seeDetails,
          onPress: () => {
            onClose();
            shared.openCareCircle('Physician');
          },
        },
      ],
      { cancelable: false },
    );

  const { press: onAcceptInvite } = usePress(
    async () => {
      await storage.setItem('clinicInviteShown', 'true').catch(() => undefined);
      const input = { id: parentInviteId };
      const answer = await sendMutation<apiAcceptPatientInvitationMutation>(acceptClinicsInvitation, input);
      if (answer.failure) {
        showAlert(answer.failure.message);
        // It may have been answered from another phone, or by this very request.
        reload();
      } else if (shared.isKnown) {
        showAlertPopUp();
      } else {
        onClose();
        shared.goHome();
      }
    },
    { loader: 'progress' },
  );

  return (
    <View style={styles.page}>
      <DefaultText type={FONT_TYPE.BOLD} size={FONT_SIZE.X_LARGE} style={styles.title} accessibilityRole="header">
        {texts.title}
      </DefaultText>
      <Picture source={logo ? { uri: logo } : LogoImg.LOGO} resizeMode="contain" style={styles.logo} />
      <ScrollView
        style={styles.consent}
        persistentScrollbar
        nestedScrollEnabled
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => tellAtTop(nativeEvent.contentOffset.y <= 0)}
      >
        {!invitation && <LoadWaiting what="this invitation" failure={failure} onRetry={reload} />}
        {invitation && (
          <DefaultText type={FONT_TYPE.REGULAR} color={Colors.textCol} style={styles.text}>
            {texts.request(clinic, child)}
            <DefaultText color={Colors.themeGreen} onPress={() => void openLink(links.privacy_Policy)}>
              {texts.privacyPolicy}
            </DefaultText>
            {texts.closing(child)}
          </DefaultText>
        )}
      </ScrollView>
      {invitation && <ButtonPrimary text={label} onPress={onAcceptInvite} disabled={!isOpen} allowBtnShadow={false} />}
    </View>
  );
}

async function fetchInvitation(id: string): Promise<ClinicInvitation> {
  const { patientInvitation } = await fetchQuery<apiClinicsInvitationQuery>(getClinicsInvitation, { id });
  if (!patientInvitation) throw gone(invitationGone);
  return patientInvitation;
}

const styles = StyleSheet.create({
  page: { flex: 1, gap: 16, paddingBottom: 32 },
  title: { textAlign: 'center' },
  logo: { alignSelf: 'center', width: 180, height: 120 },
  consent: { flex: 1 },
  text: { lineHeight: 22 },
});
