/*
 * Shows a day as a strip that can be pressed and lets the user pick another in a calendar. The
 * chosen day isn't kept here: it comes in as a prop and a new one goes out through onChange. The
 * one state, today, both opens the calendar and limits it.
 */
import dayjs from 'dayjs';
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { ImageIconFiles } from '@/assets/Images';
import { buildDateToSQLFmt } from '@/common/utils/dates';
import { Touchable } from '@/components/button/Touchable';
import { DefaultText } from '@/components/text/DefaultText';
import { DatePicker } from '@/platform/DatePicker';
import { Picture } from '@/platform/Picture';
import { useStoreState } from '@/store/hooks';
import { Colors } from '@/theme/Colors';

type Props = {
  /** YYYY-MM-DD */
  day: string;
  onChange: (day: string) => void;
  showCompleteText: boolean;
  /** The tip's strip follows directly. */
  hasTip: boolean;
};

/** Since when the child does it; a press changes the day. */
export function MilestoneCompletedDate({ day, onChange, showCompleteText, hasTip }: Props) {
  // The birth date is the first day on offer; where it is null the calendar gets no lower limit.
  const dob = useStoreState(state => state.child.dob);
  // The last day to choose from, while the calendar is open.
  const [today, setToday] = useState('');
  // The strip puts the month first, while the picker gets the day as it came. Without the check,
  // dayjs would print 'Invalid Date' for an empty day.
  const shown = day ? dayjs(day).format('MM/DD/YYYY') : '';

  // Each press takes the date anew, so a card left on screen past midnight gets a fresh limit.
  // Closing empties it, which is what shuts the picker.
  return (
    <>
      <Touchable
        onPress={() => setToday(buildDateToSQLFmt(new Date()))}
        accessibilityLabel={`Change the date: ${shown}`}
        style={[styles.strip, hasTip && styles.joined]}
      >
        <Picture source={ImageIconFiles.CALENDER} resizeMode="contain" style={styles.icon} />
        <DefaultText color={Colors.themeGreen}>{`${showCompleteText ? 'Completed' : ''} ${shown}`}</DefaultText>
      </Touchable>
      <DatePicker
        open={today !== ''}
        onClose={() => setToday('')}
        value={day}
        onChange={onChange}
        minimum={dob ?? undefined}
        maximum={today}
        accessibilityLabel="Change the date"
      />
    </>
  );
}

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minHeight: 44,
    backgroundColor: Colors.borderColor2,
  },
  joined: { borderBottomWidth: 1, borderBottomColor: Colors.borderColor },
  icon: { width: 20, height: 20 },
});
