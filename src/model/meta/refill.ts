import type { Fields, Updater } from './Updater';

/**
 * Brings a table of the player's things up to date with a whole list of the server, and gives them in that list's order.
 * Screens keep the objects, so what is still there stays the same object with new values; what the list lacks goes.
 * The server may leave out an empty list, and in a record whatever is 0 or off: `unsaid` has that for what may go back to it.
 */
export function refill<T extends Updater, Key extends string, R extends Record<Key, number>>(
  table: Record<number, T>,
  given: readonly (R & NoInfer<Fields<T>>)[] | null | undefined,
  key: Key,
  make: (record: R) => T,
  unsaid: NoInfer<Fields<T>> = {},
): T[] {
  const records = given ?? [];
  const list = records.map((record) => {
    const thing = table[record[key]] ?? make(record);
    thing.setData({ ...unsaid, ...record });
    return thing;
  });
  for (const id of Object.keys(table)) delete table[+id];
  records.forEach((record, i) => {
    table[record[key]] = list[i];
  });
  return list;
}
