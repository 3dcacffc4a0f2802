/*
 * Asks for a day in a page dialog built around a DOM field and draws nothing itself. Opening runs
 * through an effect, which picks the lists or the browser's date input by `spinner`. Confirming
 * reads the field, passes the day on and only then closes.
 */
import { useEffect, useEffectEvent } from 'react';

import type { DatePickerProps } from '@/platform/DatePicker';
import { type DayField, dayLists } from '@/platform/dayLists';
import { showPageDialog } from '@/platform/pageDialog';
import { dayOfDate } from '@/platform/plainDay';

export function DatePicker({ open, ...props }: DatePickerProps) {
  const ask = useEffectEvent(() => {
    const field = props.spinner ? dayLists(props) : calendar(props);
    return showPageDialog({
      look: 'alert',
      title: props.accessibilityLabel,
      content: field.element,
      buttons: [
        { text: 'Cancel', style: 'cancel', onPress: props.onClose },
        {
          text: 'Confirm',
          isAllowed: () => field.read() !== undefined,
          onPress: () => {
            props.onChange(field.read() ?? '');
            props.onClose();
          },
        },
      ],
      onDismiss: props.onClose,
    });
  });

  // Hangs on `open` alone, so new props during a redraw don't reopen the dialog. What `ask`
  // returns serves as the effect's cleanup.
  useEffect(() => (open ? ask() : undefined), [open]);
  return null;
}

function calendar({ value, minimum, maximum, accessibilityLabel }: Omit<DatePickerProps, 'open'>): DayField {
  const field = document.createElement('input');
  field.type = 'date';
  field.required = true;
  field.ariaLabel = accessibilityLabel;
  field.min = minimum ?? '';
  field.max = maximum ?? '';
  field.value = value || dayOfDate(new Date());
  field.onclick = () => field.showPicker();
  // An empty or out-of-range day reads as undefined, and `reportValidity` also makes the browser
  // show why.
  return { element: field, read: () => (field.reportValidity() ? field.value : undefined) };
}
