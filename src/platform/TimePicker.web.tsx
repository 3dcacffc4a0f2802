/*
 * Asks for a time of day in a page dialog around the browser's time input, and draws nothing
 * itself. The dialog opens from an effect that follows `open`, and confirming passes the time on
 * before closing.
 */
import { useEffect, useEffectEvent } from 'react';

import { showPageDialog } from '@/platform/pageDialog';
import type { TimePickerProps } from '@/platform/TimePicker';

const QUARTER = 15;

export function TimePicker({ open, ...props }: TimePickerProps) {
  const ask = useEffectEvent(() => {
    const { value, onChange, onClose, accessibilityLabel } = props;
    const field = document.createElement('input');
    field.type = 'time';
    field.required = true;
    // The step is in seconds: 900 for a quarter of an hour.
    field.step = String(QUARTER * 60);
    field.ariaLabel = accessibilityLabel;
    const [hour, minute] = (value || '12:00').split(':');
    // Rounds down to a quarter, so `08:50:00` opens on `08:45`, a value that fits the step.
    const quarter = Math.floor(Number(minute) / QUARTER) * QUARTER;
    field.value = `${hour}:${String(quarter).padStart(2, '0')}`;

    return showPageDialog({
      look: 'alert',
      title: accessibilityLabel,
      content: field,
      buttons: [
        { text: 'Cancel', style: 'cancel', onPress: onClose },
        {
          text: 'Confirm',
          isAllowed: () => field.reportValidity(),
          onPress: () => {
            // The field was filled without seconds, so they are added back: `08:45` becomes
            // `08:45:00`.
            onChange(`${field.value}:00`);
            onClose();
          },
        },
      ],
      onDismiss: onClose,
    });
  });

  useEffect(() => (open ? ask() : undefined), [open]);
  return null;
}
