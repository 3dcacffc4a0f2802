import { useEffect, useEffectEvent, useState } from 'react';

import { BRIEFLY } from '@/common/useLate';
import { useOnFocus } from '@/common/useOnFocus';
import type { ProfileBanner } from '@/home/dayTypes';

/**
 * The banner pushes the whole page down. So it comes before there is anything to tap, or between two visits, and never
 * under the parent's thumb. Undefined until the page has its place; `latest` until the service has answered.
 */
export function useSteadyBanner(latest: ProfileBanner | null | undefined): ProfileBanner | null | undefined {
  const [banner, setBanner] = useState(latest);
  if (banner === undefined && latest !== undefined) setBanner(latest);

  const giveUp = useEffectEvent(() => banner === undefined && setBanner(null));
  useEffect(() => {
    const timer = setTimeout(() => giveUp(), BRIEFLY);
    return () => clearTimeout(timer);
  }, []);
  useOnFocus(() => latest !== undefined && setBanner(latest));

  return banner;
}
