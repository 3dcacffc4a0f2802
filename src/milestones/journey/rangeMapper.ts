/** Where the marker stands on the bar of the typical age, as the drawing's shift; all in months. */
export function rangeMapper(start: number, age: number, end: number): string | undefined {
  const span = end - start;
  const places: [holds: boolean, shift: number][] = [
    [age < start, -10],
    [age === start, 10],
    [age < start + span / 4, 15],
    [age < start + span / 2, 35],
    [age < start + (span * 3) / 4, 55],
    [age < start + (span * 7) / 8, 75],
    [age < end, 90],
    [age === end, 101],
    [age > end, 120],
  ];
  const place = places.find(([holds]) => holds);
  return place && `translate(${place[1]},0)`;
}
