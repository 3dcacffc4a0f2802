import { type Ref, startTransition, useImperativeHandle, useState } from 'react';
import { useWindowDimensions } from 'react-native';

import type { JourneyRow } from '@/milestones/journey/buildJourney';
import { JourneyLane } from '@/milestones/journey/JourneyLane';
import { ROW_HEIGHT } from '@/milestones/journey/mapLayout';

/** Rows drawn beyond either edge of the screen, so that they are there before they are seen. */
const SPARE = 2;

export type RowWindow = { moveTo: (offset: number) => void };

type Props = {
  ref: Ref<RowWindow>;
  rows: readonly JourneyRow[];
  /** How far the map is scrolled when it opens */
  opening: number;
  onShowDetailsModal: (id: string) => void;
};

const rowAt = (offset: number) => Math.max(Math.floor(offset / ROW_HEIGHT), 0);

/** The rows in view. Scrolling draws nothing again but the rows that come near. */
export function JourneyRows({ ref, rows, opening, onShowDetailsModal }: Props) {
  const { width, height } = useWindowDimensions();
  const [topRow, setTopRow] = useState(rowAt(opening));
  // A frame is not held up for a row; it may take several.
  useImperativeHandle(ref, () => ({ moveTo: offset => startTransition(() => setTopRow(rowAt(offset))) }), []);

  const first = Math.max(topRow - SPARE, 0);
  const end = topRow + Math.ceil(height / ROW_HEIGHT) + SPARE;
  return rows
    .slice(first, end)
    .map((row, index) => (
      <JourneyLane
        key={row.id}
        item={row}
        top={(first + index) * ROW_HEIGHT}
        width={width}
        onShowDetailsModal={onShowDetailsModal}
      />
    ));
}
