import { useSyncExternalStore } from 'react';

export type Sheet = {
  title?: string;
  options: string[];
  cancelIndex: number;
  destructiveIndex?: number;
  onChoose: (index: number) => void;
};

let sheets: readonly Sheet[] = [];
const listeners = new Set<() => void>();

function setSheets(next: readonly Sheet[]) {
  sheets = next;
  listeners.forEach(listener => listener());
}

/** Sheets that the app draws itself, one after the other. */
export function showSheet(sheet: Sheet): void {
  setSheets([...sheets, sheet]);
}

export function closeSheet(sheet: Sheet): void {
  setSheets(sheets.filter(other => other !== sheet));
}

export function useFirstSheet(): Sheet | undefined {
  return useSyncExternalStore(subscribe, () => sheets[0]);
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}
