/*
 * Draws one settings row in one of two forms, chosen by showSwitch: a pressable row with a
 * chevron, or a plain row that holds a switch. The switch is a component of its own, so its hook
 * runs only for rows that have one. It shows the value it is given and leaves working out the new
 * one to the caller.
 */
import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/button/Touchable';
import { SwitchItem } from '@/components/form/SwitchItem';
import { IconComponent } from '@/components/icon/IconComponent';
import { DefaultText } from '@/components/text/DefaultText';
import { usePress } from '@/store/usePress';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE, IconType } from '@/theme/StyleMetrics';

type Props = { label: string } & (
  | { onPress: () => void; showSwitch?: false }
  | {
      /**
       * Literal true here, against an optional false above, lets TypeScript narrow the union:
       * after the check in SettingsOption the switch fields are known to be there.
       */
      showSwitch: true;
      /** What it is about, where two have the same label. */
      topic?: string;
      switchValue: boolean;
      onValueChange: () => Promise<void>;
      /** It isn't known yet whether it is on. */
      isUnknown: boolean;
    }
);

/** One line of the settings, which leads further or switches something. */
export function SettingsOption(option: Props) {
  const label = (
    <DefaultText type={FONT_TYPE.REGULAR} size={FONT_SIZE.LARGE}>
      {option.label}
    </DefaultText>
  );
  if (option.showSwitch) {
    return (
      <View style={styles.row}>
        {label}
        <OptionSwitch {...option} />
      </View>
    );
  }
  return (
    <Touchable onPress={option.onPress} style={styles.row}>
      {label}
      <IconComponent type={IconType.MaterialIcons} name="chevron-right" size={30} color={Colors.settingsIconColor} />
    </Touchable>
  );
}

/**
 * The value that the switch reports is dropped, so a press means "flip it" and not "set it to
 * this". An unknown state dims the switch but doesn't disable it; only a running press does that.
 */
function OptionSwitch({ label, topic, switchValue, onValueChange, isUnknown }: Extract<Props, { showSwitch: true }>) {
  const { press, busy } = usePress(onValueChange);
  return (
    <SwitchItem
      value={switchValue}
      onValueChange={() => press()}
      disabled={busy}
      accessibilityLabel={topic ? `${topic}: ${label}` : label}
      style={(busy || isUnknown) && styles.pending}
    />
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    borderBottomWidth: 1,
    borderBottomColor: Colors.borderColor3,
  },
  pending: { opacity: 0.5 },
});
