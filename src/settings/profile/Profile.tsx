/*
 * Lays out the profile form and decides where each outcome leads. useProfileForm holds the fields
 * and choices, and useSaveProfile sends them and calls back: a new email leads to a fresh login, a
 * new phone number opens the sheet for its code, and a plain save returns to the settings.
 * Changing the password has a sheet of its own, apart from the save button, and ends in the same
 * login path.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { QMSTATICTEXTS, ZIPINFO } from '@/common/Constants';
import { countryCodes } from '@/common/countryCodes';
import { Enums } from '@/common/Enums';
import type { ScreenProps, SettingsRoutes } from '@/common/routes';
import { useOnFocus } from '@/common/useOnFocus';
import { ButtonPrimary } from '@/components/button/ButtonPrimary';
import { ChoiceField } from '@/components/form/ChoiceField';
import { FormField } from '@/components/form/FormField';
import { FormStyle } from '@/components/form/FormStyle';
import { pickOption } from '@/components/form/pickOption';
import { QMPickerSelect } from '@/components/form/QMPickerSelect';
import { TextField } from '@/components/form/TextField';
import { IconComponent } from '@/components/icon/IconComponent';
import { QMActionSheet } from '@/components/sheet/QMActionSheet';
import { DefaultText } from '@/components/text/DefaultText';
import { showAlert } from '@/platform/alert';
import { nameScreen } from '@/platform/sessionRecording';
import { FormPage } from '@/settings/FormPage';
import { BiometricSwitch } from '@/settings/profile/BiometricSwitch';
import { ChangePassword } from '@/settings/profile/ChangePassword';
import { PhoneVerification } from '@/settings/profile/PhoneVerification';
import { useProfileForm } from '@/settings/profile/useProfileForm';
import { useSaveProfile } from '@/settings/profile/useSaveProfile';
import { useStoreActions } from '@/store/hooks';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE, IconType } from '@/theme/StyleMetrics';

const { NONE, CHOICE_LIST } = Enums.Races;
/**
 * NONE is put first under its own label and filtered out of the rest, so it isn't listed twice.
 * Values of zero or below are left out too.
 */
const races = [{ label: 'None', value: NONE }, ...CHOICE_LIST.filter(({ value }) => value > 0 && value !== NONE)];
/**
 * An option's value is its position in countryCodes and not the code itself, so two countries with
 * the same code remain separate options. None has -1, where the list has no entry, so choosing it
 * sets the country code to null.
 */
const diallingCodes = [
  { label: 'None', value: -1 },
  ...countryCodes.map(({ value, label }, index) => ({ label: `${value} ${label}`, value: index })),
];

export function Profile({ navigation, route }: ScreenProps<SettingsRoutes, 'Profile'>) {
  // These actions touch state outside this screen: where the app starts, whether the session has
  // ended and how the status bar looks.
  const { setInitialRoute, setHasSessionEnded, setStatusBarStyle } = useStoreActions(actions => actions);
  /** Of the last save, while its code hasn't come back. */
  const [number, setNumber] = useState<{ phone: string; countryCode: string | null }>();
  // Separate from the number, which stays set when the sheet is closed; so the form goes on
  // getting its country code.
  const [isNumberOpen, setNumberOpen] = useState(false);
  const [isPasswordOpen, setPasswordOpen] = useState(false);
  // The argument is undefined until a save has brought up a number to verify, and null if that
  // number has no country code.
  const form = useProfileForm(number?.countryCode);
  const { race, countryCode, isBiometric } = form.choices;

  // Runs after a new email and after a changed password. The login route is set before the session
  // is marked as ended, and the handler from the route comes last; it is optional, so the screen
  // also works without one.
  const logInAgain = () => {
    setInitialRoute('Login');
    // The parent hasn't asked to leave: what isn't sent yet waits for their return.
    setHasSessionEnded(true);
    route.params?.authHandler?.();
  };
  // Ties the form to its outcomes. This screen doesn't look at the answer itself; it just supplies
  // what is to happen in each case.
  const save = useSaveProfile(form, {
    onNewEmail: logInAgain,
    // Both are set together because the sheet has no content without a number. A later save with
    // another number replaces the first, and the open sheet gets the new one through its props.
    onNewPhone: unverified => {
      setNumber(unverified);
      setNumberOpen(true);
    },
    // Goes back to the settings already in the stack, so that the profile doesn't remain beneath
    // them.
    onSaved: () => navigation.navigate('Settings', undefined, { pop: true }),
  });

  // Tied to focus and not to mounting, so both are set again when the parent comes back from a
  // screen opened on top of this one.
  useOnFocus(() => {
    setStatusBarStyle(false);
    nameScreen('Profile');
  });

  // Opened from the info button of the race field; it informs and changes nothing in the form.
  const explainRace = () => {
    const { heading, body, buttonText } = QMSTATICTEXTS.raceEthinicity;
    showAlert(heading, body, [{ text: buttonText }]);
  };

  return (
    <FormPage>
      <TextField
        label="Your Name"
        placeholder="Name"
        value={form.name.value}
        onChangeText={form.name.onChange}
        textContentType="name"
        autoCapitalize="none"
        isSensitive
        style={FormStyle.formContainer}
      />
      <FormField {...form.email} kind="email" label="Email" placeholder="Email" onReturn={() => undefined} isLast />
      <Password />
      <BiometricSwitch isOn={isBiometric} onChange={isOn => form.choose({ isBiometric: isOn })} />

      <QMPickerSelect
        label="Race/Ethnicity (optional)"
        value={race}
        setValue={value => form.choose({ race: value === NONE ? null : value })}
        optionItems={races}
        isSensitive
        hasInfo
        onShowInfoAlert={explainRace}
      />

      <DefaultText style={FormStyle.formLabel}>Phone (optional)</DefaultText>
      <View style={[styles.phone, FormStyle.formContainer]}>
        <View style={styles.code}>
          <ChoiceField
            label="Country code"
            text={countryCode ?? undefined}
            placeholder="Code"
            isSensitive
            onPress={() =>
              pickOption('Country code', diallingCodes, index =>
                form.choose({ countryCode: countryCodes[index]?.value ?? null }),
              )
            }
          />
        </View>
        <TextField
          {...form.telephoneNumber}
          placeholder="e.g. 5551234567"
          accessibilityLabel="Phone"
          keyboardType="numeric"
          textContentType="telephoneNumber"
          isSensitive
          style={styles.number}
        />
      </View>

      <TextField
        {...form.postalCode}
        label="Zip Code (optional)"
        placeholder="e.g. 20201"
        keyboardType="numeric"
        textContentType="postalCode"
        isSensitive
      />
      <DefaultText type={FONT_TYPE.REGULAR} size={FONT_SIZE.SMALL} color={Colors.textCol} style={styles.zipInfo}>
        {ZIPINFO}
      </DefaultText>

      <View style={styles.buttons}>
        <ButtonPrimary text="Change Password" hasOutline onPress={() => setPasswordOpen(true)} />
        <ButtonPrimary text="Save Changes" onPress={save} allowBtnShadow={false} />
      </View>

      <QMActionSheet open={isNumberOpen} onClose={() => setNumberOpen(false)} accessibilityLabel="Phone Verification">
        {number && (
          <PhoneVerification
            phoneNum={number.phone}
            selectedCcode={number.countryCode}
            navigation={navigation}
            onClose={() => setNumberOpen(false)}
          />
        )}
      </QMActionSheet>
      <QMActionSheet open={isPasswordOpen} onClose={() => setPasswordOpen(false)} accessibilityLabel="Change Password">
        <ChangePassword navigation={navigation} onClose={() => setPasswordOpen(false)} onLogout={logInAgain} />
      </QMActionSheet>
    </FormPage>
  );
}

/** Only says that there is one: it is changed elsewhere. */
function Password() {
  // The mask is a fixed text of eight asterisks and says nothing about the real length. The field
  // is shut off in three ways: not editable, skipped by the tab key, and closed to touches by the
  // style around it.
  return (
    <View style={styles.password}>
      <TextField
        label="Password"
        value="********"
        editable={false}
        tabIndex={-1}
        style={FormStyle.formContainer}
        end={<IconComponent type={IconType.FontAwesome} name="eye-slash" size={20} color={Colors.labelGray} />}
      />
    </View>
  );
}

/**
 * The phone row is shared 2 to 3 after its gap: of a width of 310, 10 go to the gap, 120 to the
 * code and 180 to the number.
 */
const styles = StyleSheet.create({
  password: { opacity: 0.5, pointerEvents: 'none' },
  phone: { flexDirection: 'row', gap: 10 },
  code: { flex: 2 },
  number: { flex: 3 },
  zipInfo: { lineHeight: 18, marginTop: 8, marginBottom: 24 },
  buttons: { gap: 16 },
});
