import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { RegistrationImages } from '@/assets/Images';
import { BiometricAuthentication } from '@/auth/lock/BiometricAuthentication';
import { DefaultText } from '@/components/DefaultText';
import { SwitchItem } from '@/components/SwitchItem';
import { Picture } from '@/platform/Picture';
import { useStoreState } from '@/store/hooks';

type Props = { isOn: boolean; onChange: (isOn: boolean) => void };

/** Only who passes the phone's check can switch it on. */
export function BiometricSwitch({ isOn, onChange }: Props) {
  const isBiometricSupported = useStoreState(state => state.isBiometricSupported);
  const isFace = useStoreState(state => state.biometricType === 'FaceID');
  const [isPrompting, setPrompting] = useState(false);
  if (!isBiometricSupported) return null;

  const text = isFace ? 'Use Face ID' : 'Use Touch ID';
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
