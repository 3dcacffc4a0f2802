/*
 * Offers the options as a page dialog at the lower edge and answers with the index of the one
 * pressed; Escape, a press beside it or closeDialogs answers with cancelIndex.
 */
import type { OptionSheet } from '@/platform/optionSheet';
import { showPageDialog } from '@/platform/pageDialog';

export function showOptionSheet(sheet: OptionSheet, onChoose: (index: number) => void): void {
  const { title = '', options, cancelIndex, destructiveIndex } = sheet;
  showPageDialog({
    look: 'sheet',
    title,
    buttons: options.map((text, index) => ({
      text,
      style: index === cancelIndex ? 'cancel' : index === destructiveIndex ? 'destructive' : 'default',
      onPress: () => onChoose(index),
    })),
    onDismiss: () => onChoose(cancelIndex),
  });
}
