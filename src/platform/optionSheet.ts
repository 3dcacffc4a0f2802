import { ActionSheetIOS } from 'react-native';

import { type Sheet, showSheet } from '@/platform/sheets';
import { isIos } from '@/platform/system';

export type OptionSheet = Omit<Sheet, 'onChoose'>;

/** `onChoose` gets the index of the option, also that of the cancel entry. */
export function showOptionSheet(sheet: OptionSheet, onChoose: (index: number) => void): void {
  if (!isIos) return showSheet({ ...sheet, onChoose });
  const { title, options, cancelIndex, destructiveIndex } = sheet;
  ActionSheetIOS.showActionSheetWithOptions(
    { title, options, cancelButtonIndex: cancelIndex, destructiveButtonIndex: destructiveIndex },
    onChoose,
  );
}
