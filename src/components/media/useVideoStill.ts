import { useEffect, useState } from 'react';

import { getGeneratedThumbnail } from '@/services/media';

/** A still from the video itself; until it is made, the given one. */
export function useVideoStill(url: string, given?: string | null): string | null | undefined {
  const [made, setMade] = useState({ url: '', still: '' });

  useEffect(() => {
    let isWanted = url !== '';
    if (isWanted) getGeneratedThumbnail(url, still => isWanted && setMade({ url, still }));
    return () => {
      isWanted = false;
    };
  }, [url]);

  return made.url === url && made.still ? made.still : given;
}
