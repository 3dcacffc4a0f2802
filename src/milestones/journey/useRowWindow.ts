import { useState } from 'react';
import { useWindowDimensions } from 'react-native';

import { ROW_HEIGHT } from '@/milestones/journey/mapLayout';

/** Rows drawn beyond either edge of the screen, so that they are there before they are seen. */
const SPARE = 2;

/** Which rows of the map have to be drawn. Scrolling draws nothing again before another row comes near. */
export function useRowWindow(opening: number) {
  const { height } = useWindowDimensions();
  const [topRow, setTopRow] = useState(Math.floor(opening / ROW_HEIGHT));
  return {
    topRow,
    first: Math.max(topRow - SPARE, 0),
    /** Not drawn any more */
    end: topRow + Math.ceil(height / ROW_HEIGHT) + SPARE,
    onScrollTo: (offset: number) => setTopRow(Math.max(Math.floor(offset / ROW_HEIGHT), 0)),
  };
}
