/** One age of the progress map: how each area stood, by `Enums.BehaviourWindow`. Without an age it is empty. */
export type Column = { age: string; age_bracket: string; status: readonly (number | null)[] };

export const SHOWN = 5;
const empty: Column = { age: '', age_bracket: '', status: [null, null, null, null] };
const emptyColumns = Array.from({ length: SHOWN - 1 }, () => empty);

/** From the child's bracket on, with room at the end: the card shows five whatever there is. */
export function columnsFrom(columns: readonly Column[], bracket: string): readonly Column[] {
  const start = columns.findIndex(({ age_bracket }) => age_bracket === bracket);
  return [...columns, ...emptyColumns].slice(Math.max(0, start));
}

export const onCard = (columns: readonly Column[]) => columns.slice(0, SHOWN);
