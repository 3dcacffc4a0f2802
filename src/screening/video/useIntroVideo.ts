import { useEffect, useEffectEvent, useState } from 'react';

import { useStoreState } from '@/store/hooks';

type SeenFlag = 'has_seen_mchat_video' | 'has_seen_mchatrf_video' | 'has_seen_swyc_video';

/** Whether the film of a questionnaire is open: by itself for who hasn't seen it, and offered anew with each `page`. */
export function useIntroVideo(flag: SeenFlag, page?: number) {
  const hasSeen = useStoreState(state => state.currentUser?.[flag] === true);
  const [open, setOpen] = useState(!hasSeen);
  const offer = useEffectEvent(() => setOpen(!hasSeen));
  useEffect(() => offer(), [page]);

  return { open, close: () => setOpen(false) };
}
