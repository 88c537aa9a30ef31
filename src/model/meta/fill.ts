import type { Updater } from './Updater';

/** Takes over what the record tells, under the names that it has here. */
export function fill<T extends Updater, R extends object>(
  own: T,
  record: R,
  names: { [Own in keyof T]?: keyof R },
): void {
  const told = Object.entries(names).filter(([, theirs]) => Object.hasOwn(record, theirs as keyof R));
  const taker: Updater = own;
  taker.setData(Object.fromEntries(told.map(([name, theirs]) => [name, record[theirs as keyof R]])));
}
