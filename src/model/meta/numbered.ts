/** The records with a 0 for each of these numbers that the server has left out. */
export function numbered<K extends string, T extends { [key in K]: number }>(
  records: readonly T[] | null | undefined,
  ...keys: K[]
): T[] {
  return (records ?? []).map((record) => ({
    ...record,
    ...Object.fromEntries(keys.map((key) => [key, record[key] ?? 0])),
  }));
}
