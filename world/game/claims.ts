/** A file calls something its own: a method, a row, an address. */
export type Claim = [what: string, file: string];

/** What is claimed more than once, each with the files that do. */
export function claimedTwice(claims: Iterable<Claim>): string[] {
  const files = new Map<string, string[]>();
  for (const [what, file] of claims) files.set(what, [...(files.get(what) ?? []), file]);
  return [...files].flatMap(([what, all]) => (all.length > 1 ? `${what} stands in ${all.join(' and in ')}` : []));
}
