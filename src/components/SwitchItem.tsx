/*
 * Gives the native switch the colours of the app; the caller's props are spread last, so they can
 * replace each colour.
 */
import { Switch, type SwitchProps } from 'react-native';

import { Colors } from '@/theme/Colors';

export function SwitchItem(props: SwitchProps) {
  return (
    <Switch
      trackColor={{ true: Colors.themeGreen, false: Colors.switchTrackFalse }}
      thumbColor={Colors.white}
      ios_backgroundColor={Colors.switchTrackFalse}
      {...props}
    />
  );
}
