/** Closes the part of the scale that begins at the point before it. The first stands at 0 and has no colour. */
export type Bracket = { point: number; color?: string; label?: string };

/** The colour in which a score is marked: on an inner point, that of the part above it. */
export function markerColor(brackets: readonly Bracket[], score: number): string {
  const inside = brackets.filter(
    ({ point }, index) => index > 0 && brackets[index - 1].point <= score && score <= point,
  );
  return inside.at(-1)?.color ?? 'transparent';
}

/** Where the marker starts, in per cent of the bar's width. */
export const markerOffset = (score: number, maxValue: number) => (score * 100) / maxValue - (score === 20 ? 11 : 8);
