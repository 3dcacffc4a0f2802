import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { daycareTexts as texts } from '@/caregivers/invitations/daycareTexts';
import { answerButton } from '@/caregivers/invitations/invitationStatus';
import { TickBox } from '@/caregivers/invitations/TickBox';
import { useDaycareInvitation } from '@/caregivers/invitations/useDaycareInvitation';
import type { Navigation } from '@/common/routes';
import { ButtonPrimary } from '@/components/button/ButtonPrimary';
import { LoadWaiting } from '@/components/loading/LoadWaiting';
import { DefaultText } from '@/components/text/DefaultText';
import { useStoreState } from '@/store/hooks';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

type Props = {
  /** What the notification says. */
  text: string;
  parentInviteId: string;
  onClose: () => void;
  /** Closes the sheet and loads the notifications again. */
  onCloseRefresh: () => void;
};

/** The content of a sheet in which a daycare asks to join a child's care circle. */
export function DayCareParentInvite({ text, parentInviteId, ...sheet }: Props) {
  const navigation = useNavigation<Navigation>();
  const firstName = useStoreState(state => state.currentUser?.firstName ?? '');
  const [dataReleaseConsentForDaycare, setConsent] = useState(false);
  const [isScreeningPermitted, setScreeningPermitted] = useState(false);
  const { invitation, failure, reload, consent, onAcceptInvite, onDeclineInvite } = useDaycareInvitation(
    parentInviteId,
    sheet,
  );
  const { isOpen, label } = answerButton(texts.accept, invitation?.status);

  const openConsent = () => {
    sheet.onClose();
    navigation.navigate('DataReleaseConsent', { parentInviteId, responseDRC: consent });
  };

  return (
    <View style={styles.sheet}>
      <DefaultText type={FONT_TYPE.REGULAR} size={FONT_SIZE.LARGE} color={Colors.textCol} style={styles.text}>
        {texts.greeting(firstName, text)}
      </DefaultText>
      {!invitation && <LoadWaiting what="this invitation" failure={failure} onRetry={reload} />}
      {isOpen && (
        <View style={styles.terms}>
          <View style={styles.row}>
            <TickBox
              isTicked={dataReleaseConsentForDaycare}
              onPress={() => setConsent(!dataReleaseConsentForDaycare)}
              accessibilityLabel={texts.acceptConsent}
            />
            <DefaultText type={FONT_TYPE.BOLD} color={Colors.themeGreen} style={styles.link} onPress={openConsent}>
              {texts.consent}
            </DefaultText>
          </View>
          <View style={styles.row}>
            <TickBox
              isTicked={isScreeningPermitted}
              onPress={() => setScreeningPermitted(!isScreeningPermitted)}
              accessibilityLabel={texts.screenings}
            />
            <DefaultText type={FONT_TYPE.BOLD} color={Colors.themeGreen} style={styles.term}>
              {texts.screenings}
            </DefaultText>
          </View>
        </View>
      )}
      {invitation && (
        <ButtonPrimary
          text={label}
          onPress={() => onAcceptInvite({ isScreeningPermitted, dataReleaseConsentForDaycare })}
          disabled={!isOpen || !dataReleaseConsentForDaycare}
          allowBtnShadow={false}
        />
      )}
      {isOpen && <ButtonPrimary text={texts.decline} hasOutline onPress={onDeclineInvite} />}
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { gap: 20, paddingBottom: 35 },
  text: { lineHeight: 24 },
  terms: { gap: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  link: { textDecorationLine: 'underline', paddingVertical: 8 },
  term: { flex: 1, lineHeight: 20 },
});
