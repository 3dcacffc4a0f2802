/*
 * Keeps a queue of sheets in shared state. New ones join at the end, the hook gives the front one,
 * and closing a sheet lets the next move up.
 */
import { createShared } from '@/common/createShared';
import { onCloseDialogs } from '@/platform/openDialogs';

export type Sheet = {
  title?: string;
  options: string[];
  cancelIndex: number;
  destructiveIndex?: number;
  onChoose: (index: number) => void;
};

/** Sheets that the app draws itself, one after the other. */
const sheets = createShared<readonly Sheet[]>([]);

export function showSheet(sheet: Sheet): void {
  sheets.set([...sheets.get(), sheet]);
}

export function closeSheet(sheet: Sheet): void {
  sheets.set(sheets.get().filter(other => other !== sheet));
}

onCloseDialogs(() => {
  const open = sheets.get();
  // Emptied before the callbacks run, so a sheet that one of them opens isn't lost.
  sheets.set([]);
  open.forEach(({ onChoose, cancelIndex }) => onChoose(cancelIndex));
});

export function useFirstSheet(): Sheet | undefined {
  return sheets.useValue(([first]) => first);
}
