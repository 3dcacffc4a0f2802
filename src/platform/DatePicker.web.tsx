import { useEffect, useEffectEvent } from 'react';

import type { DatePickerProps } from '@/platform/DatePicker';
import { showPageDialog } from '@/platform/pageDialog';

export function DatePicker({ open, value, minimum, maximum, ...props }: DatePickerProps) {
  const ask = useEffectEvent(() => {
    const field = document.createElement('input');
    field.type = 'date';
    field.required = true;
    field.ariaLabel = props.accessibilityLabel;
    field.min = minimum ?? '';
    field.max = maximum ?? '';
    field.value = value;
    field.onclick = () => field.showPicker();
    return showPageDialog({
      look: 'alert',
      title: props.accessibilityLabel,
      content: field,
      buttons: [
        { text: 'Cancel', style: 'cancel', onPress: props.onClose },
        {
          text: 'Confirm',
          isAllowed: () => field.reportValidity(),
          onPress: () => {
            props.onChange(field.value);
            props.onClose();
          },
        },
      ],
      onDismiss: props.onClose,
    });
  });

  useEffect(() => (open ? ask() : undefined), [open]);
  return null;
}
