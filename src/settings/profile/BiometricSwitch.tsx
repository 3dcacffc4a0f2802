/*
 * Offers a switch for Face ID or Touch ID and starts the phone's check when it is turned on. The
 * value belongs to the caller; kept here is just whether the check is open. Turning it on reports
 * true at once and mounts the check. Passing the check merely closes it, while cancelling reports
 * false again.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { RegistrationImages } from '@/assets/Images';
import { SwitchItem } from '@/components/form/SwitchItem';
import { lazyScreen } from '@/components/navigation/lazyScreen';
import { DefaultText } from '@/components/text/DefaultText';
import { Picture } from '@/platform/Picture';
import { useStoreState } from '@/store/hooks';

const BiometricAuthentication = lazyScreen(
  () => import('@/auth/screens').then(m => m.BiometricAuthentication),
  () => null,
);

type Props = { isOn: boolean; onChange: (isOn: boolean) => void };

/** Only who passes the phone's check can switch it on. */
export function BiometricSwitch({ isOn, onChange }: Props) {
  const isBiometricSupported = useStoreState(state => state.isBiometricSupported);
  const isFace = useStoreState(state => state.biometricType === 'FaceID');
  const [isPrompting, setPrompting] = useState(false);
  // Has to stay below the hooks, which must run in the same order on each render.
  if (!isBiometricSupported) return null;

  // A type other than FaceID gets the Touch ID text, and below the fingerprint picture.
  const text = isFace ? 'Use Face ID' : 'Use Touch ID';
  // Serves both the switch and a cancelled check, so the reported value and the open check move
  // together: false switches off and closes in one go.
  const change = (wanted: boolean) => {
    onChange(wanted);
    setPrompting(wanted);
  };

  return (
    <View style={styles.row}>
      <Picture
        source={isFace ? RegistrationImages.FACE_ICON : RegistrationImages.FINGER_PRINT}
        resizeMode="contain"
        style={styles.icon}
      />
      <DefaultText>{text}</DefaultText>
      <SwitchItem value={isOn} onValueChange={change} accessibilityLabel={text} />
      {isPrompting && (
        <BiometricAuthentication
          isAuthFlow
          onRegistrationComplete={() => setPrompting(false)}
          onCancel={() => change(false)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 10, marginBottom: 24 },
  icon: { width: 24, height: 24 },
});
