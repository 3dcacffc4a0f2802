/*
 * Shows a list of options and reports the index chosen: on iOS through the system's action sheet,
 * elsewhere through showSheet. On iOS it holds the layers from before the sheet opens until an
 * answer comes, and registers with onCloseDialogs, so that closeDialogs ends the sheet as a
 * cancel.
 */
import { ActionSheetIOS } from 'react-native';

import { holdLayers } from '@/platform/layerTurns';
import { onCloseDialogs } from '@/platform/openDialogs';
import { type Sheet, showSheet } from '@/platform/sheets';
import { isIos } from '@/platform/system';

export type OptionSheet = Omit<Sheet, 'onChoose'>;

/** `onChoose` gets the index of the option, also that of the cancel entry. */
export function showOptionSheet(sheet: OptionSheet, onChoose: (index: number) => void): void {
  if (!isIos) return showSheet({ ...sheet, onChoose });
  const { title, options, cancelIndex, destructiveIndex } = sheet;
  const letLayersIn = holdLayers();
  const choose = (index: number) => {
    // Comes first, so that a closeDialogs set off by onChoose doesn't find this sheet again.
    forget();
    letLayersIn();
    onChoose(index);
  };
  const forget = onCloseDialogs(() => {
    ActionSheetIOS.dismissActionSheet();
    choose(cancelIndex);
  });
  ActionSheetIOS.showActionSheetWithOptions(
    { title, options, cancelButtonIndex: cancelIndex, destructiveButtonIndex: destructiveIndex },
    choose,
  );
}
