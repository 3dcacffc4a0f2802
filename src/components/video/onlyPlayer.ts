import type { RefObject } from 'react';

import type { VideoHandle } from '@/components/video/VideoScreen';

type Player = RefObject<VideoHandle | null>;

let playing: Player | undefined;

/** For a player that has started: the one that played before falls silent. */
export function becomeOnlyPlayer(player: Player) {
  if (playing !== player) playing?.current?.pause();
  playing = player;
}
