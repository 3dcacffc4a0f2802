/*
 * Shows two dates and a button that empties both. The dates belong to the caller: a press on one
 * half opens its calendar, the picked day goes out through the setter and comes back as a prop.
 * Only the open state of each calendar is kept here, separately for each half.
 */
import dayjs from 'dayjs';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ImageIconFiles } from '@/assets/Images';
import { Touchable } from '@/components/button/Touchable';
import { DefaultText } from '@/components/text/DefaultText';
import { DatePicker } from '@/platform/DatePicker';
import { Picture } from '@/platform/Picture';
import { dayOfDate } from '@/platform/plainDay';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

type SetDay = (day: string) => void;

type Props = {
  /** YYYY-MM-DD, or empty */
  fromDate?: string;
  toDate?: string;
  setFromDate?: SetDay;
  setToDate?: SetDay;
};

/**
 * Stands in for a setter that isn't passed, so that picking or clearing does nothing instead of
 * throwing.
 */
const ignore = () => undefined;

/** Narrows the journal to the days between two dates. */
export function DateRangePicker({ fromDate = '', toDate = '', setFromDate = ignore, setToDate = ignore }: Props) {
  // With only one date chosen the button stays disabled.
  const isRange = fromDate !== '' && toDate !== '';
  // The caller sees a moment with only one date between these calls. useDateRange leaves its days
  // alone then, and empties them with the second call.
  const clear = () => {
    setFromDate('');
    setToDate('');
  };

  return (
    <View style={styles.block}>
      <View style={styles.box}>
        <Half label="From" date={fromDate} setDate={setFromDate} />
        <Half label="To" date={toDate} setDate={setToDate} />
      </View>
      <Touchable onPress={clear} disabled={!isRange} reach={15} style={styles.clear}>
        <DefaultText
          type={FONT_TYPE.BOLD}
          size={FONT_SIZE.SMALL}
          color={isRange ? Colors.themeGreen : Colors.textSecondary}
        >
          Clear Filter
        </DefaultText>
      </Touchable>
    </View>
  );
}

/**
 * The state called today does two jobs: empty means the calendar is closed, a day means it is open
 * with that day as the latest to pick. It is read at each press.
 */
function Half({ label, date, setDate }: { label: string; date: string; setDate: SetDay }) {
  /** While the calendar is open; the page can stay open over midnight. */
  const [today, setToday] = useState('');
  // 2024-03-05 is shown as "05 Mar 2024". Without a date the dashes are only for the eye: the
  // accessibility label leaves them out.
  const shown = date ? dayjs(date).format('DD MMM YYYY') : '- - / - - / - -';

  return (
    <>
      <Touchable
        onPress={() => setToday(dayOfDate(new Date()))}
        accessibilityLabel={date ? `${label} ${shown}` : label}
        style={styles.half}
      >
        <View style={styles.texts}>
          <DefaultText type={FONT_TYPE.REGULAR} size={FONT_SIZE.SMALL} color={Colors.textCol}>
            {label}
          </DefaultText>
          <DefaultText color={date ? Colors.textPrimary : Colors.textSecondary}>{shown}</DefaultText>
        </View>
        <Picture source={ImageIconFiles.CALENDER} style={styles.calendar} />
      </Touchable>
      <DatePicker
        value={date}
        onChange={setDate}
        maximum={today}
        open={today !== ''}
        onClose={() => setToday('')}
        accessibilityLabel={label}
      />
    </>
  );
}

const styles = StyleSheet.create({
  block: { paddingHorizontal: 16, gap: 8 },
  box: { flexDirection: 'row', gap: 16, padding: 12, borderRadius: 8, backgroundColor: Colors.timelinePostBg },
  half: { flex: 1, minHeight: 44, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  texts: { gap: 2 },
  calendar: { width: 24, height: 24 },
  clear: { alignSelf: 'flex-end' },
});
