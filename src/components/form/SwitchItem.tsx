import { Switch, type SwitchProps } from 'react-native';

import { Colors } from '@/theme/Colors';

// Only react-native-web has a colour of its own for the thumb of a switch that is on.
const browserLook = { activeThumbColor: Colors.white } as object;

export function SwitchItem(props: SwitchProps) {
  return (
    <Switch
      trackColor={{ true: Colors.themeGreen, false: Colors.switchTrackFalse }}
      thumbColor={Colors.white}
      ios_backgroundColor={Colors.switchTrackFalse}
      {...browserLook}
      {...props}
    />
  );
}
