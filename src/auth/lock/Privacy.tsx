/*
 * Lets the user choose one of two unlock methods and saves the choice to the account. Privacy
 * draws the options and opens the PIN pad, while useLockMethod keeps the choice together with the
 * user record it was based on. A tap changes only this local choice; the save button sends it, and
 * success reloads the user and returns to Settings. What is sent here names the method but carries
 * no PIN, as that is entered in PinModal.
 */
import { useNavigation } from '@react-navigation/native';
import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { lockTexts } from '@/auth/lock/lockTexts';
import { PinModal } from '@/auth/lock/PinModal';
import updatePinMutation, {
  type PrivacyUpdatePinMutation,
} from '@/auth/operations/__generated__/PrivacyUpdatePinMutation.graphql';
import { Enums } from '@/common/Enums';
import type { Navigation, SettingsRoutes } from '@/common/routes';
import { useOnFocus } from '@/common/useOnFocus';
import { ButtonPrimary } from '@/components/button/ButtonPrimary';
import { Touchable } from '@/components/button/Touchable';
import { RadioMark } from '@/components/form/RadioMark';
import { DefaultText } from '@/components/text/DefaultText';
import { showAlert } from '@/platform/alert';
import { nameScreen } from '@/platform/sessionRecording';
import { mutate } from '@/services/GraphqlClient';
import { useStoreActions, useStoreState } from '@/store/hooks';
import { usePress } from '@/store/usePress';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

const { PIN, BIOMETRIC } = Enums.UserAuthenticationMethods;
const texts = lockTexts.privacy;

/** How the account is unlocked: with the phone's own lock or with a PIN. */
export function Privacy() {
  const { bottom } = useSafeAreaInsets();
  const { method, choose, save } = useLockMethod();
  // The pad is mounted only while this is true, so each opening starts it anew.
  const [isPadOpen, setPadOpen] = useState(false);
  // Set when the pad calls redirectProfile and not reset here, so the confirmation lasts as long
  // as the screen is mounted. It is visible only while the PIN option is chosen.
  const [isPinConfirmed, setPinConfirmed] = useState(false);

  useOnFocus(() => nameScreen('Privacy Settings'));

  // Gives one method its radio state and press handler, ready to spread into LockOption. With no
  // choice made, neither option is marked.
  const option = (value: number) => ({ isChosen: method === value, onPress: () => choose(value) });

  // The link for updating the PIN shows as soon as that option is chosen, saved or not. Saving is
  // disabled while nothing is chosen, which also happens after a second tap on the chosen option.
  return (
    <View style={styles.screen}>
      <ScrollView contentContainerStyle={styles.page}>
        <DefaultText type={FONT_TYPE.REGULAR} style={styles.statement}>
          {texts.statement}
        </DefaultText>
        <LockOption {...texts.screenLock} {...option(BIOMETRIC)} />
        <LockOption {...texts.pin} {...option(PIN)}>
          {method === PIN && (
            <View style={styles.pinRow}>
              <DefaultText color={Colors.themeGreen} style={styles.update} onPress={() => setPadOpen(true)}>
                {texts.updatePin}
              </DefaultText>
              {isPinConfirmed && <DefaultText color={Colors.textCol}>{texts.confirmed}</DefaultText>}
            </View>
          )}
        </LockOption>
      </ScrollView>
      <View style={[styles.footer, { paddingBottom: 16 + bottom }]}>
        <ButtonPrimary text={texts.save} onPress={save} disabled={method === undefined} />
      </View>
      {isPadOpen && (
        <PinModal open createPin close={() => setPadOpen(false)} redirectProfile={() => setPinConfirmed(true)} />
      )}
    </View>
  );
}

/** The choice follows the user's record: each time that is loaded anew, an unsaved choice gives way. */
function useLockMethod() {
  const navigation = useNavigation<Navigation<SettingsRoutes>>();
  const currentUser = useStoreState(state => state.currentUser);
  const fetchCurrentUser = useStoreActions(actions => actions.fetchCurrentUser);
  // The user object is kept beside the method so that a newly loaded record can be told from an
  // ordinary render; the two are compared by identity, not by content.
  const [choice, setChoice] = useState({ user: currentUser, method: currentUser?.authentication_method });
  // Setting state while rendering makes React render again before anything outdated is drawn. The
  // user must be stored in the same call: it makes the test false on the second pass and so ends
  // the repetition. If the record says PIN and the user has tapped the other option without
  // saving, a reload brings PIN back.
  if (choice.user !== currentUser) setChoice({ user: currentUser, method: currentUser?.authentication_method });

  // Takes the method as an argument, so the value sent is the one that the save function returned
  // below has just checked.
  const { press: save } = usePress(
    (method: number) =>
      mutate<PrivacyUpdatePinMutation>({
        mutation: updatePinMutation,
        input: { authenticationMethod: method, isDeviceIdUpdated: false },
        // The reload is started but not awaited before leaving. With pop, navigation goes back to
        // a Settings screen already in the stack instead of putting a second one on top.
        onSuccess: () => {
          fetchCurrentUser();
          navigation.navigate('Settings', undefined, { pop: true });
        },
        // The screen and the choice stay as they are, so the user can press save again.
        onFailure: message => showAlert('Error', message),
      }),
    { loader: 'progress' },
  );

  return {
    method: choice.method,
    /** The chosen one again clears the choice. */
    choose: (method: number) => setChoice({ ...choice, method: choice.method === method ? undefined : method }),
    save: () => {
      // Compared with undefined and not tested for truth, because methods are numbers and one
      // numbered 0 would otherwise count as no choice.
      if (choice.method !== undefined) save(choice.method);
    },
  };
}

/**
 * The two texts are spread in from lockTexts, isChosen and onPress from option in Privacy.
 * Children go below the subtitle, outside the radio's touch area, so pressing them does not change
 * the choice.
 */
type OptionProps = {
  heading: string;
  subtitle: string;
  isChosen: boolean;
  onPress: () => void;
  children?: ReactNode;
};

/**
 * Only the 44 by 44 area around the mark reacts to a press. The heading lies outside it and is
 * therefore repeated as the radio's accessibility label.
 */
function LockOption({ heading, subtitle, isChosen, onPress, children }: OptionProps) {
  return (
    <View style={styles.option}>
      <Touchable
        style={styles.radioArea}
        onPress={onPress}
        accessibilityRole="radio"
        accessibilityLabel={heading}
        aria-checked={isChosen}
      >
        <RadioMark isSelected={isChosen} color={Colors.themeRed} />
      </Touchable>
      <View style={styles.words}>
        <DefaultText size={FONT_SIZE.LARGE}>{heading}</DefaultText>
        <DefaultText type={FONT_TYPE.REGULAR} color={Colors.textCol} style={styles.subtitle}>
          {subtitle}
        </DefaultText>
        {children}
      </View>
    </View>
  );
}

/**
 * The margin of -11 pulls the wide touch area into the page's padding of 16, which brings the mark
 * centred in it closer to the left edge of the statement.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.white },
  page: { padding: 16, gap: 16 },
  statement: { lineHeight: 22 },
  option: { flexDirection: 'row', marginLeft: -11 },
  radioArea: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  words: { flex: 1, paddingTop: 12 },
  subtitle: { lineHeight: 20, marginTop: 4 },
  pinRow: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  update: { paddingVertical: 12 },
  footer: { paddingHorizontal: 16, paddingTop: 8 },
});
