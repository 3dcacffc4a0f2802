import { useNavigation } from '@react-navigation/native';

import { currentAppState } from '@/platform/appState';
import { isIos } from '@/platform/system';
import { openReportOnAndroid } from '@/services/LinkHelper';
import { openUrl } from '@/services/share';
import { usePress } from '@/store/usePress';

/** Opens the file of a report. One that comes slowly must not open over what the parent has gone on to. */
export function useReportFile() {
  const navigation = useNavigation();
  const isInFront = () => navigation.isFocused() && currentAppState() === 'active';
  return usePress((address: string) =>
    address && !isIos ? openReportOnAndroid(address, isInFront) : openUrl(address),
  );
}
