import { ageLimits } from '@/common/utils/childAge';
import type { Journey } from '@/milestones/journey/buildJourney';

export const ROW_HEIGHT = 355;

/** Below this the first bracket is the present one, and the map begins with it. */
const NEWBORN = 60;

export const isPastMilestones = (childAgeInDays: number) => childAgeInDays > ageLimits.lastMilestone;

/** What lies over the rows; every place but one is measured from the top of the first one. */
export type MapLayout = {
  /** Room above the first row for what stands there */
  room: number;
  /** How far the map is scrolled when it opens */
  opening: number;
  /** The line at the child's age; `bottom` is how far its lower edge stands above the foot of the last row. */
  line: { top: number } | { bottom: number };
  /** A milestone follows the line so closely that the line's buttons have no room below it. */
  hasButtonsAbove: boolean;
  /** The present age bracket: its shade, and the markers at its edges */
  shade: { top: number; bottom: number };
  markers?: { opening: number; closing: number };
};

/** How far below the top of its row the line at the child's age lies. */
export function getTopValue({ index }: { index: number }): number {
  if (index < 1) return 10;
  return index === 1 ? 300 : 172;
}

export function mapLayout({ rows, lineIndex, present }: Journey, childAgeInDays: number): MapLayout {
  const isNewborn = childAgeInDays < NEWBORN;
  const isOver = isPastMilestones(childAgeInDays);
  const room = isNewborn || lineIndex <= 1 ? 80 : 0;
  const host = Math.max(lineIndex - 1, 0);
  const top = host * ROW_HEIGHT + getTopValue({ index: lineIndex }) - (lineIndex === 0 ? room : 0);
  const line = isOver ? { bottom: (rows.length - 1 - host) * ROW_HEIGHT } : { top };
  const opening = lineIndex === 1 ? ROW_HEIGHT : host * ROW_HEIGHT;
  const place = { room, opening, line, hasButtonsAbove: lineIndex <= 1 && !isOver };

  if (!present) {
    const height = isNewborn ? 70 : 182;
    const shadeTop = isOver ? (host + 1) * ROW_HEIGHT - height : top;
    return { ...place, shade: { top: shadeTop, bottom: shadeTop + height } };
  }

  const markers = {
    opening: present.first * ROW_HEIGHT - (isNewborn ? 98 : 208),
    // In a row with the line in its middle it stands below the line and its buttons.
    closing: present.last * ROW_HEIGHT + (present.last === host && lineIndex > 1 && !isOver ? 311 : 199),
  };
  return {
    ...place,
    markers,
    shade: { top: markers.opening + MARKER_LINE, bottom: markers.closing + MARKER_LINE },
  };
}

/** Where the dashed line runs in a marker. */
export const MARKER_LINE = 13.5;
