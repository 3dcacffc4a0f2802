type ChoiceTable = Record<string, readonly [value: number, label: string | null]>;

type Labels<T extends ChoiceTable> = { readonly [K in keyof T as T[K][0]]: T[K][1] } & {
  readonly [value: number | string]: T[keyof T][1] | undefined;
};

type Entry<T extends ChoiceTable> = {
  [K in keyof T]: { readonly label: T[K][1]; readonly value: T[K][0] };
}[keyof T];

type Choices<T extends ChoiceTable> = { readonly [K in keyof T]: T[K][0] } & {
  readonly CHOICES: Labels<T>;
  readonly CHOICE_LIST: readonly Entry<T>[];
};

/** The values of one set: `ValueOf<typeof Enums.Gender>` is 1 | 2 | 3 | 4. */
export type ValueOf<E extends { CHOICE_LIST: readonly { value: number }[] }> = E['CHOICE_LIST'][number]['value'];

/**
 * One choice field of the service, written as NAME: [value, label] in ascending order of value.
 * CHOICES answers for a number and for its decimal text; an unknown value has no label.
 */
export function choices<const T extends ChoiceTable>(table: T): Choices<T> {
  const values: Record<string, number> = {};
  // Without a prototype, a text such as "constructor" has no label either.
  const labels = Object.create(null) as Record<string, string | null>;
  const list: { label: string | null; value: number }[] = [];
  for (const [name, [value, label]] of Object.entries(table)) {
    values[name] = value;
    labels[value] = label;
    list.push({ label, value });
  }
  return { ...values, CHOICES: labels, CHOICE_LIST: list } as unknown as Choices<T>;
}
