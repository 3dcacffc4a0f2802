/*
 * Gives a press handler that opens an address: off iOS a non-empty one goes to
 * `openReportOnAndroid`, everything else to `openUrl`.
 */
import { isIos } from '@/platform/system';
import { openReportOnAndroid } from '@/services/LinkHelper';
import { openUrl } from '@/services/share';
import { useIsInFront } from '@/store/useIsInFront';
import { usePress } from '@/store/usePress';

/** Opens the file of a report. */
export function useReportFile() {
  const isInFront = useIsInFront();
  return usePress((address: string) =>
    address && !isIos ? openReportOnAndroid(address, isInFront) : openUrl(address),
  );
}
