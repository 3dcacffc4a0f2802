import { dateOfTime, timeOfDate } from '@/platform/plainTime';
import { SystemPicker } from '@/platform/SystemPicker';

export type TimePickerProps = {
  /** Times of day are "HH:mm:ss"; the picker opens on noon without one. Minutes go by quarters. */
  value: string;
  /** Called with the confirmed time, before `onClose`. */
  onChange: (time: string) => void;
  open: boolean;
  onClose: () => void;
  accessibilityLabel: string;
};

export function TimePicker({ open, value, onChange, ...picker }: TimePickerProps) {
  if (!open) return null;
  return (
    <SystemPicker
      {...picker}
      mode="time"
      value={dateOfTime(value) ?? new Date(2011, 3, 12, 12)}
      minuteInterval={15}
      // Android's clock face knows no quarters, its wheels do.
      spinner
      onChange={date => onChange(timeOfDate(date))}
    />
  );
}
