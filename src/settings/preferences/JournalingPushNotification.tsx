/*
 * Shows the time and the weekdays of a reminder and reports each choice through one onChange, as a
 * change named TIME or ACTIVEDAYS. The saved values come in as props. The state kept here is
 * whether the picker is open and a picked time that covers the saved one while onChange runs. Each
 * day handles its own press, so a busy day disables just its own button.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Enums } from '@/common/Enums';
import { Touchable } from '@/components/button/Touchable';
import { FormStyle } from '@/components/form/FormStyle';
import { IconComponent } from '@/components/icon/IconComponent';
import { DefaultText } from '@/components/text/DefaultText';
import { dateOfTime } from '@/platform/plainTime';
import { TimePicker } from '@/platform/TimePicker';
import type { PreferenceChange } from '@/settings/preferences/changeNotificationPreferences';
import { WeekDayButton } from '@/settings/preferences/WeekDayButton';
import { SettingsConst } from '@/settings/SettingsConst';
import { usePress } from '@/store/usePress';
import { Colors } from '@/theme/Colors';
import { IconType } from '@/theme/StyleMetrics';

type OnChange = (change: PreferenceChange) => Promise<void>;

/**
 * activeDays is looked up by the value of the weekday, and a missing entry counts as inactive, so
 * an empty list is fine.
 */
type Props = { journalingTime: string; activeDays: readonly boolean[]; onChange: OnChange };

/** When the milestone reminder comes. Every choice is saved at once. */
export function JournalingPushNotification({ journalingTime, activeDays, onChange }: Props) {
  return (
    <View style={styles.panel}>
      <ReminderTime journalingTime={journalingTime} onChange={onChange} />
      <View>
        <DefaultText style={FormStyle.formLabel}>{SettingsConst.FREQUENCY}</DefaultText>
        <View style={styles.week}>
          {Enums.WeekDay.CHOICE_LIST.map(day => (
            <Day key={day.value} {...day} active={activeDays[day.value] ?? false} onChange={onChange} />
          ))}
        </View>
      </View>
    </View>
  );
}

function ReminderTime({ journalingTime, onChange }: Omit<Props, 'activeDays'>) {
  const [isPickerOpen, setPickerOpen] = useState(false);
  /** Shown until the service has it, or has refused it. */
  const [picked, setPicked] = useState<string>();

  const time = picked ?? journalingTime;
  // When there is no date for the time, the text stays empty and the button's label says "not
  // selected" instead. The device's locale picks the clock: 20:30 comes out as 8:30 PM or as
  // 20:30.
  const shown = dateOfTime(time)?.toLocaleTimeString([], { hour: 'numeric', minute: '2-digit' }) ?? '';

  // Covers the saved time at once, so the old one doesn't come back while the save runs. The last
  // step is reached only if onChange resolves, so onChange has to do that after a failed save too;
  // the saved time then shows again.
  const pick = async (value: string) => {
    setPicked(value);
    await onChange({ name: 'TIME', value });
    // Looks at the newest pick, not the one of this call. With 07:15 picked and then 08:00 before
    // the first save ends, the first call finds 08:00 and leaves it; the second one clears it.
    setPicked(latest => (latest === value ? undefined : latest));
  };

  return (
    <View>
      <DefaultText style={FormStyle.formLabel}>{SettingsConst.TIME}</DefaultText>
      <Touchable
        onPress={() => setPickerOpen(true)}
        accessibilityLabel={`${SettingsConst.TIME}: ${shown || 'not selected'}`}
        style={styles.time}
      >
        <View style={[FormStyle.formInput, styles.timeBox]}>
          <DefaultText>{shown}</DefaultText>
        </View>
        <IconComponent type={IconType.MaterialIcons} name="access-time" size={30} color={Colors.settingsIconColor} />
      </Touchable>
      <TimePicker
        open={isPickerOpen}
        value={time}
        onChange={pick}
        onClose={() => setPickerOpen(false)}
        accessibilityLabel={SettingsConst.TIME}
      />
    </View>
  );
}

type DayProps = { label: string; value: number; active: boolean; onChange: OnChange };

/**
 * Sends just which day was pressed; whether that turns it on or off is worked out by the receiver.
 * One letter can't tell apart days that begin alike, so the full name goes into the accessibility
 * label.
 */
function Day({ label, value, active, onChange }: DayProps) {
  const { press, busy } = usePress(() => onChange({ name: 'ACTIVEDAYS', value }));
  return (
    <WeekDayButton text={label.charAt(0)} active={active} onPress={press} disabled={busy} accessibilityLabel={label} />
  );
}

const styles = StyleSheet.create({
  panel: { gap: 24, paddingHorizontal: 16, paddingTop: 20 },
  time: { alignSelf: 'flex-start', flexDirection: 'row', alignItems: 'center', gap: 12 },
  timeBox: { width: 105, justifyContent: 'center' },
  week: { flexDirection: 'row', justifyContent: 'space-between' },
});
