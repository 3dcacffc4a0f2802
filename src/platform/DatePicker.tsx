import { dateOfDay, dayOfDate } from '@/platform/plainDay';
import { SystemPicker } from '@/platform/SystemPicker';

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

export function DatePicker({ open, value, minimum, maximum, onChange, ...picker }: DatePickerProps) {
  if (!open) return null;
  return (
    <SystemPicker
      {...picker}
      mode="date"
      value={value ? dateOfDay(value) : undefined}
      minimumDate={minimum ? dateOfDay(minimum) : undefined}
      maximumDate={maximum ? dateOfDay(maximum) : undefined}
      onChange={date => onChange(dayOfDate(date))}
    />
  );
}
