import type { Connection } from '@/common/types';

/** Sorts a list in place by where each item's member stands in `order`; items that aren't in it come first. */
export function getOrderedArray<Item, Key extends keyof Item>(
  list: Item[],
  order: readonly Item[Key][],
  key: Key,
): Item[] {
  return list.sort((one, other) => order.indexOf(one[key]) - order.indexOf(other[key]));
}

/** `Object.entries` forgets which names a table has. */
export const entriesOf = <Name extends string, Value>(table: Readonly<Record<Name, Value>>) =>
  Object.entries(table) as [Name, Value][];

/** Of two with the same time, the later in the service's list counts as the newer. */
export const newestFirst = <Item extends { createdAt?: unknown }>(list: readonly Item[]): Item[] =>
  [...list].reverse().sort((one, other) => String(other.createdAt).localeCompare(String(one.createdAt)));

/** What a connection of the service holds, without its gaps. */
export const nodesOf = <Node>(connection: Connection<Node> | null | undefined): Node[] =>
  connection?.edges?.flatMap(edge => edge?.node ?? []) ?? [];
