/*
 * Decides what stands at the top of a hub tab: the card of the next screening, a waiting or failed
 * state, or nothing. It joins the availability and the open window from the server with the window
 * worked out for the child.
 */
import { Enums } from '@/common/Enums';
import { LoadWaiting } from '@/components/loading/LoadWaiting';
import { JustAppeared } from '@/components/screening/JustAppeared';
import { firstWindow, windowText } from '@/components/screening/screeningWindow';
import { SwycAndAutismCtaCard } from '@/components/screening/SwycAndAutismCtaCard';
import type { useScreenings } from '@/screening/hub/useScreenings';
import { useStoreState } from '@/store/hooks';

type Props = {
  /** `Enums.AssessmentKind` */
  kind: number;
  screenings: ReturnType<typeof useScreenings>;
  onBeginScreening: () => void;
};

/** The screening that can be taken, now or next, as far as it is known. */
export function NextScreening({ kind, screenings: { available, windows, reload }, onBeginScreening }: Props) {
  const child = useStoreState(state => state.child);
  const isSwycSec = kind === Enums.AssessmentKind.SWYC;
  // The order matters: fields of firstWindow win over currentScreeningData if they share its name,
  // while the flags below the spread can't be overwritten by it.
  const window = {
    currentScreeningData: windows.data?.open,
    ...firstWindow(child, isSwycSec ? 'swyc' : 'mchat'),
    isSwycSec,
    isScreeningAvl: available.data === true,
    isScreeningTab: true,
  };

  // A known false is enough here, since the card also tells of a screening that opens later. The
  // windows may still be loading if the text can be made without them.
  if (available.data !== undefined && windowText(window)) {
    return (
      <>
        <JustAppeared />
        <SwycAndAutismCtaCard {...window} onBeginScreening={onBeginScreening} />
      </>
    );
  }
  const missing = [available, windows].filter(({ data }) => data === undefined);
  // Both parts are known and there is still no text, so there is nothing to announce.
  if (missing.length === 0) return null;
  // One failed part is enough to show the failure, even while the other is loading. Retrying
  // reloads through the shared reload.
  const failure = missing.find(part => part.failure)?.failure;
  return <LoadWaiting what="the next screening" failure={failure} onRetry={reload} />;
}
