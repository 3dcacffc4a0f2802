import type { FormOption } from '@/components/form/options';
import { showOptionSheet } from '@/platform/optionSheet';

/** Opens the choices in a sheet; leaving it changes nothing. */
export function pickOption(title: string, options: FormOption[], setValue: (value: number) => void): void {
  showOptionSheet(
    { title, options: [...options.map(({ label }) => label), 'Cancel'], cancelIndex: options.length },
    index => {
      const option = options[index];
      if (option) setValue(option.value);
    },
  );
}
