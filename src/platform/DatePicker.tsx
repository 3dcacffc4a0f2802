import DateTimePicker, { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { useEffect, useEffectEvent, useState } from 'react';
import { Modal, Pressable, StyleSheet, Text, View } from 'react-native';

import { onCloseDialogs } from '@/platform/openDialogs';
import { dateOfDay, dayOfDate } from '@/platform/plainDay';
import { isIos } from '@/platform/system';
import { useTouchPause } from '@/platform/useTouchPause';
import { Colors } from '@/theme/Colors';

export type DatePickerProps = {
  /** Days are "YYYY-MM-DD"; the picker opens on today without one. */
  value: string;
  /** Called with the confirmed day, before `onClose`. */
  onChange: (day: string) => void;
  minimum?: string;
  maximum?: string;
  /** Wheels in place of a calendar: quicker for a day that lies years back. */
  spinner?: boolean;
  open: boolean;
  onClose: () => void;
  accessibilityLabel: string;
};

export function DatePicker({ open, ...props }: DatePickerProps) {
  const close = useEffectEvent(props.onClose);
  useEffect(() => (open ? onCloseDialogs(() => close()) : undefined), [open]);

  if (!open) return null;
  return isIos ? <CalendarSheet {...props} /> : <SystemDialog {...props} />;
}

type OpenProps = Omit<DatePickerProps, 'open'>;

function calendarProps({ value, minimum, maximum }: OpenProps) {
  return {
    mode: 'date' as const,
    value: value ? dateOfDay(value) : new Date(),
    minimumDate: minimum ? dateOfDay(minimum) : undefined,
    maximumDate: maximum ? dateOfDay(maximum) : undefined,
  };
}

/** Opened by a call: as an element it would open anew each time the screen is drawn. */
function SystemDialog(props: OpenProps) {
  const close = useEffectEvent(props.onClose);
  const confirm = useEffectEvent((date: Date) => {
    props.onChange(dayOfDate(date));
    props.onClose();
  });
  const open = useEffectEvent(() =>
    DateTimePickerAndroid.open({
      ...calendarProps(props),
      display: props.spinner ? 'spinner' : 'default',
      onValueChange: (_, date) => confirm(date),
      onDismiss: () => close(),
      // Otherwise a picker that couldn't be opened would count as open for good.
      onError: () => close(),
    }),
  );

  useEffect(() => {
    open();
    return () => void DateTimePickerAndroid.dismiss('date').catch(() => undefined);
  }, []);
  return null;
}

/** iOS has the calendar, but no dialog around it. */
function CalendarSheet(props: OpenProps) {
  const { onChange, onClose, accessibilityLabel } = props;
  const start = calendarProps(props);
  const [date, setDate] = useState(start.value);
  useTouchPause();
  const confirm = () => {
    onChange(dayOfDate(date));
    onClose();
  };

  return (
    <Modal transparent animationType="slide" onRequestClose={onClose}>
      <Pressable style={styles.backdrop} onPress={onClose} accessibilityRole="button" accessibilityLabel="Cancel" />
      <View style={styles.sheet} accessibilityViewIsModal accessibilityLabel={accessibilityLabel}>
        <DateTimePicker
          {...start}
          value={date}
          display={props.spinner ? 'spinner' : 'inline'}
          themeVariant="light"
          accentColor={Colors.themeGreen}
          onValueChange={(_, picked) => setDate(picked)}
        />
        <View style={styles.buttons}>
          <SheetButton text="Cancel" onPress={onClose} />
          <SheetButton text="Confirm" onPress={confirm} />
        </View>
      </View>
    </Modal>
  );
}

function SheetButton({ text, onPress }: { text: string; onPress: () => void }) {
  return (
    <Pressable style={styles.button} onPress={onPress} accessibilityRole="button">
      <Text style={styles.buttonText}>{text}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: Colors.shadow },
  sheet: {
    marginTop: 'auto',
    padding: 16,
    paddingBottom: 32,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: Colors.white,
  },
  buttons: { flexDirection: 'row', justifyContent: 'space-between' },
  button: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 12 },
  buttonText: { fontSize: 17, color: Colors.themeGreen },
});
