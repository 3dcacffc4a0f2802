import DateTimePicker, { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { useEffect, useEffectEvent, useState } from 'react';
import { Modal, Pressable, StyleSheet, Text, View } from 'react-native';

import { useWindowInsets } from '@/platform/edges';
import { useLayerTurn } from '@/platform/layerTurns';
import { onCloseDialogs } from '@/platform/openDialogs';
import { isIos } from '@/platform/system';
import { useTouchPause } from '@/platform/useTouchPause';
import { Colors } from '@/theme/Colors';

type Props = {
  mode: 'date' | 'time';
  /** Without it the picker opens on now. */
  value?: Date;
  /** Called with what was confirmed, before `onClose`. */
  onChange: (date: Date) => void;
  minimumDate?: Date;
  maximumDate?: Date;
  minuteInterval?: 15;
  /** Wheels in place of a calendar or a clock. */
  spinner?: boolean;
  onClose: () => void;
  accessibilityLabel: string;
};

/** The system's own choice of a day or a time, for as long as it is shown. */
export function SystemPicker(props: Props) {
  const close = useEffectEvent(props.onClose);
  useEffect(() => onCloseDialogs(() => close()), []);

  return isIos ? <PickerSheet {...props} /> : <SystemDialog {...props} />;
}

/** Opened by a call: as an element it would open anew each time the screen is drawn. */
function SystemDialog({ spinner, onChange, onClose, accessibilityLabel: _, ...picker }: Props) {
  const close = useEffectEvent(onClose);
  const confirm = useEffectEvent((date: Date) => {
    onChange(date);
    onClose();
  });
  const open = useEffectEvent(() =>
    DateTimePickerAndroid.open({
      ...picker,
      value: picker.value ?? new Date(),
      display: spinner ? 'spinner' : 'default',
      onValueChange: (_event, date) => confirm(date),
      onDismiss: () => close(),
      // Otherwise a picker that couldn't be opened would count as open for good.
      onError: () => close(),
    }),
  );
  const { mode } = picker;

  useEffect(() => {
    open();
    return () => void DateTimePickerAndroid.dismiss(mode).catch(() => undefined);
  }, [mode]);
  return null;
}

/** iOS has the calendar and the wheels, but no dialog around them. */
function PickerSheet({ spinner, onChange, onClose, accessibilityLabel, ...picker }: Props) {
  const [date, setDate] = useState(() => picker.value ?? new Date());
  const { bottom } = useWindowInsets();
  useTouchPause();
  const isOpen = useLayerTurn({ slides: true }) !== undefined;
  const confirm = () => {
    onChange(date);
    onClose();
  };

  if (!isOpen) return null;
  return (
    <Modal transparent animationType="slide" onRequestClose={onClose}>
      <Pressable style={styles.backdrop} onPress={onClose} accessibilityRole="button" accessibilityLabel="Cancel" />
      <View
        style={[styles.sheet, { paddingBottom: 16 + bottom }]}
        accessibilityViewIsModal
        accessibilityLabel={accessibilityLabel}
      >
        <DateTimePicker
          {...picker}
          value={date}
          display={spinner ? 'spinner' : 'inline'}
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
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: Colors.white,
  },
  buttons: { flexDirection: 'row', justifyContent: 'space-between' },
  button: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 12 },
  buttonText: { fontSize: 17, color: Colors.themeGreen },
});
