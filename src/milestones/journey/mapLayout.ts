import { ageLimits } from '@/common/utils/childAge';
import type { Journey } from '@/milestones/journey/buildJourney';

export const ROW_HEIGHT = 355;

/** Below this the first bracket is the present one, and the map begins with it. */
const NEWBORN = 60;

/** How tall the line is with the age above it. */
const LINE_HEIGHT = 40;

export const isPastMilestones = (childAgeInDays: number) => childAgeInDays > ageLimits.lastMilestone;

/** What lies over the rows; every place is measured from the top of the first one. */
export type MapLayout = {
  /** Room above the first row for what stands there */
  room: number;
  /** How far the map is scrolled when it opens */
  opening: number;
  /** The line at the child's age. It keeps its lower edge where it would otherwise grow into the next row. */
  line: { top: number } | { bottom: number };
  /** The present age bracket: its shade, and the markers at its edges */
  shade: { top: number; bottom: number };
  markers?: { opening: number; closing: number };
};

/** How far below the top of its row the line at the child's age lies. */
export function getTopValue({ index }: { index: number }): number {
  if (index < 1) return 10;
  return index === 1 ? 300 : 172;
}

export function mapLayout({ lineIndex, present }: Journey, childAgeInDays: number): MapLayout {
  const isNewborn = childAgeInDays < NEWBORN;
  const room = isNewborn || lineIndex === 0 ? 80 : 0;
  const host = Math.max(lineIndex - 1, 0);
  const top = host * ROW_HEIGHT + getTopValue({ index: lineIndex }) - (lineIndex === 0 ? room : 0);
  const line = lineIndex === 1 ? { bottom: top + LINE_HEIGHT } : { top };
  const opening = lineIndex === 1 ? top - 10 : host * ROW_HEIGHT;

  if (!present) return { room, opening, line, shade: { top, bottom: top + (isNewborn ? 70 : 182) } };

  const markers = {
    opening: present.first * ROW_HEIGHT - (isNewborn ? 98 : 208),
    // In the row of the line it stands below the line and its buttons.
    closing: present.last * ROW_HEIGHT + (present.last === host && lineIndex > 0 ? 311 : 199),
  };
  return {
    room,
    opening,
    line,
    markers,
    shade: { top: markers.opening + MARKER_LINE, bottom: markers.closing + MARKER_LINE },
  };
}

/** Where the dashed line runs in a marker. */
export const MARKER_LINE = 13.5;
